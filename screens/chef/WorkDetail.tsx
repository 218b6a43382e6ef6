import {type ReactNode, useRef, useState} from 'react'
import {KeyboardAvoidingView, StyleSheet, Text} from 'react-native'
import type {CookComment, Discussed} from '@/api/cookbook'
import {Button} from '@/components/Button'
import {InfoCard} from '@/components/InfoCard'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {pauseTaps} from '@/components/TapPause'
import {color, font, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useCreation} from '@/components/useCreation'
import {useRecord} from '@/components/useRecord'
import {useTelling} from '@/components/useTelling'
import {useWechatInstalled} from '@/components/useWechatInstalled'
import {toast} from '@/core/dialogs'
import {isAndroid} from '@/core/platform'
import type {Envelope, PageAsk, PageOf} from '@/core/reply'
import {Comment} from './Comment'
import {CommentBar} from './CommentBar'

/** What a reader can do with a cookbook or a cook menu. */
interface Requests<Work> {
  read: () => Promise<Work>
  like: () => Promise<void>
  unlike: () => Promise<void>
  comment: (comentContent: string) => Promise<void>
  comments: (ask: PageAsk) => Promise<PageOf<CookComment>>
}

interface WorkDetailProps<Work> {
  /** The work's name; also what stands there until it has come. */
  titleOf: (work?: Work) => string
  requests: Requests<Work>
  /** Whether somebody hears why the server takes no like of his. */
  tellsRefusedLike?: boolean
  noComments: string
  /** Opens all comments. */
  onComments: () => void
  onShare: (work: Work) => void
  children: (work: Work) => ReactNode
}

const shownComments = 10
const newest = {page: 1, pageSize: shownComments}

const tell = ({msg}: Envelope) => toast.info(msg)

/** A published work, what others say about it, and what the reader makes of it. */
export function WorkDetail<Work extends Discussed>(props: WorkDetailProps<Work>) {
  const {titleOf, requests, tellsRefusedLike, noComments, onComments, onShare, children} = props
  const hasWechat = useWechatInstalled()
  const work = useRecord(() => requests.read(), {loading: false})
  const {data, change} = work

  const tellOfLike = useTelling({loading: false, refused: tellsRefusedLike ? tell : false})
  const isLiking = useRef(false)
  const wish = useRef(false)
  /** Shows at once, and nobody waits for it. */
  async function setLike(like: boolean) {
    // The second tap of a double tap would take it back.
    pauseTaps()
    wish.current = like
    change(now => ({...now, like}))
    if (isLiking.current) return
    isLiking.current = true
    let taken = !like
    while (taken !== wish.current) {
      const asked = wish.current
      const outcome = await tellOfLike(() => requests[asked ? 'like' : 'unlike']())
      if (outcome !== 'done') break
      taken = asked
    }
    change(now => ({...now, like: taken}))
    isLiking.current = false
  }

  const [text, setText] = useState('')
  const create = useCreation(requests.comment, {
    list: async () => (await requests.comments(newest)).list,
    isMadeOf: ({comentContent}, comment) => comentContent === comment,
  })
  const send = useAction(
    async () => {
      const {form: published} = await create(text)
      if (published === text) setText('')
      // The comment is published even if the comments can't be loaded again.
      const page = await requests.comments(newest).catch(() => undefined)
      if (page) change(now => ({...now, comments: page.list}))
    },
    {on: {loadInPlace: work.loadInPlace}, refused: tell},
  )

  const comments = data?.comments ?? []
  return (
    <Screen
      title={titleOf(data)}
      retry={work.retry}
      rightIcon={hasWechat && data ? 'md-share' : undefined}
      rightPress={() => data && onShare(data)}
    >
      {data && (
        // The bar has no scroll view to lift it over an iPhone's keyboard.
        <KeyboardAvoidingView style={styles.page} behavior="padding" enabled={!isAndroid}>
          <Page
            bar={
              <CommentBar
                text={text}
                onChangeText={setText}
                onSend={() => void send()}
                isLiked={data.like}
                onLike={() => void setLike(!data.like)}
              />
            }
          >
            {children(data)}
            <InfoCard title="全部评论">
              {comments.map(comment => (
                <Comment key={comment.id} {...comment} />
              ))}
              {comments.length === 0 && <Text style={styles.none}>{noComments}</Text>}
              {comments.length > shownComments && (
                <Button style={styles.more} onPress={onComments}>
                  <Text style={styles.moreText}>查看更多</Text>
                </Button>
              )}
            </InfoCard>
          </Page>
        </KeyboardAvoidingView>
      )}
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  none: {paddingVertical: gap.xl, textAlign: 'center', fontSize: font.m, color: color.faint},
  more: {height: 44, alignItems: 'center', justifyContent: 'center'},
  moreText: {fontSize: font.m, color: color.link},
})
