import {renderAsync} from '@resvg/resvg-js'
import path from 'node:path'

const fonts = path.dirname(require.resolve('@expo-google-fonts/noto-sans-sc/package.json'))
const fontFiles = ['400Regular/NotoSansSC_400Regular.ttf', '700Bold/NotoSansSC_700Bold.ttf'].map(
  file => path.join(fonts, file),
)

/** A drawing in pixels. The fonts are large, so only drawings with words read them. */
export async function toPng(svg: string, width: number): Promise<Uint8Array> {
  const picture = await renderAsync(svg, {
    fitTo: {mode: 'width', value: width},
    font: {
      fontFiles: svg.includes('<text') ? fontFiles : [],
      loadSystemFonts: false,
      defaultFontFamily: 'Noto Sans SC',
    },
  })
  return picture.asPng()
}
