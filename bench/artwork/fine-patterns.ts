// Patterns so fine that a picture of them falls into thousands of parts. Each is a list of figures, so that it can be a drawing or a picture.
import { type Canvas, createCanvas, Path2D } from '@napi-rs/canvas'
import { seededChance } from '../../src/shared/sew-path/seeded-chance'

interface Figure {
  readonly d: string
  readonly colour: string
  /** Of a line; areas have none. */
  readonly width?: number
}

type Pattern = (side: number, step: number) => readonly Figure[]

const square = (x: number, y: number, width: number, height = width) =>
  `M${x} ${y}h${width}v${height}h${-width}z`
const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`

function inGrid(
  side: number,
  step: number,
  draw: (column: number, row: number) => Figure | Figure[],
): Figure[] {
  const figures: Figure[] = []
  for (let row = 0; row * step < side; row++)
    for (let column = 0; column * step < side; column++) figures.push(...[draw(column, row)].flat())
  return figures
}

function blades(side: number, step: number, colours: readonly string[], upright: boolean): Figure[] {
  const random = seededChance(11)
  const off = (most: number) => most * (2 * random() - 1)
  return Array.from({ length: Math.round((3 * side) / step) * 8 }, () => {
    const [x, y] = [side * random(), side * random()]
    const length = side * (0.05 + 0.15 * random())
    const [dx, dy] = upright ? [off(length / 4), -length] : [off(length), off(length)]
    const bend = `${dx / 2 + off(length / 4)} ${dy / 2 + off(length / 8)}`
    return {
      d: `M${x.toFixed(1)} ${y.toFixed(1)}q${bend} ${dx.toFixed(1)} ${dy.toFixed(1)}`,
      colour: colours[Math.floor(random() * colours.length)],
      width: step / 3,
    }
  })
}

const WORDS = 'The quick brown fox jumps over the lazy dog and runs away from home'.split(' ')

export const FINE_PATTERNS: Readonly<Record<string, Pattern>> = {
  checks: (side, step) =>
    inGrid(side, step, (column, row) => ({
      d: square(column * step, row * step, step),
      colour: (column + row) % 2 ? '#2a52be' : '#6f9be8',
    })),
  weave: (side, step) =>
    inGrid(side, step, (column, row) => {
      const [x, y] = [column * step, row * step]
      const [a, b] = (column + row) % 2 ? ['#c03028', '#f0d8b0'] : ['#f0d8b0', '#c03028']
      return [
        { d: square(x, y + step / 4, step, step / 2), colour: a },
        { d: square(x + step / 4, y, step / 2, step / 4), colour: b },
        { d: square(x + step / 4, y + (3 * step) / 4, step / 2, step / 4), colour: b },
      ]
    }),
  rings: (side, step) =>
    Array.from({ length: Math.ceil((0.7 * side) / step) }, (_, i) => ({
      d: disc(side / 2, side / 2, (i + 1) * step),
      colour: '#000000',
      width: step / 2,
    })),
  halftone: (side, step) =>
    inGrid(side, step, (column, row) => ({
      d: disc(
        (column + 0.5) * step,
        (row + 0.5) * step,
        step * (0.1 + (0.5 * (column + row) * step) / (2 * side)),
      ),
      colour: '#101010',
    })),
  hair: (side, step) => blades(side, step, ['#3a2416', '#54341f', '#6f472b', '#8a5c3a', '#a97a52'], false),
  grass: (side, step) => blades(side, step, ['#1f5a1f', '#2f7a2a', '#4c9a3a', '#79b84e', '#b3d66a'], true),
  noise(side, step) {
    const random = seededChance(5)
    return inGrid(side, step, (column, row) =>
      random() < 0.5 ? { d: square(column * step, row * step, step), colour: '#000000' } : [],
    )
  },
  confetti(side, step) {
    const random = seededChance(7)
    const colours = ['#e03030', '#30a040', '#3050d0', '#f0c020', '#a040c0', '#ffffff', '#101010', '#20b0c0']
    return inGrid(side, step, (column, row) => ({
      d: square(column * step, row * step, step),
      colour: colours[Math.floor(random() * colours.length)],
    }))
  },
  stripes: (side, step) =>
    Array.from({ length: Math.ceil(side / step / 2) }, (_, i) => ({
      d: square(0, 2 * i * step, side, step),
      colour: '#c02040',
    })),
  text: (side, step) =>
    inGrid(side, 2 * step, (column, row) => {
      // strokes as of letters, in words
      const shape = (WORDS[(column + row) % WORDS.length].charCodeAt(column % 3) || 32) % 4
      const [x, y, w] = [column * 2 * step, row * 2 * step, step / 4]
      if (shape === 0 && column % 5 === 0) return []
      const bars = [square(x, y, w, step), square(x, y, step, w), square(x + step - w, y, w, step)]
      return bars.slice(0, 1 + shape).map((d) => ({ d, colour: '#202020' }))
    }),
  maze(side, step) {
    const random = seededChance(3)
    return inGrid(side, step, (column, row) => {
      const [x, y] = [column * step, row * step]
      return {
        d: random() < 0.5 ? `M${x} ${y}l${step} ${step}` : `M${x + step} ${y}l${-step} ${step}`,
        colour: '#203060',
        width: step / 3,
      }
    })
  },
}

export function patternPicture(figures: readonly Figure[], side: number): Canvas {
  const canvas = createCanvas(side, side)
  const context = canvas.getContext('2d')
  context.fillStyle = '#ffffff'
  context.fillRect(0, 0, side, side)
  for (const { d, colour, width } of figures) {
    const path = new Path2D(d)
    context.fillStyle = colour
    context.strokeStyle = colour
    context.lineWidth = width ?? 0
    if (width) context.stroke(path)
    else context.fill(path)
  }
  return canvas
}

export function patternDrawing(figures: readonly Figure[], side: number): string {
  const paths = figures.map(({ d, colour, width }) =>
    width
      ? `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}"/>`
      : `<path d="${d}" fill="${colour}"/>`,
  )
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${side} ${side}">${paths.join('\n')}</svg>`
}
