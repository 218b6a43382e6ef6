import type {Photo} from './camera'

/** A multipart body with the one part "file"; a phone reads the picture from its address itself. */
export async function fileForm({uri, type, name}: Photo): Promise<FormData> {
  const form = new FormData()
  form.append('file', {uri, type, name} as unknown as Blob)
  return form
}
