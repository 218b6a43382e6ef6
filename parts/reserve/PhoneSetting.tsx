import {SettingRow} from '@/components/InfoCard'
import {OutlineButton} from '@/components/OutlineButton'
import {color} from '@/components/theme'

interface PhoneSettingProps {
  cellphone?: string | null
  /** The platform knows who answers to it. */
  isKnown: boolean
  hint?: string
  /** Asks for another number, where that may be done. */
  onAsk?: () => void
}

/** The number by which an order finds its host or its chef. */
export const PhoneSetting = ({cellphone, isKnown, hint, onAsk}: PhoneSettingProps) => (
  <SettingRow
    label="手机号码："
    hint={hint}
    setter={
      onAsk && <OutlineButton text={isKnown ? '修改' : '设置'} tint={color.link} onPress={onAsk} />
    }
  >
    {cellphone}
  </SettingRow>
)
