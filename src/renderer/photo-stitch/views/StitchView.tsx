/*
 * Paints a sewn photo and its border as realistic thread on a cloth, in a view that can be zoomed
 * on its own. The blocks of the result and the border are joined into one list for the thread
 * layer. A readout says that the photo is being stitched until the thread is first reported whole,
 * then gives the hint on zooming.
 */
import { memo, useEffect, useMemo, useState } from 'react'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import type { PhotoStitchResult } from '../../../shared/photo-stitch/photo-stitch'
import { useTranslation } from '../../localisation'
import { Cloth } from '../../stage/ground/Cloth'
import { Layer } from '../../stage/konva'
import { aboveReadout } from '../../stage/pan-and-zoom/above-readout'
import { useOwnView } from '../../stage/pan-and-zoom/use-view'
import { Stage } from '../../stage/Stage'
import type { SewnObject } from '../../stage/thread/sewn-object'
import { Thread } from '../../stage/thread/Thread'
import { Readout } from '../../ui'
import { sewnPhoto } from './sewn-photo'

interface StitchViewProps {
  result: PhotoStitchResult
  fabric: string
  border: SewnObject | null
}

/** The photo as thread on its cloth. It is not drawn again while settings change. */
export const StitchView = memo(function StitchView({ result, fabric, border }: StitchViewProps) {
  const { t } = useTranslation()
  const { width_mm, height_mm } = result
  // The photo starts at the origin, and its size in millimetres is turned into the units of the
  // stage.
  const photo = { minX: 0, minY: 0, maxX: width_mm * UNITS_PER_MM, maxY: height_mm * UNITS_PER_MM }
  const view = useOwnView(photo, { margins: aboveReadout })
  // A photo of another size is seen whole again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the view knows the size itself
  useEffect(() => view.letGo(), [view, width_mm, height_mm])
  // Keeps the same array when only isDrawn changes, so that Thread isn't handed new objects for
  // that render. The border comes last in the list.
  const objects = useMemo(() => [...sewnPhoto(result), ...(border ? [border] : [])], [result, border])
  // Stays true once set: a later result doesn't bring the waiting text back.
  const [isDrawn, setDrawn] = useState(false)
  return (
    <>
      <Stage view={view}>
        <Layer>
          <Cloth fabric={fabric} />
          <Thread objects={objects} look="realistic" onWhole={() => setDrawn(true)} />
        </Layer>
      </Stage>
      <Readout at="bottomLeft">{t(isDrawn ? 'photoStitch.zoomHint' : 'photoStitch.stitchingPhoto')}</Readout>
    </>
  )
})
