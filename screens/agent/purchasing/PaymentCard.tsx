import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {InfoCard} from '@/components/InfoCard'
import {Labelled} from '@/components/Labelled'
import {MainButton} from '@/components/MainButton'
import {TextBox} from '@/components/TextBox'
import {gap} from '@/components/theme'
import type {Held} from '@/components/useAction'
import {confirm, toast} from '@/core/dialogs'
import {isAmount, shortAmount} from '@/core/money'
import {PhotoSquare} from '@/parts/photos/PhotoSquare'
import {usePhoto} from '@/parts/photos/usePhoto'

/** What was paid, and the photo that proves it. */
export interface Payment {
  settleVoucher: string
  actualAmount: string
}

interface PaymentCardProps {
  bill: Held
  onPay: (payment: Payment) => void
}

export function PaymentCard({bill, onPay}: PaymentCardProps) {
  const [settleVoucher, setVoucher] = useState('')
  const [typed, setTyped] = useState('')
  const takePhoto = usePhoto({size: 'asTaken', on: bill})
  const finish = async () => {
    if (!settleVoucher) return toast.fail('请先上传结算凭证')
    if (!isAmount(typed)) return toast.fail('请输入合理的真实结算金额')
    const actualAmount = shortAmount(typed)
    setTyped(actualAmount)
    const question = {title: '提示', message: '是否确认结算', verb: '确认'}
    if (await confirm(question)) onPay({settleVoucher, actualAmount})
  }
  return (
    <InfoCard title="完成结算">
      <View style={styles.form}>
        <Labelled label="实际金额：">
          <TextBox
            aria-label="实际金额"
            placeholder="请输入实际结算金额"
            keyboardType="decimal-pad"
            value={typed}
            onChangeText={setTyped}
          />
        </Labelled>
        <Labelled label="结算凭证：">
          <PhotoSquare
            url={settleVoucher}
            label="上传凭证"
            style={styles.voucher}
            onPress={() => void takePhoto(setVoucher)}
          />
        </Labelled>
      </View>
      <MainButton text="结算" onPress={() => void finish()} style={styles.button} />
    </InfoCard>
  )
}

const styles = StyleSheet.create({
  form: {marginTop: gap.xs, gap: gap.m},
  voucher: {width: 100, height: 100},
  button: {marginHorizontal: 0, marginBottom: 0},
})
