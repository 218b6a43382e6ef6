import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {FeeCategory} from '@/api/fee'
import {InfoCard} from '@/components/InfoCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {OutlineButton} from '@/components/OutlineButton'
import {Screen} from '@/components/Screen'
import {TextBox} from '@/components/TextBox'
import {color} from '@/components/theme'
import {toast} from '@/core/dialogs'
import {inHundredths} from '@/core/money'
import type {ScreenProps} from '../../routes'
import {EditRow, InputRow} from './EditRow'
import {FeeCategoryText} from './FeeCategoryText'

interface FeeEntryFormProps
  extends ScreenProps<'AgentFinanceFeeAddEntry' | 'AgentFinanceCashFeeAddEntry'> {
  /** Where a category is chosen. */
  categories: 'AgentFinanceFeeTypeList' | 'AgentFinanceCashFeeTypeList'
}

/** Writes one entry of a bill and hands it to the bill's editor. */
export function FeeEntryForm({navigation, route, categories}: FeeEntryFormProps) {
  const [category, setCategory] = useState<FeeCategory>()
  const [amountText, setAmountText] = useState('')
  const [note, setNote] = useState('')

  const save = () => {
    const callback = route.params?.callback
    if (!callback) return toast.fail('参数传递错误！')
    if (!category) return toast.fail('请先选择费用类型再保存！')
    // Some write the unit, too.
    const amount = inHundredths(Number(amountText.replace(/元\s*$/, '')))
    if (!(amount > 0 && amount < Infinity)) return toast.fail('金额须大于零的数字！')
    // The second tap of a double tap comes when the form has closed.
    if (!navigation.isFocused()) return
    callback({
      feeTypeId: category.id,
      feeTypeCode: category.typeCode,
      feeTypeName: category.typeName,
      feeTypeNote: category.note,
      amount,
      note,
    })
    navigation.goBack()
  }
  return (
    <Screen title="添加费用明细">
      <KeyboardScroll>
        <InfoCard>
          <EditRow label="费用类别：">
            <View style={styles.category}>
              {category && (
                <FeeCategoryText
                  name={category.typeName}
                  code={category.typeCode}
                  note={category.note}
                />
              )}
            </View>
            <OutlineButton
              text="选择"
              tint={color.brand}
              onPress={() =>
                navigation.navigate(categories, {from: 'settlement', callback: setCategory})
              }
            />
          </EditRow>
          <InputRow
            label="金额："
            value={amountText}
            onChangeText={setAmountText}
            placeholder="请输入金额"
            inputMode="decimal"
          />
          <EditRow label="备注：">
            <TextBox
              lines={3}
              style={styles.note}
              value={note}
              onChangeText={setNote}
              placeholder="备注信息"
              aria-label="备注："
            />
          </EditRow>
        </InfoCard>
        <MainButton text="添加" onPress={save} />
      </KeyboardScroll>
    </Screen>
  )
}

const styles = StyleSheet.create({
  category: {flex: 1},
  note: {flex: 1},
})
