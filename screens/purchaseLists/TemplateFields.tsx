import {StyleSheet, View} from 'react-native'
import type {TemplateHead} from '@/api/reserveTemplates'
import {AreaField, Field, InputField, Unit} from '@/components/Field'
import {MainButton} from '@/components/MainButton'
import {Stepper} from '@/components/Stepper'
import {gap} from '@/components/theme'
import {toast} from '@/core/dialogs'

interface TemplateFieldsProps {
  head: TemplateHead
  onChange: (fields: Partial<TemplateHead>) => void
  onSave: () => void
}

/** Without a name none can be saved. */
export const isNamed = ({templateName}: TemplateHead) =>
  templateName !== '' || toast.fail('请输入模板名称')

/** What a template is called and good for. */
export function TemplateFields({head, onChange, onSave}: TemplateFieldsProps) {
  const {templateName, deskCount, description} = head
  return (
    <>
      <InputField
        label="模板名称："
        value={templateName}
        onChangeText={text => onChange({templateName: text})}
        placeholder="请输入模板名称"
        maxLength={20}
      />
      <Field label="桌数：">
        <View style={styles.tables}>
          <Stepper
            value={deskCount}
            min={0}
            max={500}
            isWhole
            onChange={(count, most = 0) => onChange({deskCount: count ?? most})}
          />
          <Unit text="桌" />
        </View>
      </Field>
      <AreaField
        label="说明："
        value={description}
        onChangeText={text => onChange({description: text})}
        placeholder="添加说明"
      />
      <MainButton text="保存" onPress={onSave} />
    </>
  )
}

const styles = StyleSheet.create({
  tables: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
})
