import { designFrame } from '../../../shared/multi-hoop/design-frame'
import { useDesign } from '../../document/open-designs'
import { FramePicker } from '../../frames/FramePicker'
import { useSewnCount } from '../../stitches/sewn-hoopings'
import type { PanelProps } from '../panel/ActionPanel'
import { chooseFrame } from './choose-frame'
import { HoopingsDoor } from './HoopingsDoor'
import { sewOverPositions } from './sew-over-positions'

/** The hoop that the design is sewn in. */
export function FramePanel({ anchor, onClose }: PanelProps) {
  const hoopSize = useDesign((design) => design.hoopSize)
  const multiHoop = useDesign((design) => design.multiHoop)
  return (
    <FramePicker
      anchor={anchor}
      hoop={designFrame({ hoopSize, multiHoop }, useSewnCount())}
      isLaidOut={!!multiHoop}
      onChoose={chooseFrame}
      onChoosePositions={sewOverPositions}
      onClose={onClose}
    >
      <HoopingsDoor layout={multiHoop} onOpen={onClose} />
    </FramePicker>
  )
}
