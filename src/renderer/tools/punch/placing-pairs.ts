import { defaultSewAttributes } from '../../../shared/document/settings/sew-attributes'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { nextRegionAttributes } from '../../../shared/sewing/next-object'
import { t, withDecimals } from '../../localisation'
import { clicksMoved, type ToolClick } from '../../tool-kit/clicked-path'
import { getDraft } from '../../tool-kit/current-state'
import { draftOf } from '../../tool-kit/draft'
import { newObject } from '../../tool-kit/new-object'
import { nextObject } from '../../tool-kit/next-object'
import { isRepeat, REPEAT_CLICK_PX } from '../../tool-kit/repeat-click'
import { afterDropping } from '../../tool-kit/take-back'
import type { ToolState } from '../../tool-kit/tool-state'
import { punchBlock, punchPairs } from './punch-block'

/** Side A and side B in turn. */
export interface PunchDraft {
  readonly kind: 'punch'
  readonly clicks: readonly ToolClick[]
}

/** The pairs of clicks that are complete; null while no block is punched. */
export function getPlacedPairs(): number | null {
  const draft = draftOf<PunchDraft>(getDraft(), 'punch')
  return draft && punchPairs(draft.clicks)
}

/** The clicks go from one side of the block to the other and back: each pair is where stitches cross. */
export function placingPairs(
  clicks: readonly ToolClick[],
  curved: boolean,
  note: string | null = null,
): ToolState {
  const draft: PunchDraft = { kind: 'punch', clicks }
  const finish = () => {
    const block = punchBlock(clicks)
    if (!block) return
    makeBlock(block)
    return placingPairs([], curved)
  }
  return {
    draft,
    note,
    canFinish: clicks.length ? punchPairs(clicks) >= 2 : undefined,
    click(click) {
      if (!isRepeat(click, clicks.at(-1)?.p))
        return placingPairs([...clicks, { p: click.point, curved }], curved)
      // Pairs may lie close together: there only a double click means that the block is done.
      const finished = click.isDouble ? finish() : undefined
      return finished ?? placingPairs(clicks, curved, tooClose(clicks.length, click.pixel))
    },
    finish,
    takeBack: () => (clicks.length ? placingPairs(clicks.slice(0, -1), curved) : undefined),
    cancel: () =>
      clicks.length ? afterDropping(placingPairs(clicks, curved), placingPairs([], curved)) : 'select',
    goOnAsTwin: (isCurved) => placingPairs(clicks, isCurved),
    designMoved: (by) => placingPairs(clicksMoved(clicks, by), curved, note),
  }
}

function tooClose(clicks: number, pixel: number): string {
  const least = (REPEAT_CLICK_PX * pixel) / UNITS_PER_MM
  const min = withDecimals(least, least < 1 ? 2 : 1)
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
