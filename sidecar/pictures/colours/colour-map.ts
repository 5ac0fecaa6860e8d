// Which colour each pixel of a picture has, before any of them are joined: what was drawn, without what only blurs, dirt and compression
// made of it.

import { neededColours } from './compressed-colours'
import { coveredColours } from './covered-colours'
import { giveEdgeHairs, giveEdgeScraps } from './dirt/edge-hairs'
import { giveFringes } from './dirt/fringes'
import { giveLentHues } from './dirt/lent-hues'
import { darkPixels, type MissedColour, missedColours, showMissed } from './dirt/missed-colours'
import { giveSpecks } from './dirt/specks'
import { giveTingedPieces } from './dirt/tinged-pieces'
import { giveWhitePatches } from './dirt/white-patches'
import { giveRim, giveRimBlends } from './edge/given-rim'
import { giveLineColours } from './lines/line-colours'
import { closeLineGaps } from './lines/line-gaps'
import { type ColourPair, type ColourShape, colourShapes } from './pixels/colour-borders'
import { growColours } from './pixels/growing'
import { findPalette, type Palette } from './pixels/palette'
import type { SeenPicture } from './pixels/seen-picture'
import { jpegBlocks } from './tones/block-steps'
import { blendingPairs } from './tones/gradient-bands'
import { narrowTones } from './tones/narrow-tones'
import { nearTones } from './tones/near-tones'
import { giveTones } from './tones/one-tone'
import { strayColours } from './tones/stray-colours'

export interface ColourMap {
  readonly palette: Palette
  /** Steps that follow give single pixels to other colours. */
  readonly labels: Uint8Array
  readonly shapes: readonly ColourShape[]
  readonly pairs: readonly ColourPair[]
}

export interface FoundColours extends ColourMap {
  /** How many colours were only soft edges and dirt. */
  readonly strays: number
  /** From this one on they were found on a ground of their own, which they are no texture of. */
  readonly firstCovered: number
}

export function foundColours(seen: SeenPicture): FoundColours {
  const { raster, kinds, clean, isExact, isRestored } = seen
  const first = grown(seen, firstPalette(seen))
  const stray = strayColours(first.palette.colours, first.shapes, {
    isEnlarged: isRestored || raster !== clean,
    isCompressed: !isExact,
  })
  const sure = stray.size > 0 ? grown(seen, first.palette.without(stray)) : first
  const unlike = missedColours(raster, kinds, sure.labels, sure.palette.colours, isExact)
  const missed = missedInFile(seen, sure, unlike)
  const whole = withinRim(seen, missed.length > 0 ? withMissed(seen, sure, missed) : sure)
  const settled = isExact ? withoutHairs(seen, whole) : withoutDirt(seen, whole, missed)
  const firstCovered = isExact ? Infinity : whole.palette.colours.length
  return { ...settled, strays: stray.size, firstCovered }
}

function firstPalette({ picture, clean, cleanKinds, isExact, isRestored }: SeenPicture): Palette {
  const surest = findPalette(clean, cleanKinds, isExact)
  const parted = surest.parted(
    nearTones(clean, surest.colours, isRestored ? 2 : 1, jpegBlocks(picture, clean)),
  )
  return isRestored ? parted.with(narrowTones(clean, parted.colours)) : parted
}

const measured = ({ raster, kinds }: SeenPicture, palette: Palette, labels: Uint8Array): ColourMap => ({
  palette,
  labels,
  ...colourShapes(raster, kinds, labels, palette.colours),
})

const grown = (seen: SeenPicture, palette: Palette): ColourMap =>
  measured(seen, palette, growColours(seen.raster, seen.kinds, palette))

function withMissed(
  seen: SeenPicture,
  { palette, labels }: ColourMap,
  missed: readonly MissedColour[],
): ColourMap {
  const all = palette.with(missed.map(({ channels }) => channels))
  showMissed(seen.raster, seen.kinds, labels, missed, all)
  return measured(seen, all, labels)
}

/** Those of them that compression didn't make. */
function missedInFile(
  { picture, raster, kinds }: SeenPicture,
  { palette, labels }: ColourMap,
  missed: readonly MissedColour[],
): readonly MissedColour[] {
  if (!picture.compression || missed.length === 0) return missed
  const all = palette.with(missed.map(({ channels }) => channels))
  const shown = labels.slice()
  showMissed(raster, kinds.slice(), shown, missed, all)
  const areas = { raster, labels: shown, colours: all.colours }
  const isNeeded = neededColours(picture.raster, picture.compression, areas, labels)
  return missed.filter((_, i) => isNeeded(palette.colours.length + i))
}

function withinRim(seen: SeenPicture, map: ColourMap): ColourMap {
  const { palette, labels } = map
  const isGiven =
    giveRim(seen.raster, labels) || giveRimBlends(seen.raster, labels, palette.colours, seen.isRestored)
  return isGiven ? measured(seen, palette, labels) : map
}

function withoutHairs(seen: SeenPicture, { palette, labels }: ColourMap): ColourMap {
  giveEdgeHairs(seen.raster, labels, palette.colours, true)
  giveEdgeScraps(seen.raster, labels, palette.colours)
  return measured(seen, palette, labels)
}

/** Compression has mixed colours along edges, and let some of what was drawn sink into its ground. */
function withoutDirt(seen: SeenPicture, map: ColourMap, missed: readonly MissedColour[]): ColourMap {
  const { raster, kinds, picture } = seen
  const { palette, labels } = map
  const { colours } = palette
  closeLineGaps(raster, labels, colours)
  giveLineColours(raster, labels, colours)
  giveFringes(raster, labels, colours)
  giveEdgeHairs(raster, labels, colours, false)
  giveTingedPieces(raster, labels, colours)
  giveTones(raster, kinds, labels, colours)
  giveSpecks(raster, labels, colours, darkPixels(missed))
  if (seen.isRestored) {
    giveLentHues(raster, labels, colours)
    giveWhitePatches(picture.raster, raster, labels, colours)
  }
  const counts = map.shapes.map(({ pixels }) => pixels)
  const blending = new Set(blendingPairs(counts, map.pairs).flatMap(({ p, q }) => [p, q]))
  const covered = coveredColours(raster, kinds, labels, colours, blending)
  return measured(seen, palette.with(covered), labels)
}
