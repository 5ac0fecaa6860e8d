/*
 * Draws the layers beneath the design from back to front: cloth, then grid, then hoop. The
 * settings, the view and the design in front are read through hooks, so a change in one of them
 * draws the ground anew. Paper decides what is left out: with any paper the grid goes, and with
 * 'alone' the hoop goes too, while the cloth stays.
 */
import { designFrame, hoopBox } from '../../../shared/multi-hoop/design-frame'
import { layoutArea } from '../../../shared/multi-hoop/layout'
import { useDesign } from '../../document/open-designs'
import { usePreferences } from '../../preferences/preferences'
import { Cloth } from '../../stage/ground/Cloth'
import { Grid } from '../../stage/ground/Grid'
import { Hoop } from '../../stage/ground/Hoop'
import { useIsOutsideHoop } from '../../stitches/outside-hoop'
import { useSewnCount } from '../../stitches/sewn-hoopings'
import { gridStep } from '../../view/grid'
import { usePaper } from '../../view/paper'
import { useViewMode } from '../../view/view-mode'
import { useViewToggles } from '../../view/view-toggles'

/** What the design lies on. */
export function DesignGround() {
  const { fabricColor, gridSize } = usePreferences()
  const { grid } = useViewToggles()
  // Undefined outside the realistic look; cloth and grid get the same value, so they agree on the
  // ground.
  const fabric = useViewMode() === 'realistic' ? fabricColor : undefined
  const hoopSize = useDesign((design) => design.hoopSize)
  const multiHoop = useDesign((design) => design.multiHoop)
  const sewn = useSewnCount()
  const isOutside = useIsOutsideHoop()
  const paper = usePaper()
  return (
    <>
      <Cloth fabric={fabric} />
      {grid && !paper && (
        <Grid step={gridStep(gridSize)} fabric={fabric} hoop={hoopBox({ hoopSize, multiHoop })} />
      )}
      {paper !== 'alone' && (
        <Hoop
          hoop={designFrame({ hoopSize, multiHoop }, sewn)}
          at={multiHoop && layoutArea(multiHoop)}
          isExceeded={isOutside}
          isPrinted={paper !== null}
        />
      )}
    </>
  )
}
