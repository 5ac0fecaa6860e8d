import type { MultiHoopLayout } from '../../../shared/document/multi-hoop-layout'
import { hoopingNumbers } from '../../../shared/multi-hoop/colours'
import { useDesign } from '../../document/open-designs'
import { Hoopings } from '../../stage/hoopings/Hoopings'
import { useSewnHoopings } from '../../stitches/sewn-hoopings'
import { useViewToggles } from '../../view/view-toggles'
import { useSplitView } from './split-view'

/** Over which hoopings the design is laid out. */
export function DesignHoopings() {
  const layout = useDesign(({ multiHoop }) => multiHoop)
  return layout && <LaidOut layout={layout} />
}

function LaidOut({ layout }: { layout: MultiHoopLayout }) {
  const { hoopings } = useViewToggles()
  // The hoop's name tells what it found, whether or not the hoopings are shown.
  const split = useSplitView(layout)
  const numberOf = hoopingNumbers(useSewnHoopings())
  return hoopings && <Hoopings layout={layout} split={split} numberOf={numberOf} fadesUnsewn />
}
