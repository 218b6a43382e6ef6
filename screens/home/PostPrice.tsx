import {StyleSheet, Text, TextInput, type TextInputProps, View} from 'react-native'
import {Field} from '@/components/Field'
import {Segments} from '@/components/Segments'
import {color, font, gap, radius} from '@/components/theme'
import {money} from '@/core/money'
import {type PostDraft, priceKinds} from './postDraft'

interface PostPriceProps {
  draft: PostDraft
  onChange: (patch: Partial<PostDraft>) => void
}

/** What a service costs: one of four kinds of price, two of them with amounts. */
export function PostPrice({draft, onChange}: PostPriceProps) {
  const {priceKind, price, priceEnd, unitName} = draft
  const isRange = priceKind === 'range'
  const from = `￥ ${money(price, {sign: '', missing: '0.00'})}`
  return (
    <>
      <Field label="价格：">
        <View style={styles.kinds}>
          <Segments
            options={priceKinds}
            value={priceKind}
            onChange={kind => onChange({priceKind: kind, price: '', priceEnd: ''})}
          />
        </View>
      </Field>
      {(isRange || priceKind === 'fixed') && (
        <>
          <View style={styles.amounts}>
            <Box
              value={price}
              onChangeText={text => onChange({price: text})}
              placeholder="输入价格"
              inputMode="decimal"
            />
            <Text style={styles.joint}>{isRange ? '~' : '/'}</Text>
            {isRange ? (
              <Box
                value={priceEnd}
                onChangeText={text => onChange({priceEnd: text})}
                placeholder="输入价格"
                inputMode="decimal"
              />
            ) : (
              <Box
                value={unitName}
                onChangeText={text => onChange({unitName: text})}
                placeholder="输入单位"
              />
            )}
          </View>
          <Field label="预览：">
            <Text style={styles.preview}>
              {isRange ? `${from} ~ ${money(priceEnd, {sign: ''})} 元` : `${from} / ${unitName}`}
            </Text>
          </Field>
        </>
      )}
    </>
  )
}

const Box = (input: TextInputProps) => (
  <TextInput style={styles.box} placeholderTextColor={color.hint} {...input} />
)

const styles = StyleSheet.create({
  kinds: {width: '100%'},
  amounts: {
    paddingTop: gap.m,
    paddingHorizontal: gap.l,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.m,
    backgroundColor: color.card,
  },
  box: {
    flex: 1,
    minWidth: 0,
    height: 38,
    paddingVertical: 0,
    paddingHorizontal: gap.m,
    borderRadius: radius.s,
    backgroundColor: color.page,
    fontSize: font.m,
    color: color.text,
  },
  joint: {fontSize: font.l, color: color.faint},
  preview: {fontSize: font.m, color: color.price},
})
