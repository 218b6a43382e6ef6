import {Resvg} from '@resvg/resvg-js'
import path from 'node:path'

const fonts = path.dirname(require.resolve('@expo-google-fonts/noto-sans-sc/package.json'))
const fontFiles = ['400Regular/NotoSansSC_400Regular.ttf', '700Bold/NotoSansSC_700Bold.ttf']

/** Phones show no SVG: they get the same picture as pixels. */
export const toPng = (svg: string, width?: number): Uint8Array =>
  new Resvg(svg, {
    fitTo: width ? {mode: 'width', value: width} : {mode: 'original'},
    font: {
      fontFiles: fontFiles.map(file => path.join(fonts, file)),
      loadSystemFonts: false,
      defaultFontFamily: 'Noto Sans SC',
    },
  })
    .render()
    .asPng()
