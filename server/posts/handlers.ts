import type {Id} from '@/api/common'
import {postStatus, publishInfo as api, type ServicePostForm} from '@/api/publishInfo'
import {type Account, sessions} from '../accounts/records'
import {
  amountOf,
  find,
  need,
  numberOf,
  pageOf,
  refuse,
  siteOf,
  textOf,
  type Wire,
} from '../requests'
import {type Handler, open, signedIn} from '../service'
import {newId, type World} from '../world'
import {
  isDeleted,
  type Post,
  postCategories,
  posts,
  postsNear,
  showPost,
  subCategories,
} from './records'

/** A form's fields, all of them there and of their kind. */
function read(form: Wire<ServicePostForm>) {
  const isOpen = numberOf(form, 'price') < 0
  const price = isOpen ? -1 : amountOf(form, 'price')
  const priceEnd = textOf(form, 'priceEnd') ? amountOf(form, 'priceEnd') : null
  if (priceEnd !== null && !(price > 0 && price < priceEnd)) throw refuse('价格区间不合理')
  if (price > 0 && priceEnd === null) need(form, 'unitName')
  return {
    title: need(form, 'title'),
    description: need(form, 'description'),
    imgUrl: readPictures(need(form, 'imgUrl')),
    categoryId: find(subCategories, need(form, 'categoryId'), '分类').id,
    price,
    priceEnd,
    unitName: textOf(form, 'unitName'),
    linkMan: need(form, 'linkMan'),
    mobile: need(form, 'mobile'),
    idcardNo: textOf(form, 'idcardNo'),
    address: need(form, 'address'),
    cityName: textOf(form, 'cityName'),
    districtName: textOf(form, 'districtName'),
    ...siteOf(form, '请选择地址'),
  }
}

function readPictures(text: string): string {
  try {
    const list: unknown = JSON.parse(text)
    if (Array.isArray(list) && list.length > 0 && list.every(url => typeof url === 'string')) {
      return text
    }
  } catch {}
  throw refuse('请先上传图片')
}

/** The writer's own post, as long as it may be changed. */
function editable(world: World, ask: Wire<{id: Id}>, account: Account): Post {
  const post = own(world, ask, account)
  if (post.status === postStatus.inAudit || post.status === postStatus.approved) {
    throw refuse('请先撤回再编辑')
  }
  return post
}

function own(world: World, ask: Wire<{id: Id}>, account: Account): Post {
  const left = posts(world).filter(post => !isDeleted(post))
  const post = find(left, need(ask, 'id'), '信息')
  if (post.writer !== account) throw refuse('只能操作自己发布的信息')
  return post
}

function add(world: World, writer: Account, form: Wire<ServicePostForm>): Post {
  const post: Post = {
    ...read(form),
    id: newId(),
    writer,
    status: postStatus.draft,
    deleteFlag: 0,
    sysDeleteFlag: 0,
  }
  posts(world).unshift(post)
  return post
}

export const postHandlers: Handler[] = [
  open(api.categories, () => postCategories),
  open(api.getPage, (ask, {world}) => pageOf(postsNear(world, ask), ask)),
  signedIn(api.getMyInfoPage, (ask, account, world) => {
    const mine = posts(world).filter(post => post.writer === account && !isDeleted(post))
    return pageOf(
      mine.map(post => showPost(world, post, account)),
      ask,
    )
  }),
  open(api.getInfoDetail, (ask, {world, token}) => {
    const post = find(posts(world), need(ask, 'infoId'), '信息')
    const reader = sessions(world).get(token)
    if (post.status !== postStatus.approved && post.writer !== reader) {
      throw refuse('信息尚未通过审核')
    }
    return showPost(world, post, reader)
  }),
  signedIn(api.add, (form, account, world) => ({id: add(world, account, form).id})),
  signedIn(api.update, (form, account, world) => {
    Object.assign(editable(world, form, account), read(form), {status: postStatus.draft})
  }),
  signedIn(api.submit, (form, account, world) => {
    const post = textOf(form, 'id')
      ? Object.assign(editable(world, form, account), read(form))
      : add(world, account, form)
    post.status = postStatus.inAudit
    return {id: post.id}
  }),
  signedIn(api.revoke, (ask, account, world) => {
    const post = own(world, ask, account)
    if (post.status !== postStatus.inAudit && post.status !== postStatus.approved) {
      throw refuse('只有审核中或已通过的信息可以撤回')
    }
    post.status = postStatus.draft
  }),
  signedIn(api.del, (ask, account, world) => void (own(world, ask, account).deleteFlag = 1)),
]
