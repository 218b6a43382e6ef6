import type {Photo} from './camera'

export async function fileForm({uri, type, name}: Photo): Promise<FormData> {
  const picture = await (await fetch(uri)).blob()
  const form = new FormData()
  form.append('file', new File([picture], name, {type}))
  return form
}
