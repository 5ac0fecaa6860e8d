// What becomes of each colour of a picture: which one is the page, and which are shades of one thread.
import { hexToLab, type Lab, labDistance } from '../../threads/colour'
import { type PipelineParams, resolvePipelineParams } from './pipeline-params'
import type { ColorRole, SegmentedColor } from './traced-picture'

/** A colour that has more of the picture's border than this may lie round the artwork. */
const BACKGROUND_EDGE_SHARE = 0.42
/** So light is only the page: cream and pale grey are threads. */
const PAGE_LIGHTNESS = 97

/** Paper is pale. What is darker is one only where it is grey and has the whole border: a flag has its black stripe there, too. */
const PAPER = { lightness: 75, chroma: 25 }
const GREY_CHROMA = 10
const WHOLE_BORDER = 0.9
/** In the photo of a drawing it lies between a child's sky and meadow, and reaches the border there. */
const SHEET = { leastPct: 35, edgeShare: 0.1 }

/** Round what was cut out closely, the page is left in corners, and fills no box there like the white stripe of a flag. */
const PAGE_CORNERS = 2
const ALL_CORNERS = 4
const LARGEST_STRIPE_PCT = 40
/** Stripes and saltires have the other colours between them, a sheet of paper lies in one piece. */
const STRIPES = { largestPct: 45, boxShare: 0.6 }
const BAND = { boxShare: 0.76, edgeShare: 0.6 }
/** Beside one half of a flag the other has this share of the border or more, on so many sides. */
const OTHER_HALF = { edgeShare: 0.48, sides: 3 }
/** A picture that was cut out has less than this of its own border. */
const CUT_OUT = 0.5
/** What has more of the outline of a picture that was cut out belongs to its shape. */
const DRAWN_OUTLINE = 0.05

/** Nobody leaves a page round clear ground: what has the whole border, and at least so much of that within, is a frame. */
const LEAST_CLEAR_PCT = 10

/** What runs out of the picture does so on two sides or more; lights and shades of one area do it together. */
const SIDES_OF_ONE = 2
const ALL_SIDES = 4
const LEAST_EDGE = 0.05
const TWO_AREAS = 25
/** A white stripe along the fourth side has less than this of the border, and runs out on as many sides. Between waves it runs out on all. */
const LAST_STRIPE = { edgeShare: 0.52, sides: 3 }
const WAVES_EDGE_SHARE = 0.6

const largestFirst = (colors: readonly SegmentedColor[]) =>
  colors.toSorted((a, b) => b.percentage - a.percentage)

/**
 * The colour that lies round the artwork, by its share of the border. Of a picture that was cut out it is the white in it, if
 * there is some. A flag or a badge fills its picture, and its ground is part of it.
 */
export function backgroundColour(colors: readonly SegmentedColor[]): string | null {
  if (colors.length < 2) return null
  const sorted = largestFirst(colors)
  if (colors.every(({ edge_share }) => edge_share === undefined)) return sorted[0].hex
  const edgeShare = ({ edge_share = 0 }: SegmentedColor) => edge_share
  const owner = sorted.reduce((most, color) => (edgeShare(color) > edgeShare(most) ? color : most))
  const lightness = ({ hex }: SegmentedColor) => hexToLab(hex).L
  const sheet = sorted.find(isSheet)
  if (sheet) return sheet.hex
  const isDrawn = (color: SegmentedColor) =>
    isOutline(color) || isBand(color) || isHalf(color, colors) || isFrame(color, colors)
  if (edgeShare(owner) > BACKGROUND_EDGE_SHARE && isPaper(owner) && !isDrawn(owner)) {
    // a pale tile with round corners lies on its page
    const round = owner.corners === 0 && sorted.find(({ corners }) => corners === ALL_CORNERS)
    if (round && lightness(round) >= PAGE_LIGHTNESS) return round.hex
    return isFullBleed(colors, owner) ? null : owner.hex
  }

  const lightest = sorted.reduce((most, color) => (lightness(color) > lightness(most) ? color : most))
  if (lightness(lightest) < PAGE_LIGHTNESS || !isPaper(lightest) || isDrawn(lightest)) return null
  const isCutOut = colors.reduce((sum, color) => sum + edgeShare(color), 0) < CUT_OUT
  const isPage = edgeShare(lightest) > 0 ? !isStripe(lightest) && !isFullBleed(colors, lightest) : isCutOut
  return isPage ? lightest.hex : null
}

/** Whether two colours run out of the picture, and together on all its sides: then what lies between them was drawn, too. */
function isFullBleed(colors: readonly SegmentedColor[], page: SegmentedColor): boolean {
  // a child's sky and meadow leave their paper between them
  if (page.corners === 0) return false
  const ground = hexToLab(page.hex)
  const others = colors.filter(
    ({ hex, sides = [], edge_share = 0 }) =>
      sides.length >= SIDES_OF_ONE &&
      edge_share > LEAST_EDGE &&
      hex !== page.hex &&
      labDistance(hexToLab(hex), ground) > TWO_AREAS,
  )
  const [first] = others
  if (!others.some(({ hex }) => labDistance(hexToLab(hex), hexToLab(first.hex)) > TWO_AREAS)) return false
  const reached = new Set(others.flatMap(({ sides = [] }) => sides)).size
  const { edge_share = 0, sides = [] } = page
  const most = sides.length === ALL_SIDES ? WAVES_EDGE_SHARE : LAST_STRIPE.edgeShare
  const isLastStripe = edge_share < most && sides.length >= LAST_STRIPE.sides
  return reached === ALL_SIDES || (isLastStripe && reached === LAST_STRIPE.sides)
}

function isStripe({ corners = PAGE_CORNERS, percentage, box_share = 0, edge_share = 0 }: SegmentedColor) {
  const largestPct = box_share < STRIPES.boxShare ? STRIPES.largestPct : LARGEST_STRIPE_PCT
  const isInside = corners < PAGE_CORNERS && edge_share < BACKGROUND_EDGE_SHARE
  return isInside && (percentage < largestPct || box_share > BAND.boxShare)
}

/** Along a side of the picture. */
const isBand = ({ corners, box_share = 0, edge_share = 0 }: SegmentedColor): boolean =>
  corners === PAGE_CORNERS && box_share > BAND.boxShare && edge_share < BAND.edgeShare

/** A half of a flag is no band where an emblem lies on it. */
const isHalf = (color: SegmentedColor, colors: readonly SegmentedColor[]): boolean =>
  color.corners === PAGE_CORNERS &&
  colors.some(
    ({ hex, corners, sides = [], edge_share = 0 }) =>
      hex !== color.hex &&
      corners === PAGE_CORNERS &&
      sides.length === OTHER_HALF.sides &&
      edge_share > OTHER_HALF.edgeShare,
  )

const isFrame = ({ edge_share = 0 }: SegmentedColor, colors: readonly SegmentedColor[]): boolean =>
  edge_share >= WHOLE_BORDER &&
  colors.reduce((sum, { percentage }) => sum + percentage, 0) <= 100 - LEAST_CLEAR_PCT

const isOutline = ({ outline_share = 0 }: SegmentedColor): boolean => outline_share > DRAWN_OUTLINE

const isSheet = (color: SegmentedColor): boolean => {
  const { grainy, percentage, edge_share = 0, box_share = 0 } = color
  const isLarge = percentage > SHEET.leastPct && edge_share > SHEET.edgeShare && box_share > STRIPES.boxShare
  return grainy === true && isLarge && isPaper(color)
}

function isPaper({ hex, edge_share = 0 }: SegmentedColor): boolean {
  const { L, a, b } = hexToLab(hex)
  const chroma = Math.hypot(a, b)
  return L >= PAPER.lightness ? chroma <= PAPER.chroma : chroma <= GREY_CHROMA && edge_share >= WHOLE_BORDER
}

/** Light and shade change the lightness of a thread more than its hue. */
const LIGHTNESS_WEIGHT = 0.5
/** Between greys there is no hue to go by: each is a colour of its own. */
const SHEEN = { distance: 8, chroma: 20, lightness: 100 }

/** Where one is seen to fade into the other, as on a softly shaded face. */
const SHADED = { distance: 11, chroma: 14, lightness: 15 }

const isSheen = (p: Lab, q: Lab, { distance, chroma, lightness }: typeof SHADED): boolean =>
  Math.abs(p.L - q.L) < lightness &&
  Math.min(Math.hypot(p.a, p.b), Math.hypot(q.a, q.b)) >= chroma &&
  labDistance({ ...p, L: p.L * LIGHTNESS_WEIGHT }, { ...q, L: q.L * LIGHTNESS_WEIGHT }) < distance

/**
 * Of each colour the one whose thread it is sewn with: the largest of its shades, or itself. A shade blends into its thread,
 * where that is known: two flat areas with a sharp border between them were drawn so.
 */
export function sheenGroups(colors: readonly SegmentedColor[]): ReadonlyMap<string, string> {
  const threads: { lab: Lab; hexes: string[] }[] = []
  const groups = new Map<string, string>()
  for (const { hex, fades_into } of largestFirst(colors)) {
    const lab = hexToLab(hex)
    const thread = threads.find(
      ({ lab: other, hexes }) =>
        (isSheen(other, lab, SHEEN) || (fades_into && isSheen(other, lab, SHADED))) &&
        (!fades_into || hexes.some((shade) => fades_into.includes(shade))),
    )
    if (thread) thread.hexes.push(hex)
    else threads.push({ lab, hexes: [hex] })
    groups.set(hex, thread?.hexes[0] ?? hex)
  }
  return groups
}

/** The roles of all colours when nobody is there to choose them, the largest colour first. */
export function assignColorRoles(
  colors: readonly SegmentedColor[],
  params?: Partial<PipelineParams>,
): ColorRole[] {
  const { backgroundIsIgnored, outlinePctThreshold } = resolvePipelineParams(params)
  const groups = sheenGroups(colors)
  const shares = new Map<string, number>()
  for (const { hex, percentage } of colors) {
    const group = groups.get(hex)!
    shares.set(group, (shares.get(group) ?? 0) + percentage)
  }
  const page = backgroundColour(colors)
  const pageGroup = page !== null && shares.size > 1 ? groups.get(page) : undefined
  return largestFirst(colors).map(({ hex }): ColorRole => {
    const group = groups.get(hex)!
    const isPage = group === pageGroup && backgroundIsIgnored
    const isSmall = shares.get(group)! < outlinePctThreshold
    return {
      hex,
      role: isPage ? 'ignore' : isSmall ? 'outline' : 'fill',
      merge_into: group === hex ? undefined : group,
    }
  })
}
