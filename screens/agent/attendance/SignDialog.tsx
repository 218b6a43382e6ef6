import {ScrollView, StyleSheet} from 'react-native'
import {closeAfter} from '@/components/closeAfter'
import {Dialog} from '@/components/Dialog'
import {Labelled} from '@/components/Labelled'
import {TextArea} from '@/components/TextArea'
import {gap} from '@/components/theme'
import {CameraSlot} from '@/parts/photos/CameraSlot'

/** What may go with a sign. */
export interface SignNote {
  imgUrl: string
  description: string
}

interface SignDialogProps {
  title: string
  note: SignNote
  onChange: (change: Partial<SignNote>) => void
  onView: (url: string) => void
  onClose: () => void
  /** The dialog closes when that is done. */
  onSubmit: () => Promise<boolean>
}

/** Asks for a photo and a remark before somebody clocks in or out. */
export function SignDialog(props: SignDialogProps) {
  const {title, note, onChange, onView, onClose, onSubmit} = props
  return (
    <Dialog
      visible
      title={title}
      onClose={onClose}
      actions={[{text: '提交', onPress: () => void closeAfter(onSubmit(), onClose)}]}
    >
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Labelled label="场景：">
          <CameraSlot
            size="light"
            url={note.imgUrl}
            onChange={imgUrl => onChange({imgUrl})}
            onView={onView}
          />
        </Labelled>
        <TextArea
          label="备注："
          placeholder="请输入备注"
          value={note.description}
          onChangeText={description => onChange({description})}
        />
      </ScrollView>
    </Dialog>
  )
}

const styles = StyleSheet.create({
  content: {gap: gap.m},
})
