import {StyleSheet, Text, View} from 'react-native'
import {Field} from '@/components/Field'
import {Segments} from '@/components/Segments'
import {TextBox} from '@/components/TextBox'
import {color, font, gap} from '@/components/theme'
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
            <TextBox
              style={styles.box}
              value={price}
              onChangeText={text => onChange({price: text})}
              placeholder="输入价格"
              inputMode="decimal"
            />
            <Text style={styles.joint}>{isRange ? '~' : '/'}</Text>
            {isRange ? (
              <TextBox
                style={styles.box}
                value={priceEnd}
                onChangeText={text => onChange({priceEnd: text})}
                placeholder="输入价格"
                inputMode="decimal"
              />
            ) : (
              <TextBox
                style={styles.box}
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
  box: {flex: 1},
  joint: {fontSize: font.l, color: color.faint},
  preview: {fontSize: font.m, color: color.price},
})
