import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {Id} from '@/api/common'
import {postStatus} from '@/api/publishInfo'
import {Button} from '@/components/Button'
import {AreaField, Field, InputField} from '@/components/Field'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {px2dp} from '@/components/metrics'
import {Picker, type PickerOption} from '@/components/Picker'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {useTelling} from '@/components/useTelling'
import {withOpener} from '@/components/withOpener'
import {toast} from '@/core/dialogs'
import {custPublish} from '@/models/custPublish'
import {run} from '@/models/run'
import {PhotoStrip} from '@/parts/photos/PhotoStrip'
import type {ScreenProps} from '../routes'
import {draftOf, emptyDraft, formOf, placeOf, type PostDraft, problemOf} from './postDraft'
import {PostPrice} from './PostPrice'
import {readPost} from './readPost'
import {usePostSender} from './usePostSender'

/** Writes a service post. After its first save a new post is edited like any other. */
export default function CustPublishAdd({navigation, route}: ScreenProps<'CustPublishAdd'>) {
  const [id, setId] = useState(route.params.id)
  const [status, setStatus] = useState<number>(postStatus.draft)
  // There is no form until the post has loaded: it would overwrite what was typed.
  const [draft, setDraft] = useState(id ? undefined : emptyDraft)
  const change = (patch: Partial<PostDraft>) => setDraft(now => now && {...now, ...patch})

  const {data: categories = [], loadInPlace: loadCategories} = useRecord(readCategories, {
    loading: false,
  })
  const tell = useTelling()
  const askForCategories = () => tell(loadCategories)
  const record = useRecord(
    async () => {
      const post = id && (await readPost(id, () => navigation.goBack()))
      if (!post) return
      // What has been typed since it first came stays.
      setDraft(now => now ?? draftOf(post))
      setStatus(post.status)
    },
    {loading: id ? undefined : false},
  )

  const {callback} = route.params
  const sendPost = usePostSender(!id)
  const send = useAction(
    async (isSubmit: boolean) => {
      const problem = problemOf(draft!)
      if (problem) return toast.fail(problem)
      const wanted = {post: {...(id && {id}), ...formOf(draft!)}, isSubmit}
      const sent = await sendPost(wanted)
      setId(sent.id)
      setStatus(sent.form.isSubmit ? postStatus.inAudit : postStatus.draft)
      if (sent.form === wanted) toast.success(isSubmit ? '提交成功，请稍等审核结果' : '保存成功')
      callback?.()
    },
    {on: withOpener(record, callback)},
  )

  const title = id ? '编辑信息' : '添加信息'
  if (!draft) return <Screen title={title} retry={record.retry} />
  const {category, place} = draft
  const categoryField = (
    <Field label="分类：" hint="请选择分类" isOpener>
      {category?.name}
    </Field>
  )
  return (
    <Screen title={title}>
      <KeyboardScroll>
        <View style={styles.photos}>
          <PhotoStrip
            side={px2dp(113)}
            urls={draft.pictures}
            onChange={pictures => change({pictures})}
            onView={index =>
              navigation.navigate('ImageViewer', {
                images: draft.pictures.map(url => ({url})),
                index,
              })
            }
          />
        </View>
        <InputField
          label="标题："
          placeholder="输入信息标题"
          value={draft.title}
          onChangeText={text => change({title: text})}
        />
        {categories.length > 0 ? (
          <Picker
            title="分类"
            options={categories}
            value={category && [category.parentId, category.id]}
            onPick={(parent, child) => {
              if (!parent || !child) return
              const name = `${parent.label}-${child.label}`
              change({category: {parentId: parent.value, id: child.value, name}})
            }}
          >
            {categoryField}
          </Picker>
        ) : (
          <Button onPress={() => void askForCategories()}>{categoryField}</Button>
        )}
        <PostPrice draft={draft} onChange={change} />
        <AreaField
          label="描述："
          placeholder="输入信息描述"
          value={draft.description}
          onChangeText={text => change({description: text})}
          lines={5}
        />
        <InputField
          label="联系人："
          placeholder="请输入联系人"
          value={draft.linkMan}
          onChangeText={text => change({linkMan: text})}
        />
        <InputField
          label="联系电话："
          placeholder="输入联系电话"
          inputMode="tel"
          value={draft.mobile}
          onChangeText={text => change({mobile: text})}
        />
        <Field
          label="地址："
          hint="选择地址"
          onPress={() =>
            navigation.navigate('MapViewSelect', {
              type: 'addAddr',
              setAddr: picked => change({place: placeOf(picked)}),
            })
          }
        >
          {place?.address}
        </Field>
        <InputField
          label="身份证号："
          placeholder="请输入身份证号"
          value={draft.idcardNo}
          onChangeText={text => change({idcardNo: text})}
        />
        {(status === postStatus.draft || status === postStatus.rejected) && (
          <>
            <MainButton text="保存" isPlain onPress={() => void send(false)} />
            <MainButton text="提交" onPress={() => void send(true)} />
          </>
        )}
      </KeyboardScroll>
    </Screen>
  )
}

async function readCategories(): Promise<PickerOption[]> {
  const tree = await run(custPublish).getCustPublishInfoCategory()
  const optionOf = ({id, name}: {id: Id; name: string}) => ({label: name, value: id})
  return tree.map(entry => ({
    ...optionOf(entry),
    children: entry.subCategoryList?.map(optionOf) ?? [],
  }))
}

const styles = StyleSheet.create({
  photos: {padding: px2dp(9), backgroundColor: color.card},
})
