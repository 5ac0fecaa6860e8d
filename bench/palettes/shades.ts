// `npm run check:shades -- COUNT FOLDER …`: drawings from collections, and the colours that touch in them but get the same thread,
// so that one of them is gone.
import { drawingRegions } from '../../sidecar/pictures/drawings/parse-svg-regions'
import { defaultThreadChartSettings } from '../../src/shared/document/settings/thread-chart-settings'
import { boxHeight, boxWidth } from '../../src/shared/geometry/box'
import { hexToLab, seenDistance } from '../../src/shared/threads/colour'
import { artworkThreads } from '../../src/shared/tracing/artwork-threads'
import { colourContacts } from '../../src/shared/tracing/colour-contacts'
import { drawingBox, drawnArtwork } from '../../src/shared/tracing/drawn-regions'
import { collected } from '../artwork/collections'

/** Of the design, in document units. */
const LONGER_SIDE = 1000
/** Colours that are more alike are one to the eye. */
const TWO_COLOURS = 4

const [count, ...folders] = process.argv.slice(2)
const settings = { ...defaultThreadChartSettings(), chartId: 'quendleUniversal', autoMatch: true }
let pairs = 0
let lost = 0
for (const { name, type, bytes } of collected(folders, 'tuned', Number(count))) {
  if (type !== 'svg') continue
  const { regions } = drawingRegions(bytes().toString())
  const box = drawingBox(regions)
  if (!box) continue
  const { shapes } = drawnArtwork(regions, box, LONGER_SIDE / Math.max(boxWidth(box), boxHeight(box)))
  const threads = artworkThreads(shapes, settings)
  const contacts = colourContacts(shapes)
  for (const [one, others] of contacts) {
    for (const other of others) {
      if (one > other || seenDistance(hexToLab(one), hexToLab(other)) < TWO_COLOURS) continue
      pairs++
      if (threads.get(one) !== threads.get(other)) continue
      lost++
      console.log(`${name}: ${one} and ${other} in ${threads.get(one)}, of ${contacts.size} colours`)
    }
  }
}
console.log(`${lost} of ${pairs} pairs share a thread`)
