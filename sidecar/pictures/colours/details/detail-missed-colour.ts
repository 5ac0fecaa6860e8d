// The colour that a redrawn detail lacks most, since the picture as a whole has too little of it: such as that of irises.
import type { Channels } from '../pixels/colour-distance'
import { blurred } from './detail-blur'
import type { DetailDrawing } from './detail-drawing'
import { type RedrawnDetail, SMALLEST_PART } from './redrawn-detail'
import type { SeenDetail } from './seen-detail'
import { seenLevels, shownColour } from './seen-levels'

/** A colour is measured so many times: the better the drawing is that it is measured in, the better it gets. */
const MEASURED = 3
/** So many parts are asked that seem to have a wrong colour. */
const WRONG_PARTS = 2
/** In levels of light: what is hardly darker or lighter than pale ground was not drawn on it. */
const PALE = 150
const TINGE = 25

export interface MissedColour {
  readonly channels: Channels
  /** By how much the detail would be more like the picture. */
  readonly gain: number
  readonly weight: number
}

export function missedColour(detail: RedrawnDetail): MissedColour | null {
  const [ground] = detail.levels[detail.seen.ground]
  /** Compression lets hues run into pale ground. */
  const isTinge = (channels: Channels) =>
    ground > PALE && Math.abs(ground - seenLevels(...channels)[0]) < TINGE
  return guesses(detail)
    .flatMap((guess) => missedNear(detail, guess) ?? [])
    .filter(({ channels, weight }) => weight >= SMALLEST_PART && !isTinge(channels))
    .reduce<MissedColour | null>((most, one) => (most && most.gain >= one.gain ? most : one), null)
}

function missedNear(detail: RedrawnDetail, guess: Channels): MissedColour | null {
  const label = detail.levels.length
  let own = guess
  let found: MissedColour | null = null
  for (let turn = 0; turn < MEASURED; turn++) {
    const drawing = detail.drawnWithNew(own)
    const part = detail.seen.places.filter((i) => drawing.labels[i] === label)
    if (part.length < SMALLEST_PART) return found
    const { levels, weight } = measured(detail.seen, part, drawing, own)
    const gain = detail.best.cost - drawing.cost
    if (!found || gain > found.gain) found = { channels: shownColour(own), gain, weight }
    own = levels
  }
  return found
}

/** What the parts show that were drawn in a wrong colour, and the pixel that is most unlike the drawing. */
function guesses({ seen, best, colours, levels }: RedrawnDetail): Channels[] {
  const wrong = colours
    .map((colour) => ({
      colour,
      part:
        colour === seen.ground
          ? groundWithin(seen, best)
          : seen.places.filter((i) => best.labels[i] === colour),
    }))
    .filter(({ part }) => part.length >= SMALLEST_PART)
    .map(({ colour, part }) => measured(seen, part, best, levels[colour]))
    .sort((a, b) => b.gain - a.gain)
    .slice(0, WRONG_PARTS)
    .map(({ levels }) => levels)
  const [light, blue, red] = best.excess
  const error = (i: number) => light[i] ** 2 + blue[i] ** 2 + red[i] ** 2
  const worst = seen.places.reduce((most, i) => (error(i) > error(most) ? i : most))
  return [...wrong, [seen.picture[0][worst], seen.picture[1][worst], seen.picture[2][worst]]]
}

/** Such as an iris between the white and the pupil that was taken for skin. */
function groundWithin({ places, width, ground }: SeenDetail, { labels }: DetailDrawing): Int32Array {
  const ends = new Map<number, { first: number; last: number }>()
  for (const i of places) {
    if (labels[i] === ground) continue
    const row = Math.floor(i / width)
    ends.set(row, { first: ends.get(row)?.first ?? i, last: i })
  }
  return places.filter((i) => {
    const drawn = ends.get(Math.floor(i / width))
    return drawn !== undefined && labels[i] === ground && i > drawn.first && i < drawn.last
  })
}

/** The colour that a part of the drawing has in the picture, and how much more like that it would be. */
function measured({ bells, width }: SeenDetail, part: Int32Array, { excess }: DetailDrawing, own: Channels) {
  let weight = 0
  let gain = 0
  const [light, blue, red] = bells.map(({ twice }, level) => {
    const inPart = new Float64Array(excess[level].length)
    for (const i of part) inPart[i] = 1
    const spread = blurred(inPart, width, twice)
    const sum = part.reduce((sum, i) => sum + excess[level][i], 0)
    weight = part.reduce((sum, i) => sum + spread[i], 0)
    gain += sum ** 2 / weight
    return own[level] - sum / weight
  })
  return { levels: seenLevels(...shownColour([light, blue, red])), weight, gain }
}
