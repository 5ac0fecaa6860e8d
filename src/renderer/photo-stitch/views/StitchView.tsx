import { memo, useEffect, useMemo, useState } from 'react'
import { useStore } from 'zustand'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import type { PhotoStitchResult } from '../../../shared/photo-stitch/photo-stitch'
import { useTranslation, withDecimals } from '../../localisation'
import { Cloth } from '../../stage/ground/Cloth'
import { Layer } from '../../stage/konva'
import { Stage } from '../../stage/Stage'
import type { SewnObject } from '../../stage/thread/sewn-object'
import { Thread } from '../../stage/thread/Thread'
import { useOwnView, useSize, useTransform } from '../../stage/view/use-view'
import type { View } from '../../stage/view/view'
import { Readout } from '../../ui'
import { type DrawingTime, drawingTime } from './drawing-time'
import { sewnPhoto } from './sewn-photo'

interface StitchViewProps {
  result: PhotoStitchResult
  fabric: string
  border: SewnObject | null
}

/** The photo as thread on its cloth. It is not drawn again while settings change. */
export const StitchView = memo(function StitchView({ result, fabric, border }: StitchViewProps) {
  const { width_mm, height_mm } = result
  const view = useOwnView({
    minX: 0,
    minY: 0,
    maxX: width_mm * UNITS_PER_MM,
    maxY: height_mm * UNITS_PER_MM,
  })
  // A photo of another size is seen whole again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the view knows the size itself
  useEffect(() => view.letGo(), [view, width_mm, height_mm])
  const objects = useMemo(() => [...sewnPhoto(result), ...(border ? [border] : [])], [result, border])
  const [drawing] = useState(drawingTime)
  return (
    <Stage view={view} over={<ZoomHint view={view} objects={objects} drawing={drawing} />}>
      <Layer>
        <Cloth fabric={fabric} />
        <Thread objects={objects} look="realistic" onWhole={drawing.end} />
      </Layer>
    </Stage>
  )
})

interface ZoomHintProps {
  view: View
  objects: readonly SewnObject[]
  drawing: DrawingTime
}

function ZoomHint({ view, objects, drawing }: ZoomHintProps) {
  const { t } = useTranslation()
  const transform = useTransform(view)
  const size = useSize(view)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them has everything drawn anew
  useEffect(drawing.begin, [drawing, objects, transform, size])
  const scale = withDecimals(transform.scale * UNITS_PER_MM, 1)
  const ms = useStore(drawing.took)
  return (
    <Readout at="bottomLeft">
      {ms === null ? t('photoStitch.stitchingPhoto') : t('photoStitch.zoomHint', { scale, ms })}
    </Readout>
  )
}
