// `npm run check monograms [-- TEMPLATE … --size 4x4 --size 40 … --initials WQJ …]`: how large each monogram is sewn, and what the
// design checks say of it.
import { parseArgs } from 'node:util'
import { sewnSize } from '../src/main/monogram/sized-monogram'
import { emptyDocument } from '../src/shared/document/design-document'
import { cleanMonogramSettings } from '../src/shared/monogram/settings'
import { monogramSizeBox } from '../src/shared/monogram/sizes'
import { MONOGRAM_TEMPLATES, monogramTemplate } from '../src/shared/monogram/templates'
import { findingMessage } from '../src/shared/preflight/finding-texts'
import { checkedDesign, sewnHere } from './checked-designs/check'
import { ownMonogram } from './monogram/own-monogram'

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    size: { type: 'string', multiple: true, default: ['40', '60', '4x4', '5x7', '6x10'] },
    initials: { type: 'string', multiple: true, default: [''] },
  },
})
/** Of a hoop, beyond the room that the monogram is built to fill. */
const ROUND_IT_MM = 11
const templates = positionals.length ? positionals.map(monogramTemplate) : MONOGRAM_TEMPLATES
const wishes = options.size.flatMap((size) =>
  templates.flatMap(({ id, sample }) =>
    options.initials.map((initials) =>
      cleanMonogramSettings({
        templateId: id,
        initials: initials || sample.initials,
        ...(Number(size) ? { size: 'custom', widthMm: Number(size) } : { size }),
      }),
    ),
  ),
)
let count = 0
for (const settings of wishes) {
  const { templateId, initials, size, widthMm } = settings
  const box = monogramSizeBox(size, widthMm)
  const hoopSize = { width: box.w + ROUND_IT_MM, height: box.h + ROUND_IT_MM }
  const centre = { x: hoopSize.width * 5, y: hoopSize.height * 5 }
  const built = await ownMonogram(settings, { groupId: 'mono', centre })
  const design = {
    ...emptyDocument(),
    hoopSize,
    shapes: [...built.shapes],
    textObjects: built.textObjects,
  }
  const sewn = sewnSize(sewnHere(design).objects.map(({ stitches }) => stitches))
  const { findings } = checkedDesign(design)
  count += findings.length
  console.log(`${size} ${box.w}  ${templateId} ${initials}: ${sewn?.widthMm} x ${sewn?.heightMm} mm`)
  for (const text of [...findings.map(findingMessage), ...built.notes]) console.log(`    ${text}`)
}
console.log(`${wishes.length} monograms, ${count} findings`)
process.exit(0)
