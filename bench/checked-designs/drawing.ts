// A sheet to draw designs on, the way a digitizer does: areas, columns, lines and words, sewn in the order in which they are
// added. Places and sizes are in millimetres.
import { requestedPlan } from '../../sidecar/lettering/get-text-plan'
import { type DesignDocument, emptyDocument } from '../../src/shared/document/design-document'
import { sampleText } from '../../src/shared/document/design-fixtures'
import { defaultSewAttributes, type SewAttributes } from '../../src/shared/document/settings/sew-attributes'
import type { Shape } from '../../src/shared/document/shape'
import type { TextObject } from '../../src/shared/document/text-object'
import type { Point } from '../../src/shared/geometry/point'
import { glyphShapes } from '../../src/shared/lettering/glyph-shapes'
import { columnAround } from '../sewing/samples'

export type Place = readonly [x: number, y: number]

const FACE = 'quendle://QDL-Block#Plain'
const units = (mm: number) => Math.round(mm * 10)
const point = ([x, y]: Place): Point => ({ x: units(x), y: units(y) })

interface Look extends Omit<Partial<Shape>, 'sewAttributes' | 'holes'> {
  sew?: Partial<SewAttributes>
  holes?: readonly (readonly Place[])[]
}

export class Sheet {
  readonly shapes: Shape[] = []
  readonly textObjects: TextObject[] = []
  /** Settings of the design. */
  more: Partial<DesignDocument> = {}

  constructor(
    readonly widthMm = 100,
    readonly heightMm = 100,
  ) {}

  get design(): DesignDocument {
    const { shapes, textObjects, widthMm: width, heightMm: height } = this
    return { ...emptyDocument(), shapes, textObjects, hoopSize: { width, height }, ...this.more }
  }

  /** A closed outline through its corners, a fill unless told otherwise. */
  area(color: string, outline: readonly Place[], look: Look = {}): this {
    return this.#add('straightBlock', color, outline.map(point), look)
  }

  /** Satin of a width along a line. */
  column(
    color: string,
    line: readonly Place[],
    width: number | ((share: number) => number),
    look: Look = {},
  ) {
    const widthAt = typeof width === 'number' ? () => width : width
    const { points, railSplit } = columnAround(
      line.map(([x, y]) => [x * 10, y * 10]),
      (share) => widthAt(share) * 10,
    )
    return this.#add('satinColumn', color, points, { railSplit, railsPaired: true, ...look })
  }

  line(color: string, line: readonly Place[], look: Look = {}): this {
    return this.#add('runningPattern', color, line.map(point), look)
  }

  /** A line of lettering, from its middle at the baseline. */
  word(color: string, text: string, [x, y]: Place, capitalsMm: number, look: Look = {}, face = FACE): this {
    const heightMm = capitalsMm / 0.7
    const plan = requestedPlan(
      { text, height_mm: heightMm, font_path: face, face_index: 0 },
      { resourcesFolder: 'resources' },
    )
    const textGroupId = `word-${this.textObjects.length + 1}`
    this.textObjects.push(sampleText({ id: textGroupId, text, heightMm, color, fontPath: FACE }))
    const left = x - plan.total_width_mm / 2
    plan.glyphs.forEach((glyph, glyphIndex) => {
      const letters = glyphShapes(
        glyph,
        { sewStyle: 'satinColumns', heightMm },
        { place: ([alongMm, downMm]) => ({ x: (left + alongMm) * 10, y: (y + downMm) * 10 }) },
      )
      for (const { type, points, sewAttributes, holes, ...letter } of letters) {
        const more = { ...letter, ...look, textGroupId, glyphIndex }
        this.#add(type, color, points, { ...more, sew: { ...sewAttributes, ...look.sew } }, holes)
      }
    })
    return this
  }

  #add(type: Shape['type'], color: string, points: Point[], look: Look, rings?: Point[][]): this {
    const { sew, holes, ...more } = look
    const cut = rings ?? holes?.map((hole) => hole.map(point))
    this.shapes.push({
      id: `object-${this.shapes.length + 1}`,
      type,
      points,
      closed: true,
      color,
      borderAttributes: null,
      provenance: 'user',
      ...(cut && { holes: cut }),
      ...more,
      sewAttributes: { ...defaultSewAttributes(type), ...sew },
    })
    return this
  }
}

/** Places evenly round an ellipse, from its right-hand side on. */
export const oval = (
  [x, y]: Place,
  radiusX: number,
  radiusY = radiusX,
  turned = 0,
  from = 0,
  to = 360,
): Place[] => {
  const isWhole = to - from === 360
  const count = Math.max(8, Math.round(((to - from) / 360) * 48))
  return Array.from({ length: count }, (_, i) => {
    const angle = ((from + ((to - from) * i) / (isWhole ? count : count - 1)) * Math.PI) / 180
    const [along, across] = [radiusX * Math.cos(angle), radiusY * Math.sin(angle)]
    const turn = (turned * Math.PI) / 180
    return [
      x + along * Math.cos(turn) - across * Math.sin(turn),
      y + along * Math.sin(turn) + across * Math.cos(turn),
    ]
  })
}

export const box = ([x, y]: Place, width: number, height: number): Place[] => [
  [x, y],
  [x + width, y],
  [x + width, y + height],
  [x, y + height],
]

export const star = ([x, y]: Place, tips: number, outer: number, inner: number): Place[] =>
  Array.from({ length: tips * 2 }, (_, i) => {
    const angle = (i * Math.PI) / tips - Math.PI / 2
    const radius = i % 2 ? inner : outer
    return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)]
  })
