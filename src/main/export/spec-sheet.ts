// The sheet that goes with machine files, for whoever sews them. It is English and in both units, whoever reads it.
import { COMMERCIAL_DENSITY } from '../../shared/document/settings/densities'
import type { Shape } from '../../shared/document/shape'
import { boxHeight, boxWidth } from '../../shared/geometry/box'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { writtenNumber } from '../../shared/localisation'
import type { DesignFigures } from '../../shared/machine-files/figures'
import { puffInstructions } from '../../shared/puff/instructions'
import { type MachinePace, printedDuration, sewTimeSeconds } from '../../shared/sewing/sewing-time'
import { threadChartLabel } from '../../shared/threads/charts'

/** What densities and under-sewing are set for. */
const BASELINE = {
  application: 'Flat embroidery (shirts, totes, patches; not caps)',
  fabric: 'Medium-weight woven cotton or twill',
  stabiliser: 'Medium cut-away, or two layers of tear-away',
  thread: '40 wt polyester or rayon',
  needle: '75/11 sharp',
}
const PUFF_APPLICATION = 'Flat embroidery with 3D puff (see above; not caps)'

/** By how many percent a finished file may be resized at the machine. */
const SAFE_RESCALE = 10

const HOOPS = [
  { width: 100, height: 100, text: '100 × 100 mm (4" × 4")' },
  { width: 130, height: 180, text: '130 × 180 mm (5" × 7")' },
  { width: 160, height: 260, text: '160 × 260 mm (6" × 10")' },
  { width: 200, height: 300, text: '200 × 300 mm (8" × 12")' },
]
const HOOP_MARGIN = 10

/** The smallest usual hoop with room to spare. */
export function recommendedHoop(widthMm: number, heightMm: number): string {
  const width = widthMm + HOOP_MARGIN
  const height = heightMm + HOOP_MARGIN
  for (const hoop of HOOPS) {
    if (width <= hoop.width && height <= hoop.height) return hoop.text
    if (height <= hoop.width && width <= hoop.height) return `${hoop.text} (rotated)`
  }
  return `larger than 200 × 300 mm; needs a ${Math.ceil(widthMm)} × ${Math.ceil(heightMm)} mm field`
}

interface ColourStop {
  hex: string
  thread: Shape['thread']
  objectCount: number
}

/** The colours in sewing order; one that comes back is a stop of its own. */
function colorSequence(shapes: readonly Shape[]): ColourStop[] {
  const stops: ColourStop[] = []
  for (const { closed, color, thread } of shapes) {
    if (!closed) continue
    const last = stops.at(-1)
    if (last?.hex === color) last.objectCount++
    else stops.push({ hex: color, thread, objectCount: 1 })
  }
  return stops
}

const inches = (mm: number) => `${(mm / 25.4).toFixed(2)}"`

export function buildSpecSheet(
  shapes: readonly Shape[],
  { stitches, trims, colourChanges, extents }: DesignFigures,
  designName: string,
  pace: MachinePace,
): string {
  const widthMm = extents ? boxWidth(extents) / UNITS_PER_MM : 0
  const heightMm = extents ? boxHeight(extents) / UNITS_PER_MM : 0
  const stops = colorSequence(shapes)
  const colours = new Set(stops.map(({ hex }) => hex)).size
  const puff = puffInstructions(shapes)
  const duration = printedDuration(sewTimeSeconds(stitches, colourChanges, trims, pace))
  const paceText = `${pace.spm} spm${pace.variance ? ' with real-world pace' : ''}`
  const size = `${widthMm.toFixed(1)} × ${heightMm.toFixed(1)} mm  (${inches(widthMm)} × ${inches(heightMm)})`
  const { FILL } = COMMERCIAL_DENSITY

  return [
    `# ${designName}`,
    '',
    '## Design',
    '',
    `- **Finished size:** ${size}`,
    `- **Stitch count:** ${writtenNumber(stitches)}`,
    `- **Estimated sewing time:** ${duration} *(estimate at ${paceText}. Your machine will differ)*`,
    `- **Colours:** ${colours}  |  **Colour changes:** ${colourChanges}  |  **Trims:** ${trims}`,
    `- **Recommended hoop:** ${recommendedHoop(widthMm, heightMm)}`,
    '',
    '## Colour sequence (in sew order)',
    '',
    ...colourTable(stops),
    ...(stops.length > colours
      ? [
          `> Note: this design has ${stops.length} colour stops but only ${colours} distinct colours; it returns to a colour it has already used, so you will re-thread that cone.`,
          '',
        ]
      : []),
    ...(puff
      ? ['## 3D puff', '', puff.intro, '', ...puff.steps.map((step, i) => `${i + 1}. ${step}`), '']
      : []),
    ...(puff?.warning ? [`> Warning: ${puff.warning}`, ''] : []),
    '## What this design was digitized FOR',
    '',
    'Stitch density and underlay are calibrated against this baseline. The further your',
    'setup is from it, the more you should expect to compensate:',
    '',
    `- **Application:** ${puff ? PUFF_APPLICATION : BASELINE.application}`,
    `- **Fabric:** ${BASELINE.fabric}`,
    `- **Stabiliser:** ${BASELINE.stabiliser}`,
    `- **Thread:** ${BASELINE.thread}`,
    `- **Needle:** ${BASELINE.needle}`,
    '',
    `Fill density is ${FILL} lines/mm (a ${(1 / FILL).toFixed(2)} mm row pitch).`,
    'On a lighter or stretchier fabric than the above, add a firmer stabiliser rather than',
    'changing the design. On a heavier one, it will simply sit a little lighter.',
    '',
    '## Before you resize this',
    '',
    `**Do not rescale beyond about ±${SAFE_RESCALE}% in your machine software.**`,
    '',
    'Machine software resizes a finished design by scaling the stitch COORDINATES without',
    'regenerating them. Scaling up spreads the rows apart until the fill no longer covers',
    'the fabric; scaling down packs them together until it puckers and perforates. Either',
    'way the density this design was built around is destroyed.',
    '',
    'If you need a different size, use a version generated at that size; the stitches are',
    're-computed and the density is preserved.',
    '',
  ].join('\n')
}

function colourTable(stops: readonly ColourStop[]): string[] {
  if (!stops.length) return ['*No stitchable objects in this design.*']
  const rows = stops.map(
    ({ hex, thread, objectCount }, i) => `| ${i + 1} | \`${hex}\` | ${threadText(thread)} | ${objectCount} |`,
  )
  return ['| # | Colour | Thread | Objects |', '|---|--------|--------|---------|', ...rows, '']
}

function threadText(thread: Shape['thread']): string {
  if (!thread?.code) return '*unmatched; pick your nearest*'
  const { name, chart, code } = thread
  return `${name} (${chart ? `${threadChartLabel(chart)} ` : ''}${code})`
}
