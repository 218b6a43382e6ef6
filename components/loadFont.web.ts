import {Asset} from 'expo-asset'

/** By itself a browser never asks again for a font that was lost on the way. */
export async function loadFont(family: string, file: number): Promise<void> {
  try {
    const {uri} = Asset.fromModule(file)
    document.fonts.add(await new FontFace(family, `url("${uri}")`).load())
  } catch {
    await new Promise(resolve => setTimeout(resolve, 2000))
    await loadFont(family, file)
  }
}
