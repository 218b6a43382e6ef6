import type {ReactElement} from 'react'
import type {Id} from '@/api/common'
import type {Published} from '@/api/cookbook'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {usePaged} from '@/components/usePaged'
import type {Envelope, Page, PageAsk} from '@/core/reply'
import {OwnWork} from './OwnWork'
import {useRemoval} from './useRemoval'

interface MyWorksProps<Work> {
  title: string
  load: (ask: PageAsk) => Promise<Envelope<Page<Work>>>
  del: (ask: {id: Id}) => Promise<Envelope>
  row: (work: Work) => ReactElement
}

/** What the user has published, cookbooks or cook menus. */
export function MyWorks<Work extends Published>({title, load, del, row}: MyWorksProps<Work>) {
  const works = usePaged(load, {pageSize: 10}, {refused: false})
  const remove = useRemoval(works, del)
  return (
    <Screen title={title}>
      <PagedList
        list={works}
        row={work => (
          <OwnWork
            author={work.user?.nickName}
            createTime={work.createTime}
            onDelete={() => void remove(work.id)}
          >
            {row(work)}
          </OwnWork>
        )}
      />
    </Screen>
  )
}
