// How fast lettering is planned, and how well the letters of every face sew. Names of font files measure those instead of
// the faces that ship.
import { builtInFaces } from '../sidecar/lettering/faces/built-in-faces'
import { openFont } from '../sidecar/lettering/fonts/open-font'
import type { Face } from '../sidecar/lettering/letter'
import { faceQuality } from '../sidecar/lettering/measure/face-quality'
import { faceOf } from '../sidecar/lettering/plan/face-of'
import { textPlan } from '../sidecar/lettering/plan/text-plan'
import { measure, report, reportTimes } from './measure'

const RESOURCES = 'resources'
const FONTS = 'node_modules/@fontsource-variable'
const installed = [
  `${FONTS}/inter/files/inter-latin-wght-normal.woff2`,
  `${FONTS}/instrument-sans/files/instrument-sans-latin-wght-normal.woff2`,
]
const named = process.argv.slice(2)
const fonts = named.length > 0 ? named : [...Object.keys(builtInFaces(RESOURCES)), ...installed]

const line = (face: Face, text: string, heightMm: number) =>
  textPlan(face, { text, heightMm, widthPct: 100, letterSpacingMm: 0 })

const NAME = 'Alexander & Friends!'
const first = fonts.map((font) => {
  const started = performance.now()
  line(faceOf(font, 0, RESOURCES), NAME, 20)
  return performance.now() - started
})
reportTimes('the first line of 20 letters in a face', first)
const face = openFont(installed[0], 0)
line(face, NAME, 20)
// A changed height every time: nothing of the plan itself can be kept.
let runs = 0
const anew = (text: string) => () => line(face, text, 20 + ++runs / 10)
await measure('one letter, warm', anew('B'))
await measure('a line of 20 letters, warm', anew(NAME))

const figures = (values: readonly (readonly [name: string, value: number])[]) =>
  values.map(([name, value]) => `${name} ${value.toFixed(1)}`).join(', ')
for (const font of fonts) {
  for (const height of [12, 30]) {
    const { mean, fallbackPct, leastCovered } = faceQuality(faceOf(font, 0, RESOURCES), height)
    const name = font.split('/').at(-1)
    report(
      `${name} at ${height} mm`,
      figures([
        ['columns', mean.columns],
        ['covered', mean.coveredPct],
        [`least "${leastCovered.char}"`, leastCovered.coveredPct],
        ['outside', mean.outsidePct],
        ['twice', mean.twicePct],
        ['askew', mean.askewPct],
        ['open travels', mean.openTravels],
        ['off width', mean.offWidthPct],
        ['with areas', fallbackPct],
      ]),
    )
  }
}
