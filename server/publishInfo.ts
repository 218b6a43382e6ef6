/*
 * Serves the posts that accounts write about their services, and lets the desk audit them. Every
 * handler works on the world's one array of posts and changes its entries in place. A post starts
 * as a draft, goes to audit when submitted, and is then approved or rejected at the desk; revoking
 * makes it a draft again. Writes go through a check of the writer and the deletion flags first,
 * and outgoing posts are shaped in one place, which blanks the contact details.
 */
import type {PointAsk} from '@/api/common'
import {
  postStatus,
  publishInfo as api,
  type ServicePost,
  type ServicePostForm,
} from '@/api/publishInfo'
import {distance} from '@/core/geo'
import {servedDistricts} from './catalogue'
import type {DeskSection} from './desk'
import {type Post, postCategories} from './posts'
import {
  find,
  type Handler,
  need,
  numberOf,
  open,
  pageOf,
  pointOf,
  refuse,
  signedIn,
  type Wire,
} from './service'
import type {Account, World} from './world'

/**
 * Each subcategory carries its parent, so that one lookup by id gives a post both category names.
 * Parents themselves are no entries here.
 */
const subCategories = postCategories.flatMap(({subCategoryList, ...parent}) =>
  subCategoryList.map(category => ({...category, parent})),
)

/** A post as a client gets it; how to reach its writer is for the writer alone. */
function show({writer, ...post}: Post, reader?: Account): ServicePost {
  const category = find(subCategories, post.categoryId, '分类')
  const served = servedDistricts.find(({districtName}) => districtName === post.districtName)
  // The blanks must follow the post's own fields to replace them. Without a reader the comparison
  // never matches a writer, so the contact details are blanked.
  return {
    ...post,
    ...(reader !== writer && {linkMan: '', mobile: '', idcardNo: ''}),
    categoryName: category.name,
    parentCategoryId: category.parent.id,
    parentCategoryName: category.parent.name,
    userId: writer.id,
    nickName: writer.nickName,
    wechatAvastar: writer.wechatAvastar,
    agentServiceTel: (served ?? servedDistricts[0]).serviceTel,
  }
}

/**
 * Deleting only sets a flag and the post stays in the array, so lists have to filter with this.
 */
const isDeleted = ({deleteFlag, sysDeleteFlag}: Post) => deleteFlag === 1 || sysDeleteFlag === 1

/** How far a service reaches, in metres. */
const reach = 60_000

/** What everybody may see around a point, the nearest first. */
export function postsNear({posts}: World, ask: Wire<PointAsk>): ServicePost[] {
  const point = pointOf(ask)
  // The distance is worked out once for each post, then serves both the filter and the sort. A
  // post at exactly 60,000 metres is still in. Sorting touches only the filtered copy, so the
  // world keeps its own order.
  return posts
    .filter(post => post.status === postStatus.approved && !isDeleted(post))
    .map(post => ({post, metres: distance(point, post)}))
    .filter(({metres}) => metres <= reach)
    .sort((a, b) => a.metres - b.metres)
    .map(({post}) => show(post))
}

/** A form's fields, all of them there and of their kind. */
function read(form: Wire<ServicePostForm>) {
  const price = numberOf(form.price, 'price')
  const priceEnd = form.priceEnd ? numberOf(form.priceEnd, 'priceEnd') : null
  // With an upper price, 100 to 200 passes, while 100 to 100 and 0 to 50 are refused. Without one,
  // a price above 0 needs a unit name and a price of 0 does not.
  if (priceEnd !== null && !(price > 0 && price < priceEnd)) throw refuse('价格区间不合理')
  if (price > 0 && priceEnd === null) need(form.unitName, 'unitName')
  return {
    title: need(form.title, 'title'),
    description: need(form.description, 'description'),
    imgUrl: readPictures(need(form.imgUrl, 'imgUrl')),
    categoryId: find(subCategories, form.categoryId, '分类').id,
    price,
    priceEnd,
    unitName: form.unitName ?? '',
    linkMan: need(form.linkMan, 'linkMan'),
    mobile: need(form.mobile, 'mobile'),
    idcardNo: form.idcardNo ?? '',
    address: need(form.address, 'address'),
    cityName: form.cityName ?? '',
    districtName: form.districtName ?? '',
    ...pointOf(form),
  }
}

/**
 * Checks that the text is a JSON array of at least one string, and returns the text itself, not
 * the parsed list. Broken JSON, an empty array and a mixed one all end in the same refusal.
 */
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
function editable(posts: Post[], id: string | undefined, account: Account): Post {
  const post = own(posts, id, account)
  // What is being audited or is already public has to be revoked before its content can change.
  if (post.status === postStatus.inAudit || post.status === postStatus.approved) {
    throw refuse('请先撤回再编辑')
  }
  return post
}

function own(posts: Post[], id: string | undefined, account: Account): Post {
  const post = find(posts, need(id, 'id'), '信息')
  // Writers are compared as objects, so the account must be the very one held by the world.
  if (post.writer !== account) throw refuse('只能操作自己发布的信息')
  if (isDeleted(post)) throw refuse('信息已删除')
  return post
}

function add({posts}: World, writer: Account, form: Wire<ServicePostForm>): Post {
  // Reading the form comes first, so a refused form adds nothing. The new id is one above the
  // highest: 3 and 7 give 8, and the 0 makes the first post 1.
  const post: Post = {
    ...read(form),
    id: Math.max(0, ...posts.map(({id}) => Number(id))) + 1,
    writer,
    status: postStatus.draft,
    deleteFlag: 0,
    sysDeleteFlag: 0,
  }
  // Newest first, an order that the writer's own page relies on.
  posts.unshift(post)
  return post
}

export const publishInfo: Handler[] = [
  open(api.categories, () => postCategories),
  open(api.getPage, (ask, {world}) => pageOf(postsNear(world, ask), ask)),
  signedIn(api.getMyInfoPage, (ask, account, {posts}) => {
    const mine = posts.filter(post => post.writer === account && !isDeleted(post))
    return pageOf(
      mine.map(post => show(post, account)),
      ask,
    )
  }),
  open(api.getInfoDetail, ({infoId}, {world, token}) => {
    const post = find(world.posts, need(infoId, 'infoId'), '信息')
    const reader = world.sessions.get(token)
    // Writers can open their own post in whatever status; others, signed in or not, only an
    // approved one.
    if (post.status !== postStatus.approved && post.writer !== reader) {
      throw refuse('信息尚未通过审核')
    }
    return show(post, reader)
  }),
  signedIn(api.add, (form, account, world) => ({id: add(world, account, form).id})),
  signedIn(api.update, (form, account, {posts}) => {
    // The form is read in full before anything is assigned, so a refusal leaves the post as it
    // was. A rejected post becomes a draft again by being edited.
    Object.assign(editable(posts, form.id, account), read(form), {status: postStatus.draft})
  }),
  signedIn(api.submit, (form, account, world) => {
    const post = form.id
      ? Object.assign(editable(world.posts, form.id, account), read(form))
      : add(world, account, form)
    // Set after either branch, so it replaces the draft status that a newly added post has.
    post.status = postStatus.inAudit
    return {id: post.id}
  }),
  signedIn(api.revoke, ({id}, account, {posts}) => {
    // The check for editing would not do here, as it refuses exactly the two statuses that can be
    // revoked.
    const post = own(posts, id, account)
    if (post.status !== postStatus.inAudit && post.status !== postStatus.approved) {
      throw refuse('只有审核中或已通过的信息可以撤回')
    }
    post.status = postStatus.draft
  }),
  signedIn(api.del, ({id}, account, {posts}) => void (own(posts, id, account).deleteFlag = 1)),
]

export const postAudit: DeskSection = {
  title: '服务信息审核',
  // Each action holds the post itself and sets its status, which takes it off this list the next
  // time the list is made.
  items: ({posts}) =>
    posts
      .filter(post => post.status === postStatus.inAudit && !isDeleted(post))
      .map(post => ({
        text: `${post.id} ${post.title}（${post.writer.nickName ?? post.writer.cellphone}）`,
        actions: {
          通过: () => void (post.status = postStatus.approved),
          拒绝: () => void (post.status = postStatus.rejected),
        },
      })),
}
