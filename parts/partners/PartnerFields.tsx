import {StyleSheet, View} from 'react-native'
import type {PickedPlace} from '@/api/addr'
import type {Choice} from '@/components/choice'
import {AreaField, Field, InputField} from '@/components/Field'
import {px2dp} from '@/components/metrics'
import {Picker, type PickerOption} from '@/components/Picker'
import {gap} from '@/components/theme'
import {PhotoSlot} from '../photos/PhotoSlot'

export interface TextRow {
  /** The field of the application that it fills in. */
  text: string
  label: string
  hint: string
  isNumeric?: boolean
  isLong?: boolean
  /** Also shows for a partner who joined before, who can't change it. */
  isKnown?: boolean
  /** Another field that takes over what is typed. */
  copy?: string
}

interface PickRow {
  /** The field that gets the value of the last wheel. */
  pick: string
  label: string
  options: PickerOption[]
  /** The field that keeps what every wheel shows. */
  wheels: string
}

/** `place` asks for a point on the map. */
export type FormRow = TextRow | PickRow | {place: string}

export interface FormPhoto {
  label: string
  /** The field for its address, and the one that says that there is one. */
  url: string
  flag: string
}

interface Draft {
  /** Its rows and photos name the fields that they fill in. */
  form: object
  change: (fields: Record<string, unknown>) => void
}

const textIn = (form: object, field: string) => String((form as never)[field] ?? '')

interface RowsProps extends Draft {
  rows: FormRow[]
  /** Texts only show. */
  isFixed?: boolean
  /** Opens the map. */
  onPickPlace: (take: (place: PickedPlace) => void) => void
}

/** What a partner is asked for when he joins. */
export const PartnerRows = ({rows, ...props}: RowsProps) => rows.map(row => drawRow(row, props))

function drawRow(row: FormRow, {form, change, isFixed, onPickPlace}: Omit<RowsProps, 'rows'>) {
  if ('text' in row) {
    const {text, label, hint, copy} = row
    const input = {
      label,
      placeholder: hint,
      value: textIn(form, text),
      onChangeText: (value: string) => change({[text]: value, ...(copy && {[copy]: value})}),
    }
    return row.isLong ? (
      <AreaField key={text} {...input} />
    ) : (
      <InputField
        key={text}
        editable={!isFixed}
        keyboardType={row.isNumeric ? 'number-pad' : 'default'}
        autoCapitalize="none"
        {...input}
      />
    )
  }
  if ('pick' in row) {
    const picked = (form as never)[row.wheels] as Choice['value'][] | undefined
    return (
      <Picker
        key={row.pick}
        title={row.label}
        options={row.options}
        value={picked}
        onPick={(...wheels) => {
          const values = wheels.map(({value}) => value)
          change({[row.wheels]: values, [row.pick]: values.at(-1)})
        }}
      >
        <Field label={row.label} hint="请选择" isOpener>
          {labelsOf(row.options, picked)}
        </Field>
      </Picker>
    )
  }
  return (
    <Field
      key="place"
      label={row.place}
      hint="点击选择"
      onPress={() =>
        onPickPlace(place => change({...place, address: place.addr, hasSelectLocation: true}))
      }
    >
      {textIn(form, 'poi')}
    </Field>
  )
}

function labelsOf(options: PickerOption[], values: Choice['value'][] = []): string {
  const [first, ...others] = values
  const option = options.find(({value}) => value === first)
  if (!option) return ''
  return [option.label, labelsOf(option.children ?? [], others)].filter(Boolean).join(' ')
}

interface PhotosProps extends Draft {
  photos: readonly FormPhoto[]
  /** Opens the viewer. */
  onView: (url: string) => void
  /** What the loading toast says. */
  loading?: string
}

export const PartnerPhotos = ({photos, form, change, ...rest}: PhotosProps) => (
  <View style={styles.photos}>
    {photos.map(({label, url, flag}) => (
      <PhotoSlot
        key={url}
        label={label}
        keepsLabel
        style={styles.photo}
        url={textIn(form, url)}
        onChange={address => change({[url]: address, [flag]: true})}
        {...rest}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({
  photos: {padding: gap.m, flexDirection: 'row', gap: gap.m},
  photo: {flex: 1, height: px2dp(100)},
})
