import { defaultSewAttributes } from '../../../shared/document/sew-attributes'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { nextRegionAttributes } from '../../../shared/sewing/next-object'
import { t } from '../../localisation'
import { getTool } from '../armed-tool'
import type { ToolClick } from '../draft'
import { newObject } from '../new-object'
import { nextObject } from '../next-object'
import { isRepeat, REPEAT_CLICK_PX } from '../repeat-click'
import type { ToolState } from '../tool-state'
import { isCurvedTool, TOOLS } from '../tool-table'
import { punchBlock } from './punch-block'

/** The clicks go from one side of the block to the other and back: each pair is where stitches cross. */
export const placingPairs = (clicks: readonly ToolClick[], note: string | null = null): ToolState => ({
  draft: { kind: 'punch', clicks },
  note,
  click(click) {
    if (isRepeat(click, clicks.at(-1)?.p)) return placingPairs(clicks, tooClose(clicks.length, click.pixel))
    return placingPairs([...clicks, { p: click.point, curved: isCurvedTool(getTool()!) }])
  },
  finish() {
    const block = punchBlock(clicks)
    if (!block) return
    makeBlock(block)
    return placingPairs([])
  },
  takeBack: () => (clicks.length ? placingPairs(clicks.slice(0, -1)) : undefined),
  cancel: () => (clicks.length ? placingPairs([]) : 'select'),
  handOver: (tool) => (TOOLS[tool].family === 'punch' ? placingPairs(clicks) : null),
})

function tooClose(clicks: number, pixel: number): string {
  const least = (REPEAT_CLICK_PX * pixel) / UNITS_PER_MM
  const min = least.toFixed(least < 1 ? 2 : 1)
  return t(clicks >= 5 ? 'dockHints.punchTooCloseMulti' : 'dockHints.punchTooCloseFirst', { min })
}

function makeBlock(block: NonNullable<ReturnType<typeof punchBlock>>): void {
  const { id, color, create } = newObject()
  const { stitch } = nextObject.get()
  // The sides of a block are its edges: only a block that is run round gets a border.
  const { sewAttributes, borderAttributes } = nextRegionAttributes({ stitch, border: false }, block.type)
  const satin = stitch === 'satin' && defaultSewAttributes('satinColumn')
  create({
    type: 'CreateShapeWithPoints',
    payload: {
      ...block,
      id,
      color,
      closed: true,
      punchBlock: true,
      sewAttributes: satin || sewAttributes,
      borderAttributes,
    },
  })
}
