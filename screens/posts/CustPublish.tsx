import {StyleSheet, Text} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {bottomInset} from '@/components/metrics'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {usePaged} from '@/components/usePaged'
import {custPublish} from '@/models/custPublish'
import {run} from '@/models/run'
import {useModel} from '@/models/store'
import {CustPublishComponent} from '@/parts/posts/CustPublishComponent'
import type {ScreenProps} from '../routes'

/** The service posts around the service place, or the customer's own. */
export default function CustPublish({navigation, route}: ScreenProps<'CustPublish'>) {
  const {type} = route.params
  const isMine = type === 'my'
  const {latitude, longitude} = useModel('addr')
  const posts = usePaged(
    run(custPublish)[isMine ? 'getMyInfoPage' : 'getPage'],
    {latitude, longitude, pageSize: 20},
    {refused: false},
  )
  const callback = () => void posts.refresh()
  const reload = () => void posts.loadInPlace()
  return (
    <Screen title={isMine ? '我的服务信息' : '本地服务'}>
      <PagedList
        list={posts}
        row={post => (
          <CustPublishComponent
            item={post}
            type={type}
            onPress={() =>
              navigation.navigate('CustPublishDetail', {id: post.id, callback: reload})
            }
          />
        )}
      />
      {isMine && (
        <Button
          style={styles.publish}
          onPress={() => navigation.navigate('CustPublishAdd', {type: 'add', callback})}
        >
          <Icon name="md-add-circle" size={18} color="#fff" />
          <Text style={styles.publishText}>发布信息</Text>
        </Button>
      )}
    </Screen>
  )
}

const styles = StyleSheet.create({
  publish: {
    height: 45 + bottomInset,
    paddingBottom: bottomInset,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: gap.s,
    backgroundColor: color.brand,
  },
  publishText: {fontSize: font.m, color: '#fff'},
})
