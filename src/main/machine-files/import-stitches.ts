// A machine file as objects of a design: its stitches as they are, or shapes that are sewn anew.
import type { RebuildReport } from '../../bridge/machine-files'
import type { Command } from '../../shared/document/commands'
import { nameText } from '../../shared/document/names'
import type { RebuiltObject } from '../../shared/machine-files/read-file'
import { callSidecar } from '../engine'
import { mainT } from '../localisation'
import { log } from '../log'
import type { DesignTab } from '../tabs/design-tab'
import { designTabs } from '../tabs/open-designs'
import { centringMove, movedBy } from './centre-on-hoop'

export const openTab = (id: string): DesignTab => {
  const tab = designTabs.get(id)
  if (!tab) throw new Error(mainT('errors.designClosed'))
  return tab
}

/** The design may have been closed while the engine worked. */
function dispatch(tab: DesignTab, command: Command) {
  const result = openTab(tab.id).bus.dispatch(command)
  if (!result.ok) throw new Error(result.error)
}

export async function addStitchesAsTheyAre(filePath: string, tabId: string): Promise<void> {
  const tab = openTab(tabId)
  const { objects, stitchCount: total } = await callSidecar('readStitchFileForEdit', {
    file_path: filePath,
  })
  const stamp = Date.now()
  const moved = movedBy(
    centringMove(
      objects.flatMap(({ points }) => points),
      tab.bus.getState(),
    ),
  )
  const blocks = objects.map((object, i) => {
    const { color, points, breaks, leadKind, bodyEnd, medianStitchMm, sewKind, stitchCount } = object
    return {
      id: `stitch-${stamp}-${i}`,
      color,
      points: points.map(moved),
      leadKind,
      name: nameText(`${sewKind}Stitches`, { number: i + 1, count: stitchCount }),
      ...(breaks.length && { breaks }),
      ...(bodyEnd >= 1 && bodyEnd < points.length && { bodyEnd }),
      ...(medianStitchMm > 0 && { medianStitchMm }),
    }
  })
  dispatch(tab, { type: 'ImportStitchBlocks', payload: { blocks } })
  log.info(`[stitch-edit] ${filePath}: ${objects.length} objects, ${total} stitches imported`)
}

export async function addRebuiltObjects(
  filePath: string,
  tabId: string,
): Promise<{ report: RebuildReport; shapeIds: string[] }> {
  const tab = openTab(tabId)
  const { objects, ...original } = await callSidecar('rebuildStitchDesign', { file_path: filePath })
  if (!objects.length) throw new Error(mainT('files.nothingRebuilt'))
  const stamp = Date.now()
  const rings = objects.flatMap(({ points, holes = [] }) => [points, ...holes])
  const moved = movedBy(centringMove(rings.flat(), tab.bus.getState()))
  const shapes = objects.map((object, i) => ({
    id: `rebuild-${stamp}-${i}`,
    name: nameText('rebuilt', {
      kind: nameText(object.sewKind),
      number: i + 1,
      confidence: nameText(object.confidence),
    }),
    color: object.color,
    closed: true,
    points: object.points.map(moved),
    ...(object.holes?.length && { holes: object.holes.map((hole) => hole.map(moved)) }),
    ...(object.railSplit && { railSplit: object.railSplit }),
    ...outlineOf(object),
    ...sewingOf(object),
  }))
  dispatch(tab, { type: 'ImportDigitizedShapes', payload: { shapes, disableAutoRemoveOverlap: true } })
  log.info(`[stitch-rebuild] ${filePath}: ${shapes.length} native shapes imported`)
  const { stitchCount, colorCount, widthMm, heightMm } = original
  return {
    shapeIds: shapes.map(({ id }) => id),
    report: {
      objects: objects.map(({ kind, sewKind, color, confidence, stitchCount }) => ({
        kind,
        sewKind,
        color,
        confidence,
        stitchCount,
      })),
      original: { stitchCount, colorCount, widthMm, heightMm },
    },
  }
}

function outlineOf({ kind, fitted, cornerNodes = [], holeCornerNodes = [] }: RebuiltObject) {
  if (kind === 'satinColumn') return { type: 'satinColumn' } as const
  if (kind === 'line') return { type: 'runningPattern' } as const
  if (!fitted) return { type: 'straightBlock' } as const
  return { type: 'curvedBlock', cornersExplicit: true, cornerNodes, holeCornerNodes } as const
}

const SEW_TYPES = { satinColumn: 'satin', line: 'running', region: 'fill' } as const

function sewingOf({ kind, density, angleDeg = 0 }: RebuiltObject) {
  const isLine = kind === 'line'
  const degrees = ((Math.round(angleDeg) % 180) + 180) % 180
  return {
    sewAttributes: {
      sewType: SEW_TYPES[kind],
      density,
      direction: kind === 'region' ? degrees : null,
      pullCompensation: isLine ? 0 : 0.2,
      underSew: !isLine,
      underSewPattern: 'edges',
    },
  } as const
}
