import {renderAsync} from '@resvg/resvg-js'
import {createHash, randomUUID} from 'node:crypto'
import {mkdir, readFile, rename, rm, writeFile} from 'node:fs/promises'
import path from 'node:path'

const fonts = path.dirname(require.resolve('@expo-google-fonts/noto-sans-sc/package.json'))
const fontFiles = ['400Regular/NotoSansSC_400Regular.ttf', '700Bold/NotoSansSC_700Bold.ttf'].map(
  file => path.join(fonts, file),
)
const cache = path.resolve(fonts, '../../.cache/pictures')

/** A drawing in pixels. Drawing takes its time, so each is kept for the next start. */
export async function toPng(svg: string, width: number): Promise<Uint8Array> {
  const file = path.join(cache, `${createHash('sha1').update(svg).digest('hex')}-${width}.png`)
  return readFile(file).catch(async () => {
    const png = await draw(svg, width)
    await mkdir(cache, {recursive: true})
    // Nobody may read half a picture.
    const draft = path.join(cache, randomUUID())
    await writeFile(draft, png)
    // Windows replaces no file that another process has open: then the picture is already there.
    await rename(draft, file).catch(() => rm(draft))
    return png
  })
}

async function draw(svg: string, width: number): Promise<Uint8Array> {
  const picture = await renderAsync(svg, {
    fitTo: {mode: 'width', value: width},
    font: {
      // The fonts are large, so only drawings with words read them.
      fontFiles: svg.includes('<text') ? fontFiles : [],
      loadSystemFonts: false,
      defaultFontFamily: 'Noto Sans SC',
    },
  })
  return picture.asPng()
}
