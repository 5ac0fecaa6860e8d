// What becomes of each colour of a picture: which one is the page, and which are shades of one thread.
import { hexToLab, type Lab, labDistance } from '../../threads/colour'
import { type PipelineParams, resolvePipelineParams } from './pipeline-params'
import type { ColorRole, SegmentedColor } from './traced-picture'

// The numbers were measured on 200 flags, which have no page, and on 500 icons, logos and photographed drawings, most of which have one.

/** A colour that has more of the picture's border than this may lie round the artwork. A page in uneven light has no more. */
const BACKGROUND_EDGE_SHARE = 0.42
/** So light is only the page: cream and pale grey are threads. */
const PAGE_LIGHTNESS = 97
/** Paper has hardly any colour, and is so light even in the shade. What is darker is a page only where it has the whole border. */
const PAPER = { lightness: 75, chroma: 20 }
const WHOLE_BORDER = 0.9
/** The sheet in the photo of a drawing fills more than a third of it, also where it lies between a child's sky and meadow. */
const SHEET_PCT = 35

/** Round a figure that reaches the edge of its picture, the page is left in so many corners. */
const PAGE_CORNERS = 2
const ALL_CORNERS = 4
/** A half or a stripe of a flag has half of the border at most, and a little of the rim beside it. A sky over a street has more. */
const HALF_BORDER = 0.55
/** Of the box round it a plain area fills more than this, whatever lies on it; stripes and saltires have other colours between them. */
const MOST_OF_BOX = 0.5
/** With less of an edge than this a colour only touches it. */
const LEAST_EDGE = 0.05
/** Nobody leaves a page round clear ground: what has the whole border, and at least so much of that within, is a frame. */
const LEAST_CLEAR_PCT = 10
const ALL_SIDES = 4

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
  const isDrawn = (color: SegmentedColor) => isOutline(color) || isBand(color) || isFrame(color, colors)
  if (edgeShare(owner) > BACKGROUND_EDGE_SHARE && isPaper(owner) && !isDrawn(owner)) {
    // a pale tile with round corners lies on its page
    const round = owner.corners === 0 && sorted.find(({ corners }) => corners === ALL_CORNERS)
    if (round && lightness(round) >= PAGE_LIGHTNESS) return round.hex
    return isFullBleed(colors, owner) ? null : owner.hex
  }

  const lightest = sorted.reduce((most, color) => (lightness(color) > lightness(most) ? color : most))
  if (lightness(lightest) < PAGE_LIGHTNESS || !isPaper(lightest) || isDrawn(lightest)) return null
  const isCutOut = colors.reduce((sum, color) => sum + edgeShare(color), 0) < 1 - BACKGROUND_EDGE_SHARE
  const isPage = edgeShare(lightest) > 0 ? !isStripe(lightest) && !isFullBleed(colors, lightest) : isCutOut
  return isPage ? lightest.hex : null
}

/** Whether two colours run out of the picture, and together on all its sides: then what lies between them was drawn, too. */
function isFullBleed(colors: readonly SegmentedColor[], page: SegmentedColor): boolean {
  const distance = (one: SegmentedColor, other: SegmentedColor) =>
    labDistance(hexToLab(one.hex), hexToLab(other.hex))
  const others = colors.filter(
    (color) =>
      (color.sides ?? []).length > 1 &&
      (color.edge_share ?? 0) > LEAST_EDGE &&
      distance(color, page) > SHADES.distance,
  )
  if (!others.some((color) => distance(color, others[0]) > SHADES.distance)) return false
  const reached = new Set(others.flatMap(({ sides = [] }) => sides)).size
  const { edge_share = 0, sides = [] } = page
  // a white stripe may lie along the fourth side
  const isLastStripe = edge_share < HALF_BORDER && sides.length >= ALL_SIDES - 1
  return reached === ALL_SIDES || (isLastStripe && reached === ALL_SIDES - 1)
}

/** The white within a flag reaches its border here and there; a page has corners of it. */
const isStripe = ({ corners = PAGE_CORNERS, edge_share = 0 }: SegmentedColor): boolean =>
  corners < PAGE_CORNERS && edge_share < BACKGROUND_EDGE_SHARE

/** Along a side of the picture. */
const isBand = ({ corners, box_share = 0, edge_share = 0 }: SegmentedColor): boolean =>
  corners === PAGE_CORNERS && box_share > MOST_OF_BOX && edge_share < HALF_BORDER

const isFrame = ({ edge_share = 0 }: SegmentedColor, colors: readonly SegmentedColor[]): boolean =>
  edge_share >= WHOLE_BORDER &&
  colors.reduce((sum, { percentage }) => sum + percentage, 0) <= 100 - LEAST_CLEAR_PCT

const isOutline = ({ outline_share = 0 }: SegmentedColor): boolean => outline_share > LEAST_EDGE

const isSheet = (color: SegmentedColor): boolean => {
  const { grainy, percentage, box_share = 0 } = color
  return grainy === true && percentage > SHEET_PCT && box_share > MOST_OF_BOX && isPaper(color)
}

function isPaper({ hex, edge_share = 0 }: SegmentedColor): boolean {
  const { L, a, b } = hexToLab(hex)
  return Math.hypot(a, b) <= PAPER.chroma && (L >= PAPER.lightness || edge_share >= WHOLE_BORDER)
}

/**
 * Shades of one thread, as on a softly shaded face, are no farther apart, and hair is darker than its face by more. Greys are colours of
 * their own: there is no hue to go by.
 */
const SHADES = { distance: 11, chroma: 14, lightness: 15 }
/** Light and shade change the lightness of a thread more than its hue. */
const LIGHTNESS_WEIGHT = 0.5

const areShades = (p: Lab, q: Lab): boolean =>
  Math.abs(p.L - q.L) < SHADES.lightness &&
  Math.min(Math.hypot(p.a, p.b), Math.hypot(q.a, q.b)) >= SHADES.chroma &&
  labDistance({ ...p, L: p.L * LIGHTNESS_WEIGHT }, { ...q, L: q.L * LIGHTNESS_WEIGHT }) < SHADES.distance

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
        areShades(other, lab) && (!fades_into || hexes.some((shade) => fades_into.includes(shade))),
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
