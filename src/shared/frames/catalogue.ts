// The hoops and frames of the common machine makers. An id is stored in designs and in the user's own lists: it never
// changes its meaning.
import type { MultiPositionSpec } from '../document/multi-hoop-layout'
import type { CatalogueFrame, FrameNote } from './frame'

/**
 * The brand is left out because it is the key that an entry stands under in `MAKERS`; it is added
 * when the catalogue is flattened.
 */
type Entry = Omit<CatalogueFrame, 'brand'>

/**
 * The other builders all start from this one. Width and height are in millimetres, as the frame
 * lies. Without a note the spread adds nothing, so the entry has no `note` key at all instead of
 * one that is undefined.
 */
const rect = (id: string, name: string, width: number, height: number, note?: FrameNote): Entry => ({
  id,
  name,
  width,
  height,
  shape: 'rect',
  ...(note && { note }),
})

/**
 * The diameter stands for both sides. `shape` has to come after the spread, or the 'rect' from
 * there would win.
 */
const round = (id: string, name: string, diameter: number, note?: FrameNote): Entry => ({
  ...rect(id, name, diameter, diameter, note),
  shape: 'circle',
})

/**
 * Width and height are the two full axes of the oval, not those of a rectangle inside it.
 */
const oval = (id: string, name: string, width: number, height: number): Entry => ({
  ...rect(id, name, width, height),
  shape: 'oval',
})

/**
 * The shape stays 'rect', so whoever looks for flat rectangular frames must ask for `cap` as well;
 * `frameKind` asks for it before anything else.
 */
const cap = (...frame: Parameters<typeof rect>): Entry => ({ ...rect(...frame), cap: true })

/** No maker publishes the spacing: the outer positions are taken to lie flush with the ends of the frame. */
function multi(
  id: string,
  name: string,
  width: number,
  height: number,
  field: MultiPositionSpec['field'],
  count: number,
): Entry {
  // How far the field can travel inside the frame each way. For 'brother-sa445' that is 130 − 130
  // = 0 across and 300 − 180 = 120 down.
  const [across, down] = [width - field.width, height - field.height]
  // The positions lie in one row, along the side with more room to travel; equal room counts as
  // vertical.
  const axis = down >= across ? 'vertical' : 'horizontal'
  // There is one step fewer than there are positions: 120 mm of travel with 3 positions makes
  // steps of 60 mm. `count` must be at least 2, since 1 would divide by zero.
  const stepMm = Math.max(across, down) / (count - 1)
  // Width and height remain those of the whole frame, while `field` is what is sewn at one
  // position. `inferred` marks the step as calculated here.
  return { ...rect(id, name, width, height), positions: { field, count, axis, stepMm, inferred: true } }
}

/**
 * The order matters, of the makers and of their frames: several entries share a field, and a
 * search with `sameFrame` stops at the first. A plain 100 × 100 is therefore the one under Common,
 * ahead of 'brother-sa432' and 'singer-4x4'. Ids must be unique across all makers, which the types
 * don't check but the test does.
 */
const MAKERS = {
  Common: [
    rect('100x100', '4 × 4"', 100, 100),
    rect('150x150', '6 × 6"', 150, 150),
    rect('130x180', '5 × 7"', 130, 180),
    rect('200x200', '8 × 8"', 200, 200),
    rect('260x160', '10 × 6"', 260, 160),
    rect('300x200', '12 × 8"', 300, 200),
    rect('360x200', '14 × 8"', 360, 200),
    rect('240x360', 'Jumbo', 240, 360),
  ],
  'Brother / Baby Lock': [
    rect('brother-sa431', 'SA431 Small', 38, 50),
    rect('brother-sa432', 'SA432 Medium (4 × 4")', 100, 100),
    multi('brother-sa434', 'SA434 Multi-position (EF71)', 100, 172, { width: 100, height: 100 }, 3),
    multi('brother-sa445', 'SA445 Multi-position (5 × 12")', 130, 300, { width: 130, height: 180 }, 3),
    rect('brother-5x7', '5 × 7"', 130, 180),
    rect('brother-6x10', '6 × 10"', 160, 260),
    rect('brother-8x12', '8 × 12"', 200, 300),
    rect('brother-9.5x14', '9½ × 14"', 240, 360),
    rect('brother-pr-300x200', 'PR frame 12 × 8"', 300, 200, 'prSeries'),
    rect('brother-pr-360x200', 'PR frame 14 × 8"', 360, 200, 'prSeries'),
    round('brother-round-100', 'Round frame 100', 100, 'prSeries'),
    round('brother-round-130', 'Round frame 130', 130, 'prSeries'),
    round('brother-round-160', 'Round frame 160', 160, 'prSeries'),
    cap('brother-cap', 'Cap frame', 130, 60, 'prSeries'),
  ],
  'Janome / Elna': [
    rect('janome-c', 'Hoop C', 50, 50),
    rect('janome-sq14', 'SQ14', 140, 140),
    rect('janome-sq20', 'SQ20', 200, 200),
    rect('janome-sq23', 'SQ23', 230, 230),
    rect('janome-re20a', 'RE20a', 170, 200),
    rect('janome-re20b', 'RE20b', 140, 200),
    rect('janome-re28', 'RE28', 200, 280),
    rect('janome-re36', 'RE36', 200, 360),
    rect('janome-re46', 'RE46', 280, 460),
    multi('janome-ma', 'MA hoop (multi-position)', 200, 280, { width: 200, height: 200 }, 2),
  ],
  'Husqvarna Viking / Pfaff': [
    rect('viking-splendid', 'Designer Splendid Square', 120, 120),
    rect('viking-jewel', 'Designer Jewel', 240, 150),
    rect('viking-crown', 'Designer Crown', 260, 200),
    rect('viking-royal', 'Designer Royal', 360, 200),
    rect('viking-imperial', 'Designer Imperial', 360, 260),
    rect('viking-majestic', 'Designer Majestic', 360, 350, 'turnedHalfway'),
    rect('viking-mega', 'Mega Hoop', 360, 150),
    rect('pfaff-master', 'Pfaff Creative Master', 240, 150),
    rect('pfaff-elite', 'Pfaff Creative Elite', 260, 200),
    rect('pfaff-deluxe', 'Pfaff Creative Deluxe', 360, 200),
    rect('pfaff-grand-dream', 'Pfaff Creative Grand Dream', 360, 350, 'turnedHalfway'),
  ],
  Singer: [rect('singer-4x4', '4 × 4"', 100, 100), rect('singer-10x6', '10¼ × 6"', 260, 150)],
  Bernina: [
    rect('bernina-medium', 'Medium', 100, 130),
    oval('bernina-large-oval', 'Large Oval', 145, 255),
    rect('bernina-mega', 'Mega', 150, 400, 'movesItself'),
    rect('bernina-maxi', 'Maxi', 210, 400),
    rect('bernina-jumbo', 'Jumbo', 260, 400),
  ],
  Tajima: [
    round('tajima-round-70', 'Tubular 7 cm', 70),
    round('tajima-round-90', 'Tubular 9 cm', 90),
    round('tajima-round-120', 'Tubular 12 cm', 120),
    round('tajima-round-150', 'Tubular 15 cm', 150),
    round('tajima-round-180', 'Tubular 18 cm', 180),
    round('tajima-round-210', 'Tubular 21 cm', 210),
    rect('tajima-24x30', 'Tubular 24 × 30 cm', 240, 300),
    rect('tajima-30x30', 'Tubular 30 × 30 cm', 300, 300),
    cap('tajima-cap-270', 'Wide cap frame 270°', 360, 70, 'earToEar'),
  ],
  Melco: [
    round('melco-round-150', 'Round 15 cm', 150),
    rect('melco-30x10', '30 × 10 cm', 300, 100),
    rect('melco-30x15', '30 × 15 cm', 300, 150),
    rect('melco-xl', 'XL hoop', 410, 385),
  ],
  Ricoma: [
    round('ricoma-a', 'Hoop A 9 cm', 90),
    round('ricoma-b', 'Hoop B 12 cm', 120),
    round('ricoma-c', 'Hoop C 15 cm', 150),
    round('ricoma-d', 'Hoop D 19 cm', 190),
    rect('ricoma-e', 'Hoop E 29 cm', 290, 290),
    rect('ricoma-w', 'Hoop W 40 cm', 400, 400),
    cap('ricoma-cap-270', 'Cap frame 270°', 360, 70, 'earToEar'),
  ],
  Barudan: [
    round('barudan-round-90', 'Round 9 cm', 90),
    round('barudan-round-120', 'Round 12 cm', 120),
    round('barudan-round-150', 'Round 15 cm', 150),
    round('barudan-round-180', 'Round 18 cm', 180),
    rect('barudan-15x15', 'Square 15 cm', 150, 150),
    rect('barudan-24x24', 'Square 24 cm', 240, 240),
  ],
} satisfies Readonly<Record<string, readonly Entry[]>>

/**
 * In the order written above, which object keys keep as long as none of them looks like a whole
 * number.
 */
export const FRAME_BRANDS: readonly string[] = Object.keys(MAKERS)

/**
 * One flat list in which the frames of a maker stay together, in the order of `FRAME_BRANDS`. Each
 * frame is copied with its brand, so the entries in `MAKERS` stay as they are.
 */
export const FRAME_CATALOGUE: readonly CatalogueFrame[] = Object.entries(MAKERS).flatMap(([brand, frames]) =>
  frames.map((frame) => ({ ...frame, brand })),
)
