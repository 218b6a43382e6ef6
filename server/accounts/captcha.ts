import {randomInt} from 'node:crypto'
import {toPng} from '../toPng'

/** No letters or digits that look alike. */
const letters = 'ABCDEFGHJKMNPQRSTUVWXYZ23456789'

const colours = ['#c0392b', '#1f6f8b', '#3d7d3a', '#8e44ad']

export async function drawCaptcha(): Promise<{code: string; image: string}> {
  const code = Array.from({length: 4}, () => letters[randomInt(letters.length)]).join('')
  const signs = [...code].map((letter, i) => {
    const [x, y, turn] = [14 + i * 24, 28 + randomInt(8), randomInt(40) - 20]
    return `<text x="${x}" y="${y}" transform="rotate(${turn} ${x + 8} ${y - 8})" fill="${colours[i]}"
      font-size="26" font-weight="bold">${letter}</text>`
  })
  const strokes = colours.map(
    colour => `<path d="M0 ${randomInt(40)} Q 60 ${randomInt(40)} 120 ${randomInt(40)}"
      stroke="${colour}" stroke-opacity="0.4" fill="none"/>`,
  )
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="40">
    <rect width="120" height="40" fill="#f4f1ea"/>${strokes.join('')}${signs.join('')}</svg>`
  const image = Buffer.from(await toPng(svg, 240)).toString('base64')
  return {code, image: `data:image/png;base64,${image}`}
}
