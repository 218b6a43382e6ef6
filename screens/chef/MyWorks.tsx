import type {ReactElement} from 'react'
import type {Id} from '@/api/common'
import type {Published} from '@/api/cookbook'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {usePaged} from '@/components/usePaged'
import {useRemoval} from '@/components/useRemoval'
import type {PageAsk, PageOf} from '@/core/reply'
import {OwnWork} from './OwnWork'

interface MyWorksProps<Work> {
  title: string
  load: (ask: PageAsk) => Promise<PageOf<Work>>
  del: (ask: {id: Id}) => Promise<void>
  nameOf: (work: Work) => string
  row: (work: Work) => ReactElement
}

/** What the user has published, cookbooks or cook menus. */
export function MyWorks<Work extends Published>(props: MyWorksProps<Work>) {
  const {title, load, del, nameOf, row} = props
  const works = usePaged(load, {pageSize: 10}, {refused: false})
  const remove = useRemoval(works, {send: id => del({id}), done: works.loadInPlace})
  return (
    <Screen title={title}>
      <PagedList
        list={works}
        row={work => (
          <OwnWork
            author={work.user?.nickName}
            createTime={work.createTime}
            onDelete={() => void remove(work.id, nameOf(work))}
          >
            {row(work)}
          </OwnWork>
        )}
      />
    </Screen>
  )
}
