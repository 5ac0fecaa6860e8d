import { useEffect, useMemo, useState } from 'react'
import { useStore } from 'zustand'
import type { PreviewPart } from '../../../bridge/multi-hoop'
import type { MultiHoopLayout } from '../../../shared/document/multi-hoop-layout'
import type { Box } from '../../../shared/geometry/box'
import type { HoopingNumbering } from '../../../shared/multi-hoop/colours'
import { useTranslation } from '../../localisation'
import { usePreferences } from '../../preferences/preferences'
import { Cloth } from '../../stage/ground/Cloth'
import { Hoopings } from '../../stage/hoopings/Hoopings'
import type { LaidSplit } from '../../stage/hoopings/join-lines'
import { Group, Layer } from '../../stage/konva'
import { aboveReadout } from '../../stage/pan-and-zoom/above-readout'
import { useOwnView } from '../../stage/pan-and-zoom/use-view'
import { Stage } from '../../stage/Stage'
import { Thread } from '../../stage/thread/Thread'
import { Readout } from '../../ui'
import { useLatest } from '../../ui/use-latest'
import { JoinHandles } from './JoinHandles'
import { createJoinsInHand, type DraggedJoin, followJoins } from './joins-in-hand'
import { sewnDesign, sewnPart } from './sewn-parts'

interface SplitCanvasProps {
  layout: MultiHoopLayout
  /** What the hoopings sew, as far as it is known. */
  parts: readonly PreviewPart[]
  /** Null until the layout's split is known. */
  split: LaidSplit | null
  numberOf: HoopingNumbering
  /** The place in the layout of the hooping that is looked at alone. */
  focus: number | null
  /** What is fitted into the view. */
  box: Box
  onJoinMoved: (join: DraggedJoin) => void
  /** Called once the thread of all parts is seen. */
  onDrawn: () => void
}

const CURSORS = { x: 'col-resize', y: 'row-resize' }
const BEHIND = 0.16

/** The design as it is sewn, and how it is divided over the hoopings. */
export function SplitCanvas({
  layout,
  parts,
  split,
  numberOf,
  focus,
  box,
  onJoinMoved,
  onDrawn,
}: SplitCanvasProps) {
  const { fabricColor } = usePreferences()
  const view = useOwnView(box, { margins: aboveReadout })
  // Another layout is seen whole again.
  useEffect(() => view.letGo(), [view, ...Object.values(box).map(Math.round)])

  const joins = useLatest({ layout, split, areFixed: focus !== null, onMoved: onJoinMoved })
  const [hand] = useState(createJoinsInHand)
  const [followPointer] = useState(() => followJoins(view, hand, () => joins.current))
  const held = useStore(hand, ({ dragged, hovered }) => (dragged ?? hovered)?.axis)

  const design = useMemo(() => sewnDesign(parts), [parts])
  const focused = useMemo(
    () => parts.filter(({ index }) => index === focus).flatMap(sewnPart),
    [parts, focus],
  )
  return (
    <>
      <Stage
        view={view}
        cursor={held ? CURSORS[held] : 'grab'}
        followPointer={followPointer}
        over={focus === null && <JoinHandles {...{ view, hand, layout, split }} onMoved={onJoinMoved} />}
      >
        <Layer listening={false}>
          <Cloth fabric={fabricColor} />
          <Group opacity={focus === null ? 1 : BEHIND}>
            <Thread objects={design} look="realistic" onWhole={onDrawn} />
          </Group>
          <Thread objects={focused} look="realistic" />
        </Layer>
        <Layer listening={false}>
          <HoopingsInHand {...{ hand, layout, split, numberOf, focus }} />
        </Layer>
      </Stage>
      <ZoomHint canMoveJoins={focus === null && layout.hoopings.length > 1} />
    </>
  )
}

interface HoopingsInHandProps extends Pick<SplitCanvasProps, 'layout' | 'split' | 'numberOf' | 'focus'> {
  hand: ReturnType<typeof createJoinsInHand>
}

/** The thread under them is not drawn again while a join is moved. */
const HoopingsInHand = ({ hand, ...hoopings }: HoopingsInHandProps) => (
  <Hoopings {...hoopings} {...useStore(hand)} />
)

function ZoomHint({ canMoveJoins }: { canMoveJoins: boolean }) {
  const { t } = useTranslation()
  return (
    <Readout at="bottomLeft">
      {t('multiHoop.zoomHint', { dragJoin: canMoveJoins ? t('multiHoop.zoomDragJoin') : '' })}
    </Readout>
  )
}
