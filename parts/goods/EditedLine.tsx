import type {ReactNode} from 'react'
import {OutlineButton} from '@/components/OutlineButton'
import {TextDialog} from '@/components/TextDialog'
import {color} from '@/components/theme'
import {EstimateDialog} from './EstimateDialog'
import {GoodsPicture, RemarkedLine} from './GoodsLine'
import {LineSign, LockSign} from './LineSign'
import type {LineEditor, LineFace} from './useLineEditor'

interface EditedLineProps {
  line: LineFace
  /** Its place in the list, from 1. */
  position: number
  /** What it costs, a text or a coloured `Text` each. */
  facts: ReactNode[]
  /** Without it the line can only be read. */
  editor?: LineEditor
  /** Without it pictures lead nowhere. */
  onPicture?: (url: string) => void
  /** Sets the line apart from the others. */
  isTinted?: boolean
}

/** A line of goods with what can be changed of it. */
export function EditedLine({line, position, facts, editor, onPicture, isTinted}: EditedLineProps) {
  const {name, imgUrl, specification, count, unitName, isGift, remark} = line
  const isLocked = line.checkStatus === 1
  return (
    <RemarkedLine
      picture={
        <GoodsPicture
          url={imgUrl}
          position={position}
          onPress={onPicture && (() => onPicture(imgUrl))}
        />
      }
      name={name}
      specification={specification}
      isGift={isGift}
      facts={[[`数量：${count} ${unitName}`, ...facts]]}
      remark={remark}
      onEdit={editor && (() => editor.askRemark(line))}
      isTinted={isTinted || (editor && isLocked)}
    >
      {editor && (
        <>
          {!isLocked && (
            <OutlineButton text="修改" tint={color.link} onPress={() => editor.askCount(line)} />
          )}
          {editor.canLock && (
            <LockSign isLocked={isLocked} name={name} onPress={() => editor.toggleLock(line)} />
          )}
          {!isLocked && (
            <LineSign icon="ios-trash" label={`删除${name}`} onPress={() => editor.remove(line)} />
          )}
        </>
      )}
    </RemarkedLine>
  )
}

/** Asks for a line's quantity or remark. Belongs right under `Screen`. */
export const LineDialogs = ({editor, min = 0.1}: {editor: LineEditor; min?: number}) => (
  <>
    <EstimateDialog
      visible={editor.counted !== undefined}
      start={editor.counted?.count}
      min={min}
      unit={editor.counted?.unitName}
      onClose={() => editor.askCount(undefined)}
      onDone={count => editor.setCount(editor.counted!.id, count)}
    />
    <TextDialog
      visible={editor.remarked !== undefined}
      title="编辑产品备注"
      placeholder="请输入产品备注"
      text={editor.remarked?.remark}
      onChange={remark => editor.askRemark({...editor.remarked!, remark})}
      onClose={() => editor.askRemark(undefined)}
      onDone={remark => editor.setRemark(editor.remarked!.id, remark)}
    />
  </>
)
