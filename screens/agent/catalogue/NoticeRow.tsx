import type {AgentNotice} from '@/api/notices'
import {type FactLine, FactRow} from '@/components/Facts'
import {cut} from '@/core/texts'

interface NoticeRowProps {
  notice: AgentNotice
  /** What the list says besides title and content. */
  facts: FactLine[]
  onPress: () => void
}

/** A notice in a list: the beginning of it in one line. */
export const NoticeRow = ({notice: {title, content}, facts, onPress}: NoticeRowProps) => (
  <FactRow
    facts={[['标题：', title], ['内容：', cut(content?.replaceAll('\n', ' '), 30)], ...facts]}
    onPress={onPress}
  />
)
