import type {UploadedImage} from '@/api/common'
import {refuse, type Wire} from '../requests'
import {newId, share, type World} from '../world'

interface Upload {
  type: string
  body: Uint8Array
}

/** The pictures that people have sent, by the name under which they are served. */
export const uploads = share(() => new Map<string, Upload>())

/** How the files of each kind begin. A drawing or a page could run scripts, so there is none. */
const beginnings = {
  jpeg: /^\xff\xd8\xff/,
  png: /^\x89PNG\r\n/,
  gif: /^GIF8/,
  webp: /^RIFF.{4}WEBP/s,
}

/** In bytes. */
const largest = 10_000_000

/** Names and types of files are whatever the sender wrote, so only the content counts. */
export async function keepPicture(world: World, ask: Wire<{file: File}>): Promise<UploadedImage> {
  const file: unknown = ask.file
  if (!(file instanceof File)) throw refuse('请选择图片')
  if (file.size > largest) throw refuse('图片不能超过10MB')
  const body = new Uint8Array(await file.arrayBuffer())
  const start = Buffer.from(body.subarray(0, 16)).toString('latin1')
  const kind = Object.entries(beginnings).find(([, beginning]) => beginning.test(start))?.[0]
  if (!kind) throw refuse('只能上传图片')
  const name = `uploads/${newId()}.${kind}`
  uploads(world).set(name, {type: `image/${kind}`, body})
  return {imgUrl: `/pictures/${name}`}
}
