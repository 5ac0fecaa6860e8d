import { useMemo } from 'react'
import type { MultiHoopLayout } from '../../../shared/document/multi-hoop-layout'
import { flatPoints } from '../../../shared/geometry/flat-points'
import { hoopingNumbers } from '../../../shared/multi-hoop/colours'
import { occupiedHoopings } from '../../../shared/multi-hoop/joins'
import { useDesign } from '../../document/open-designs'
import { Hoopings } from '../../stage/hoopings/Hoopings'
import { useViewToggles } from '../../view/view-toggles'
import { useSplitView } from './split-view'

/** Over which hoopings the design is laid out. */
export function DesignHoopings() {
  const layout = useDesign(({ multiHoop }) => multiHoop)
  const { hoopings } = useViewToggles()
  return layout && hoopings && <LaidOut layout={layout} />
}

function LaidOut({ layout }: { layout: MultiHoopLayout }) {
  const shapes = useDesign((design) => design.shapes)
  const split = useSplitView(layout)
  const sewn = useMemo(() => {
    if (split) return split.sewn
    const outlines = shapes.flatMap(({ closed, points }) => (closed ? points : []))
    return occupiedHoopings(layout, flatPoints(outlines))
  }, [layout, shapes, split])
  // Before anything is drawn, each of them may come to sew.
  const numberOf = hoopingNumbers(sewn.length ? sewn : layout.hoopings.keys())
  return <Hoopings layout={layout} split={split} numberOf={numberOf} fadesUnsewn />
}
