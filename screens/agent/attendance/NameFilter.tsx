import {FilterBar} from '@/components/FilterBar'
import {SearchBox} from '@/components/SearchBar'
import type {Filtered} from '@/components/useFiltered'
import {useAgentUser} from '@/parts/people/useAgentUser'

/** Finds one person's applications, for those who see everybody's. */
export function NameFilter<Row>({list}: {list: Filtered<{realName: string}, Row>}) {
  const {canManageAttendance} = useAgentUser()
  if (!canManageAttendance) return null
  return (
    <FilterBar onSearch={() => list.search()}>
      <SearchBox
        value={list.filter.realName}
        onChange={realName => list.edit({realName})}
        placeholder="请输入姓名"
      />
    </FilterBar>
  )
}
