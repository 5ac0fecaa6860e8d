/*
 * Builds a monogram for an open design and answers with its shapes, stitches, size and notes, or
 * with a sentence that tells why there is none. Cleaned settings go through sizedMonogram and then
 * withLeafEnds, and what comes out is sewn once more, so that stitches and size belong to the
 * final shapes. The design is only read: a monogram to be replaced is merely named in the answer,
 * not taken away here.
 */
import type { MonogramAnswer, monogramOperations, ReplacedMonogram } from '../../bridge/monogram'
import type { Handlers } from '../../bridge/operation'
import type { DesignDocument } from '../../shared/document/design-document'
import { defaultConnectorSettings } from '../../shared/document/settings/connector-settings'
import type { Shape } from '../../shared/document/shape'
import { boxCentre, pointsBox } from '../../shared/geometry/box'
import type { Point } from '../../shared/geometry/point'
import { inOrder } from '../../shared/in-order'
import { cleanMonogramSettings } from '../../shared/monogram/settings'
import { frameCentre } from '../../shared/multi-hoop/design-frame'
import { sidecarErrorText, stitchRequestsInFlight } from '../engine'
import { mainT } from '../localisation'
import { log } from '../log'
import { stitchStore } from '../stitches/stitch-store'
import { busOf } from '../tabs/open-designs'
import type { MonogramPlace } from './build-monogram'
import { monogramGrowth } from './growth'
import { withLeafEnds } from './leaf-ends'
import { engineLetters } from './letter-source'
import { sewnSize, sizedMonogram } from './sized-monogram'

export const monogramHandlers: Handlers<typeof monogramOperations> = {
  buildMonogram: (settings, tabId, replaces) => answer(settings, busOf(tabId).getState(), replaces),
}

async function answer(
  wanted: unknown,
  design: DesignDocument,
  replaces?: ReplacedMonogram,
): Promise<MonogramAnswer> {
  const settings = cleanMonogramSettings(wanted)
  const start = performance.now()
  try {
    const replaced = replaces ? design.shapes.filter(({ groupId }) => groupId === replaces.groupId) : []
    // A replacement gets a new group id, too, and is centred where the old shapes lie.
    const place = { groupId: newGroupId(), centre: placeOf(design, replaced) }
    // The old group id goes in here, since growthOf finds the record of the old monogram by it.
    const growth = replaces?.keepsSize
      ? await growthOf(design, replaced, { ...place, groupId: replaces.groupId })
      : 1
    const built = await sizedMonogram(settings, place, engineLetters, sewn, growth)
    const { textObjects, record, notes } = built
    // The notes gathered on the way tell why nothing came out; the general sentence is for when
    // there are none.
    if (!built.shapes.length)
      return { ok: false, error: notes.join(' ') || mainT('monogram.notes.nothingToSew') }
    const shapes = await withLeafEnds(built.shapes, design.connectorSettings ?? defaultConnectorSettings())
    const stitches = await sewn(shapes)
    // Where the stitches give no size, the one from sizedMonogram is reported.
    const { widthMm, heightMm } = sewnSize(stitches) ?? built
    const ms = Math.round(performance.now() - start)
    log.info(
      `[monogram] ${settings.templateId} "${settings.initials}" ${widthMm} x ${heightMm} mm, ${shapes.length} objects, ${ms} ms`,
    )
    return {
      ok: true,
      payload: { shapes, textObjects, record, ...(replaces && { replaces: replaces.groupId }) },
      stitches,
      widthMm,
      heightMm,
      notes: growth === 1 ? notes : [mainT('monogram.notes.keepsSize'), ...notes],
    }
  } catch (error) {
    return { ok: false, error: sidecarErrorText(error) }
  }
}

/**
 * A shape that can't be sewn gives null in its place, so one error doesn't end the whole build.
 */
const sewn = (shapes: readonly Shape[]) =>
  inOrder(shapes, stitchRequestsInFlight(), async (shape) => {
    const sewn = await stitchStore.sew(shape)
    return 'error' in sewn ? null : sewn
  })

const newGroupId = () => `mono-${Date.now()}-${Math.random().toString(36).slice(2, 7)}`

/** A monogram that was scaled in the design is told by what its settings make. */
async function growthOf(
  { monograms = [] }: DesignDocument,
  standing: readonly Shape[],
  place: MonogramPlace,
): Promise<number> {
  const record = monograms.find(({ groupId }) => groupId === place.groupId)
  if (!record) return 1
  // Built without a growth, so at the size of its settings. If the largest part covers four times
  // that area in the design, the growth is 2.
  const made = await sizedMonogram(cleanMonogramSettings(record.settings), place, engineLetters, sewn)
  return monogramGrowth(made.shapes, standing)
}

/** Where the monogram lies that is replaced, else the middle of the hoop. */
function placeOf(design: DesignDocument, replaced: readonly Shape[]): Point {
  const box = pointsBox(replaced.flatMap(({ points }) => points))
  return box ? boxCentre(box) : frameCentre(design)
}
