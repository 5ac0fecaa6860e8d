// The hoops that the fabric can be hooped in again and again, and the frames with several positions.
import { frameSizeMm, type HoopSize, isRoundHoop } from '../../shared/document/hoop-size'
import type { MultiHoopLayout, MultiPositionSpec } from '../../shared/document/multi-hoop-layout'
import { MULTI_HOOP_DEFAULTS, type MultiHoopSettings } from '../../shared/document/multi-hoop-limits'
import { FRAME_CATALOGUE } from '../../shared/frames/catalogue'
import { type CatalogueFrame, OWN_BRAND, rectangleInFrame } from '../../shared/frames/frame'
import { trimMm } from '../../shared/geometry/units'
import { type HoopingOrder, orderOf } from '../../shared/multi-hoop/order'
import type { FrameLibrary } from '../frames/frame-library'
import { wholeSize } from '../frames/positions-frames'
import { t } from '../localisation'

/** Width and height are what one hooping sews, in millimetres. */
export interface HoopChoice {
  readonly id: string
  /** The heading that it is listed under. */
  readonly group: string
  readonly width: number
  readonly height: number
  readonly name?: string
  readonly label: string
  /** Of a frame with several positions, with the size of the whole frame. */
  readonly positions?: MultiPositionSpec
  readonly frame?: { readonly width: number; readonly height: number }
  readonly frameId?: string
  /** What a sew-out has shown, and when that was noted. */
  readonly corrections?: MultiHoopLayout['corrections']
  readonly calibratedAt?: string
}

export interface HoopChoices {
  readonly rehoop: readonly HoopChoice[]
  readonly multi: readonly HoopChoice[]
}

/** The design, and what the screen was opened with. */
export interface HoopedDesign {
  readonly hoopSize: HoopSize
  readonly layout?: MultiHoopLayout
  /** A frame that was chosen to lay the design out anew. */
  readonly hoop?: HoopSize
}

/** What the user sets up, and what a layout is made of. */
export interface LayoutSetup {
  readonly kind: MultiHoopLayout['kind']
  readonly hoopId: string
  readonly settings: Readonly<MultiHoopSettings>
  /** What the automatic layout may not choose itself. */
  readonly fixed: { readonly turned?: boolean; readonly rows?: number; readonly cols?: number }
  readonly order: HoopingOrder
}

type Field = Pick<HoopSize, 'width' | 'height'>

const sameField = (a: Field, b: Field) => a.width === b.width && a.height === b.height
const sizeText = ({ width, height }: Field) => frameSizeMm({ width, height })

export function hoopChoices({ hoopSize, layout, hoop }: HoopedDesign, library: FrameLibrary): HoopChoices {
  const thisDesign = t('multiHoop.group.thisDesign')
  const own: HoopChoice[] = []
  if (layout?.kind === 'rehoop') {
    const label = `${layout.hoop.name ?? t('multiHoop.layoutsHoop')} · ${sizeText(layout.hoop)}`
    own.push({ ...layout.hoop, id: 'layout', group: thisDesign, label })
  }
  if (hoop) {
    own.push(rehoopChoice('session', thisDesign, { ...hoop, name: hoop.name ?? t('multiHoop.chosenFrame') }))
  }
  if (!layout && !FRAME_CATALOGUE.some((frame) => frame.positions && sameField(frame, hoopSize))) {
    const name = hoopSize.name ?? t('multiHoop.designsFrame')
    own.push(rehoopChoice('design', thisDesign, { ...hoopSize, name }))
  }
  const offered = [...library.custom, ...FRAME_CATALOGUE].filter(
    ({ id, cap }) => !cap && !library.hidden.includes(id),
  )
  const group = ({ brand }: CatalogueFrame) => (brand === OWN_BRAND ? t('multiHoop.group.myFrames') : brand)
  return {
    rehoop: [
      ...own,
      ...offered.flatMap((frame) =>
        frame.positions ? [] : rehoopChoice(`frame:${frame.id}`, group(frame), frame),
      ),
    ],
    multi: [
      ...(layout && !offered.some(({ id }) => id === layout.frameId)
        ? layoutsFrame(layout, thisDesign, library)
        : []),
      ...offered.flatMap((frame) => positionsChoice(frame, group(frame), library)),
    ],
  }
}

/** Of a round frame, the largest rectangle inside it is hooped. */
function rehoopChoice(id: string, group: string, frame: HoopSize): HoopChoice {
  const field = rectangleInFrame(frame)
  const name = frame.name ?? t('multiHoop.frame')
  const size = sizeText(field)
  const label = isRoundHoop(frame) ? t('multiHoop.rehoopRound', { name, size }) : `${name} · ${size}`
  return { id, group, ...field, ...(frame.name && { name: frame.name }), label }
}

/** A design can come from a computer that knows other frames, and a frame can be hidden after it was laid out. */
function layoutsFrame(
  { positions, frameId = '', hoop, corrections }: MultiHoopLayout,
  group: string,
  library: FrameLibrary,
): HoopChoice[] {
  if (!positions) return []
  const name = hoop.name ?? t('multiHoop.mpFrame')
  const frame = { id: frameId, name, positions, ...wholeSize(positions) }
  return positionsChoice(frame, group, library).map((choice) => ({ corrections, ...choice }))
}

function positionsChoice(
  {
    id,
    name,
    width,
    height,
    positions,
  }: Pick<CatalogueFrame, 'id' | 'name' | 'width' | 'height' | 'positions'>,
  group: string,
  { calibrations }: FrameLibrary,
): HoopChoice[] {
  if (!positions) return []
  const { field, count } = positions
  const size = { w: trimMm(field.width), h: trimMm(field.height) }
  const calibration = calibrations[id]
  return [
    {
      id: `mp:${id}`,
      group,
      ...field,
      name,
      label: t('multiHoop.mpLabel', { name, count, ...size }),
      positions,
      frame: { width, height },
      frameId: id,
      ...(calibration && { corrections: calibration.corrections, calibratedAt: calibration.at }),
    },
  ]
}

/** What the screen begins with: a frame that was chosen goes before the design's layout, and that before its frame. */
export function startingSetup(
  { hoopSize, layout, hoop }: HoopedDesign,
  { rehoop, multi }: HoopChoices,
): LayoutSetup {
  const settings = layout ? settingsOf(layout) : MULTI_HOOP_DEFAULTS
  if (layout && !hoop) {
    const { kind, turned, rows, cols, frameId = '' } = layout
    const order = orderOf(layout)
    return {
      kind,
      hoopId: kind === 'rehoop' ? 'layout' : `mp:${frameId}`,
      settings,
      fixed: { turned, rows, cols },
      order: order === 'custom' ? 'rows' : order,
    }
  }
  const positions = multi.find(({ frame }) => frame && sameField(frame, hoop ?? hoopSize))
  return positions
    ? {
        kind: 'multiPosition',
        hoopId: positions.id,
        settings: { ...settings, marks: false },
        fixed: {},
        order: 'rows',
      }
    : {
        kind: 'rehoop',
        hoopId: hoop ? 'session' : (rehoop[0]?.id ?? ''),
        settings: { ...settings, marks: layout?.kind === 'rehoop' ? settings.marks : true },
        fixed: {},
        order: 'rows',
      }
}

export const settingsOf = ({
  minOverlapMm,
  marginMm,
  pieceOverlapMm,
  marks,
  markSizeMm,
  basting,
  routeJoins,
}: MultiHoopLayout): MultiHoopSettings => ({
  minOverlapMm,
  marginMm,
  pieceOverlapMm,
  marks,
  markSizeMm,
  basting,
  routeJoins,
})
