// One large initial as an area: filled with a satin edge, cut from fabric, or cut open by a band that holds the name.
import { nameText as partName } from '../../shared/document/names'
import { type Box, boxHeight, boxRing, boxWidth } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import { ringsNested } from '../../shared/geometry/regions/nesting'
import type { BoldLetter } from '../../shared/lettering/bold-letter'
import { coverWidthMm } from '../../shared/monogram/sizes'
import type { LaidOut, MonogramBuilder, MonogramPart } from './builder'
import { NOTHING } from './builder'
import { MEASURING_EM } from './word'

interface LaidOutBold extends LaidOut {
  /** The room for the name of a letter that is cut by a band. */
  readonly band: Box | null
}

const strokeMm = (em: number) => Math.max(4, 0.2 * em)
const clearanceMm = (em: number) => Math.max(1.4, 0.02 * em)

/** The band, as shares of the letter's height. */
const BAND = { from: 0.37, to: 0.63 }
const SAME_SIZE = 0.005

export async function boldLetter(builder: MonogramBuilder, char: string): Promise<LaidOutBold> {
  const { letters, box: room, colors, nameText } = builder.monogram
  const { font, style } = letters
  const nothing = () => {
    builder.note('characterMissing', { font: font.family, char })
    return { ...NOTHING, band: null }
  }
  const asked = { font_path: font.path, face_index: font.faceIndex, char }
  const probe = await builder.letters.boldLetter({
    ...asked,
    height_mm: MEASURING_EM,
    stroke_mm: strokeMm(MEASURING_EM),
  })
  if (probe.missing) return nothing()

  const unit = inkSize(probe)
  const unitW = unit.w / MEASURING_EM
  const unitH = unit.h / MEASURING_EM
  const fit = { w: room.w * letters.scale, h: room.h * letters.scale }
  const em = Math.min(fit.h, (fit.w * unitH) / unitW) / unitH
  const gapShare = (coverWidthMm(Math.min(unitW, unitH) * em) + clearanceMm(em)) / em
  const drawn = (heightMm: number, strokeMm: number, inkH: number, gapFactor = 1) =>
    builder.letters.boldLetter({
      ...asked,
      height_mm: heightMm,
      stroke_mm: strokeMm,
      min_gap_mm: gapShare * heightMm * gapFactor,
      band: style === 'split' ? { y0: BAND.from * inkH, y1: BAND.to * inkH } : undefined,
    })
  let letter = await drawn(em, strokeMm(em), unitH * em)
  if (letter.missing) return nothing()

  // Drawn thinner than asked, it is smaller than planned.
  if (letter.stroke_mm !== undefined) {
    const ink = inkSize(letter)
    const factor = Math.min(fit.h / ink.h, fit.w / ink.w)
    if (Math.abs(factor - 1) > SAME_SIZE) {
      // the thickness was found already: with gaps a little narrower it is not searched for again
      const again = await drawn(em * factor, letter.stroke_mm * factor, ink.h * factor, 0.98)
      if (!again.missing) letter = again
    }
  }
  if (letter.crowded) builder.note('letterCrowded', { font: font.family, char })

  const { w, h } = inkSize(letter)
  const box = { minX: -w / 2, minY: -h / 2, maxX: w / 2, maxY: h / 2 }
  const isApplique = style === 'applique'
  const pieces = areasOf(letter).map(
    (area): MonogramPart => ({
      ...area,
      color: colors.letters,
      kind: isApplique ? 'appliqueLetter' : 'fatLetter',
      bandMm: coverWidthMm(Math.min(w, h)),
      name: partName(isApplique ? 'appliqueLetter' : 'boldLetter', { char }),
    }),
  )
  if (style !== 'split') return { parts: pieces, words: [], box, band: null }
  const { bars, band } = barsAcross(box, colors.frame)
  return { parts: nameText ? [...pieces, ...bars] : pieces, words: [], box, band }
}

const inkSize = ({ bbox: [left, top, right, bottom] }: BoldLetter) => ({ w: right - left, h: bottom - top })

/** Each outline with its counters, the middle of the ink at the origin. */
function areasOf({ bbox: [left, top, right, bottom], pieces, contours }: BoldLetter) {
  const toMiddle = ([x, y]: readonly [number, number]): Point => ({
    x: x - (left + right) / 2,
    y: y - (top + bottom) / 2,
  })
  return (pieces ?? [contours]).flatMap((piece) =>
    ringsNested(piece.map((ring) => ({ points: ring.map(toMiddle) }))).map(({ points, holes }) => ({
      ring: points,
      holes: holes.map((hole) => hole.points),
    })),
  )
}

/** A bar above and below the name, a little wider than the letter. */
function barsAcross(letter: Box, color: string): { bars: MonogramPart[]; band: Box } {
  const height = boxHeight(letter)
  const overhang = 0.06 * boxWidth(letter)
  const barH = Math.max(2, Math.round(0.34 * height) / 10)
  const inset = barH / 2 + 1.2
  const sides = { minX: letter.minX - overhang, maxX: letter.maxX + overhang }
  const top = letter.minY + BAND.from * height + inset
  const bottom = letter.minY + BAND.to * height - inset
  const bars = [top, bottom].map(
    (y): MonogramPart => ({
      ring: boxRing({ ...sides, minY: y - barH / 2, maxY: y + barH / 2 }),
      color,
      kind: 'bar',
      name: partName('monogramBar'),
    }),
  )
  return { bars, band: { ...sides, minY: top + barH, maxY: bottom - barH } }
}
