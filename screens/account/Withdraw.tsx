import {useEffect, useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {BankCardInfo} from '@/api/account'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {TextBox} from '@/components/TextBox'
import {color, font, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {toast} from '@/core/dialogs'
import {Code} from '@/core/reply'
import {account} from '@/models/account'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {AccountCode} from './AccountCode'
import {startCustUserChange} from './startCustUserChange'
import {useWithdrawal} from './useWithdrawal'

export default function Withdraw({navigation}: ScreenProps<'Withdraw'>) {
  const [money, setMoney] = useState('')
  const [code, setCode] = useState('')
  /** Where the screen goes once its last toast has been read. */
  const [leaving, setLeaving] = useState<'toBankCard' | 'back'>()

  const {
    data: info = {} as Partial<BankCardInfo>,
    loadInPlace,
    retry,
  } = useRecord(
    async () => {
      const loaded = await run(account).getBankInfo()
      if (loaded.bankAccType == null) {
        toast.info('您还没有绑定银行卡')
        setLeaving('toBankCard')
      }
      return loaded
    },
    {loading: false, refused: false},
  )
  const loadAnew = () => {
    refreshBalance()
    return loadInPlace()
  }

  useEffect(() => {
    if (!leaving) return
    const leave = () => (leaving === 'back' ? navigation.goBack() : navigation.replace('BankInfo'))
    const timer = setTimeout(leave, 1000)
    return () => clearTimeout(timer)
  }, [leaving, navigation])

  const withdraw = useWithdrawal(code)
  const submit = useAction(
    async () => {
      if (!money || !code) return toast.info('金额或者验证码不能为空')
      await withdraw(money)
      toast.info('提现请求成功')
      setLeaving('back')
      refreshBalance()
    },
    {on: {loadAnew}},
  )

  return (
    <Screen title="提现" retry={retry}>
      <KeyboardScroll>
        <Text style={styles.notice}>{'每提一笔，"支付通道商"收取2元的提现手续费'}</Text>
        <View style={styles.block}>
          <Line
            label="可提现金额："
            value={info.amount === undefined ? '' : `￥${info.amount}`}
            isMain
          />
          <Line label="手机号码：" value={info.cellphone} />
          <Line label="开户行：" value={info.bankAccBank} />
          <Line label="姓名：" value={info.bankAccName} />
          <Line label="银行卡号：" value={info.bankAccNo} />
        </View>
        <View style={styles.block}>
          <Text style={styles.label}>提现金额</Text>
          <TextBox
            style={styles.input}
            value={money}
            onChangeText={setMoney}
            keyboardType="numeric"
            aria-label="提现金额"
          />
          <Text style={styles.label}>短信验证码</Text>
          <View style={styles.codeRow}>
            <TextBox
              style={styles.code}
              value={code}
              onChangeText={setCode}
              keyboardType="number-pad"
              aria-label="短信验证码"
            />
            <AccountCode />
          </View>
        </View>
        <MainButton text="提交" disabled={leaving !== undefined} onPress={() => void submit()} />
      </KeyboardScroll>
    </Screen>
  )
}

/** The withdrawal stands whether or not the new balance arrives, so nobody waits for it. */
function refreshBalance() {
  const saveCustUser = startCustUserChange()
  void run(account).getAccountAmount(undefined, reply => {
    if (reply.code === Code.ok && reply.data) saveCustUser({amount: reply.data.amount})
  })
}

interface LineProps {
  label: string
  value?: string | null
  isMain?: boolean
}

function Line({label, value, isMain}: LineProps) {
  return (
    <View style={styles.line}>
      <Text style={styles.lineLabel}>{label}</Text>
      <Text style={[styles.value, isMain && styles.amount]}>{value}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  notice: {
    paddingHorizontal: gap.l,
    paddingVertical: gap.m,
    fontSize: font.s,
    color: color.brand,
  },
  block: {marginBottom: gap.m, padding: gap.l, backgroundColor: color.card},
  line: {minHeight: 30, flexDirection: 'row', alignItems: 'center'},
  lineLabel: {width: 90, fontSize: font.m, color: color.soft},
  value: {flex: 1, fontSize: font.m, color: color.text},
  amount: {fontSize: font.xl, fontWeight: 'bold', color: color.price},
  label: {marginBottom: gap.s, fontSize: font.m, color: color.text},
  input: {marginBottom: gap.l},
  code: {flex: 1},
  codeRow: {flexDirection: 'row', alignItems: 'center', gap: gap.m},
})
