import {
  defaultOverlapSettings,
  type OverlapSettings,
} from '../../../shared/document/settings/overlap-settings'
import { edit } from '../../document/edits'
import { useDesign } from '../../document/open-designs'
import { Toggle } from '../../ui'

/** The design's settings, or those of a design that has none of its own. */
export const useOverlapSettings = (): OverlapSettings =>
  useDesign(({ overlapSettings }) => overlapSettings) ?? defaultOverlapSettings()

interface OverlapSwitchProps {
  setting: keyof OverlapSettings
  label: string
}

/** Switches what the design does by itself wherever objects overlap. */
export function OverlapSwitch({ setting, label }: OverlapSwitchProps) {
  const settings = useOverlapSettings()
  return (
    <Toggle
      label={label}
      checked={settings[setting]}
      onChange={(on) => void edit({ type: 'SetOverlapSettings', payload: { settings: { [setting]: on } } })}
    />
  )
}
