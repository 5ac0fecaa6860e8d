import { useMemo } from 'react'
import type { Shape } from '../../../shared/document/shape'
import { useClosings, useShownTabId } from '../../document/open-designs'
import { isFlat, type ViewMode } from '../../stage/looks'
import { Objects } from '../../stage/objects/Objects'
import { stitchVersion, useStitches, wholeStitchVersion } from '../../stitches/stitch-cache'
import { useDrawnId } from '../../tools/outline/drawing'
import { useLiveEdit } from '../../view/live-edit'
import { useShownObjects } from '../../view/shown-objects'
import { drawnStitches, lastingStitches } from '../stitches/drawn-stitches'

interface DesignObjectsProps {
  mode: ViewMode
  /** Only these of the objects that the canvas shows; all by default. */
  among?: readonly Shape[]
  /** Objects that are still being drawn, or were left so, lie over all others. */
  areFinished: boolean
  areOnScreenOnly?: boolean
}

/** The objects of the design as geometry, those that are dragged where they are at the moment. */
export function DesignObjects({ mode, among, areFinished, areOnScreenOnly }: DesignObjectsProps) {
  const all = useShownObjects()
  const shown = among ?? all
  const edit = useLiveEdit()
  const drawn = useDrawnId()
  const closings = useClosings()
  const design = useShownTabId()
  const shapes = useMemo(
    () => shown.filter(({ id, closed }) => closed === areFinished && id !== drawn),
    [shown, areFinished, drawn],
  )
  // A flat view shows only the stitches of machine files. To draw a large design for each that comes takes long.
  useStitches(isFlat(mode) ? wholeStitchVersion : stitchVersion)
  return (
    <Objects
      name={areFinished ? 'finished-objects' : 'unfinished-objects'}
      {...{ shapes, design, mode, edit, areOnScreenOnly }}
      // Of a design that is closed, its picture would hold all objects.
      keptWhile={closings}
      areSetOff={areFinished && mode === 'solid'}
      // An outline that is being changed shows itself.
      stitchesOf={edit && !edit.transform ? drawnStitches : lastingStitches}
    />
  )
}
