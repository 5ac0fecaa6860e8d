// What a document is written in besides Helvetica. Each face is there only when something stands in it.
import type { PrintedSign } from './faces'
import type { OwnLetter } from './own-letters'
import { type Part, stream } from './pdf-object'

/** As the resources of every page name the faces. */
const NAMES = { regular: '/F1', bold: '/F2', oblique: '/F3', Symbol: '/F4', ZapfDingbats: '/F5' }
const FIRST_OWN = 6
/** A table of what the letters stand for may have no more lines. */
const LETTERS_PER_FACE = 100
const FIRST_CODE = 32

export class FurtherFaces {
  private readonly named = new Set<'Symbol' | 'ZapfDingbats'>()
  /** Each with its place among all. */
  private readonly letters = new Map<OwnLetter, number>()

  /** The face in which the pages write a character, and its number there. */
  placeOf(sign: PrintedSign): { face: string; code: number } {
    if (sign.face === 'own') {
      const place = this.letters.get(sign.letter) ?? this.letters.size
      this.letters.set(sign.letter, place)
      return {
        face: `/F${FIRST_OWN + Math.floor(place / LETTERS_PER_FACE)}`,
        code: FIRST_CODE + (place % LETTERS_PER_FACE),
      }
    }
    if (sign.face === 'Symbol' || sign.face === 'ZapfDingbats') this.named.add(sign.face)
    return { face: NAMES[sign.face], code: sign.code }
  }

  /** The objects of the faces, of which the first gets the number `first`, and what the pages' resources say of them. */
  written(first: number): { objects: Part[][]; resources: string } {
    const objects: Part[][] = []
    let resources = ''
    const add = (name: string, face: (number: number) => Part[][]) => {
      const number = first + objects.length
      resources += ` ${name} ${number} 0 R`
      objects.push(...face(number))
    }
    for (const face of this.named) {
      add(NAMES[face], () => [[`<< /Type /Font /Subtype /Type1 /BaseFont /${face} >>`]])
    }
    const letters = [...this.letters.keys()]
    for (let at = 0; at < letters.length; at += LETTERS_PER_FACE) {
      const some = letters.slice(at, at + LETTERS_PER_FACE)
      add(`/F${FIRST_OWN + at / LETTERS_PER_FACE}`, (number) => letterFace(some, number))
    }
    return { objects, resources }
  }
}

/** A face made of drawings: the face itself, what its letters mean to whoever searches or copies, and a drawing for each. */
function letterFace(letters: readonly OwnLetter[], number: number): Part[][] {
  const names = letters.map((_, i) => `/l${i}`)
  const drawings = names.map((name, i) => `${name} ${number + 2 + i} 0 R`)
  // It is never shown: readers tell from its width how high the type is that they mark and search.
  const measure = { name: '/m', width: 600, drawing: `/m ${number + 2} 0 R` }
  const entries = [
    '/Type /Font /Subtype /Type3 /FontBBox [0 0 0 0] /FontMatrix [0.001 0 0 0.001 0 0] /Resources << >>',
    `/FirstChar ${FIRST_CODE - 1} /LastChar ${FIRST_CODE + letters.length - 1}`,
    `/Widths [${[measure, ...letters].map(({ width }) => width).join(' ')}]`,
    `/Encoding << /Type /Encoding /Differences [${FIRST_CODE - 1} ${measure.name} ${names.join(' ')}] >>`,
    `/CharProcs << ${measure.drawing} ${drawings.join(' ')} >> /ToUnicode ${number + 1} 0 R`,
  ]
  return [
    [`<< ${entries.join(' ')} >>`],
    stream('', meanings(letters)),
    ...letters.map(({ width, drawing }) => stream('', `${width} 0 ${drawing}`)),
  ]
}

const hex = (number: number, digits: number) => number.toString(16).padStart(digits, '0')

/** A text as readers understand it in any writing: two bytes for each half of a character. */
export const utf16 = (text: string): string =>
  Array.from({ length: text.length }, (_, i) => hex(text.charCodeAt(i), 4)).join('')

const meanings = (letters: readonly OwnLetter[]): string =>
  [
    '/CIDInit /ProcSet findresource begin 12 dict begin begincmap',
    '/CMapName /Letters def /CMapType 2 def',
    '1 begincodespacerange <00> <ff> endcodespacerange',
    `${letters.length} beginbfchar`,
    ...letters.map(({ sign }, i) => `<${hex(FIRST_CODE + i, 2)}> <${utf16(sign)}>`),
    'endbfchar',
    'endcmap CMapName currentdict /CMap defineresource pop end end',
  ].join('\n')
