import {useState} from 'react'
import {StyleSheet, TextInput, View} from 'react-native'
import type {KnownPartner} from '@/api/partner'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {color, font, gap, radius} from '@/components/theme'
import {useLookUp} from '@/components/useLookUp'
import {toast} from '@/core/dialogs'
import {Code, replyTo} from '@/core/reply'
import type {Applicant} from '../routes'
import type {PartnerKind} from './partnerKinds'

interface PartnerCheckProps {
  kind: PartnerKind
  check: (payload: {cellphone: string}) => Promise<KnownPartner | null>
  /** Opens the form. */
  onChecked: (applicant: Applicant, partner: KnownPartner | null) => void
}

/** Asks whether a phone number belongs to a partner before somebody applies with it. */
export function PartnerCheck({kind, check, onChecked}: PartnerCheckProps) {
  const [cellphone, setCellphone] = useState('')
  const submit = useLookUp(
    (ask: {cellphone: string}) => replyTo(check(ask)),
    ({code, msg, data}, asked) => {
      if (code === Code.ok) onChecked({type: 1, ...asked}, data)
      else if (code === Code.failed && msg === kind.unknown) onChecked({type: 2, ...asked}, null)
      else toast.fail(msg, 3)
    },
  )
  return (
    <Screen title={kind.title}>
      <View style={styles.form}>
        <TextInput
          style={styles.field}
          value={cellphone}
          onChangeText={setCellphone}
          placeholder="请输入11位手机号码"
          placeholderTextColor={color.hint}
          keyboardType="number-pad"
          aria-label="手机号码"
          autoFocus
        />
        <MainButton text="校验" onPress={() => submit({cellphone})} />
      </View>
    </Screen>
  )
}

const styles = StyleSheet.create({
  form: {margin: gap.m, paddingTop: gap.m, borderRadius: radius.m, backgroundColor: color.card},
  field: {
    height: 48,
    marginHorizontal: gap.l,
    borderBottomWidth: 1,
    borderBottomColor: color.line,
    marginBottom: gap.s,
    fontSize: font.l,
    color: color.text,
  },
})
