import {useState} from 'react'
import type {BankCard} from '@/api/account'
import {Field, InputField} from '@/components/Field'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Picker} from '@/components/Picker'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {useCreation} from '@/components/useCreation'
import {useRecord} from '@/components/useRecord'
import {toast} from '@/core/dialogs'
import {Code, replyTo} from '@/core/reply'
import {account} from '@/models/account'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {AccountCode} from './AccountCode'
import {AccountTypeOptions, BankOptions, RegionOptions} from './bankOptions'

/** In the order in which the user is told of them. */
const required: [keyof BankCard, string][] = [
  ['bankAccName', '开户人姓名不能为空'],
  ['bankAccNo', '开户人银行卡号不能为空'],
  ['bankBranch', '银行支行不能为空'],
  ['bankAccType', '请选择账户类型'],
  ['bankProvince', '请选择银行地区'],
  ['bankCode', '请选择开户银行'],
]

export default function BankInfo({navigation}: ScreenProps<'BankInfo'>) {
  const [card, setCard] = useState<Partial<BankCard>>({})
  const [code, setCode] = useState('')
  const change = (patch: Partial<BankCard>) => setCard(before => ({...before, ...patch}))

  const {retry} = useRecord(
    async () => {
      const saved = await run(account).getBankInfo()
      // Some servers send codes as numbers.
      const texts = Object.entries(saved).map(([key, value]) => [key, String(value ?? '')])
      // What has been filled in while the reply was on its way stays.
      if (saved.bankAccType != null) setCard(typed => ({...Object.fromEntries(texts), ...typed}))
      return saved
    },
    {loading: false, refused: false},
  )

  // An SMS code works once: after a lost answer the same card couldn't be sent again.
  const save = useCreation(
    (written: Partial<BankCard>) => run(account).updateBankInfo({...written, captcha: code}),
    {
      async list() {
        const reply = await replyTo(run(account).getBankInfo())
        // Who has no card may be refused one.
        if (reply.code !== Code.ok) return []
        const {amount, ...kept} = reply.data
        // The balance may change meanwhile.
        return [{...kept, id: JSON.stringify(kept)}]
      },
      isMadeOf: (kept, written) =>
        required.every(([field]) => String(kept[field] ?? '') === written[field]),
    },
  )
  const updateBankInfo = useAction(
    async () => {
      const missing = required.find(([field]) => !card[field])
      if (missing) return toast.info(missing[1])
      await save(card)
      navigation.goBack()
    },
    {refused: ({msg}) => toast.info(msg)},
  )

  const {bankAccType = '', bankCode = '', bankProvince = '', bankCity = ''} = card
  return (
    <Screen title="银行卡信息" retry={typeof retry === 'string' ? undefined : retry}>
      <KeyboardScroll>
        <Picker
          title="账号类型"
          options={AccountTypeOptions}
          value={[bankAccType]}
          onPick={picked => change({bankAccType: String(picked.value)})}
        >
          <Field label="账号类型" hint="请选择" isOpener>
            {AccountTypeOptions.find(({value}) => value === bankAccType)?.label}
          </Field>
        </Picker>
        <Picker
          title="开户行名称"
          options={BankOptions}
          value={[bankCode]}
          onPick={({value, label}) => change({bankCode: String(value), bankAccBank: label})}
        >
          <Field label="开户行名称" hint="请选择" isOpener>
            {card.bankAccBank}
          </Field>
        </Picker>
        <Picker
          title="银行地区"
          options={RegionOptions}
          value={[bankProvince, bankCity]}
          onPick={(province, city) => change({bankProvince: province.label, bankCity: city.label})}
        >
          <Field label="银行地区" hint="请选择" isOpener>
            {`${bankProvince} ${bankCity}`.trim()}
          </Field>
        </Picker>
        <InputField
          label="银行支行"
          placeholder="请输入银行支行"
          value={card.bankBranch ?? ''}
          onChangeText={bankBranch => change({bankBranch})}
        />
        <InputField
          label="开户人姓名"
          placeholder="请输入开户人姓名"
          value={card.bankAccName ?? ''}
          onChangeText={bankAccName => change({bankAccName})}
        />
        <InputField
          label="开户人账号"
          placeholder="请输入开户人账号"
          value={card.bankAccNo ?? ''}
          onChangeText={bankAccNo => change({bankAccNo})}
          keyboardType="number-pad"
        />
        <InputField
          label="短信验证码"
          placeholder="请输入验证码"
          value={code}
          onChangeText={setCode}
          keyboardType="number-pad"
        >
          <AccountCode />
        </InputField>
        <MainButton text="确定" onPress={() => void updateBankInfo()} />
      </KeyboardScroll>
    </Screen>
  )
}
