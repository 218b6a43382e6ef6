import {StyleSheet, View} from 'react-native'
import {InfoCard} from '@/components/InfoCard'
import {Labelled} from '@/components/Labelled'
import {MainButton} from '@/components/MainButton'
import {TextBox} from '@/components/TextBox'
import {gap} from '@/components/theme'
import {readableSize} from '@/core/device/camera'
import {PhotoSquare} from '@/parts/photos/PhotoSquare'
import {usePhoto} from '@/parts/photos/usePhoto'

/** What was paid, and the photo that proves it. */
export interface Payment {
  settleVoucher: string
  actualAmount: string
}

interface PaymentCardProps {
  payment: Payment
  onChange: (patch: Partial<Payment>) => void
  onPay: () => void
}

export function PaymentCard({payment, onChange, onPay}: PaymentCardProps) {
  const takePhoto = usePhoto({size: readableSize})
  return (
    <InfoCard title="完成结算">
      <View style={styles.form}>
        <Labelled label="实际金额：">
          <TextBox
            aria-label="实际金额"
            placeholder="请输入实际结算金额"
            keyboardType="decimal-pad"
            value={payment.actualAmount}
            onChangeText={actualAmount => onChange({actualAmount})}
          />
        </Labelled>
        <Labelled label="结算凭证：">
          <PhotoSquare
            url={payment.settleVoucher}
            label="上传凭证"
            style={styles.voucher}
            onPress={() => void takePhoto(settleVoucher => onChange({settleVoucher}))}
          />
        </Labelled>
      </View>
      <MainButton text="结算" onPress={onPay} style={styles.button} />
    </InfoCard>
  )
}

const styles = StyleSheet.create({
  form: {marginTop: gap.xs, gap: gap.m},
  voucher: {width: 100, height: 100},
  button: {marginHorizontal: 0, marginBottom: 0},
})
