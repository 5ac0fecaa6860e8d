import { useDesign } from '../../document/open-designs'
import { FramePicker } from '../../frames/FramePicker'
import type { PanelProps } from '../panel/ActionPanel'
import { useIsOpenedByKey } from '../panel/open-panel'
import { chooseFrame } from './choose-frame'

/** The hoop that the design is sewn in. */
export function FramePanel({ anchor, onClose }: PanelProps) {
  const hoop = useDesign(({ hoopSize }) => hoopSize)
  const isLaidOut = useDesign(({ multiHoop }) => !!multiHoop)
  return (
    <FramePicker
      anchor={anchor}
      hoop={hoop}
      isLaidOut={isLaidOut}
      takesFocus={useIsOpenedByKey()}
      onChoose={chooseFrame}
      onClose={onClose}
    />
  )
}
