import type { HoopSize } from '../../shared/document/hoop-size'
import { defaultMonogramSettings, type MonogramSettings } from '../../shared/monogram/settings'
import { largestSize } from '../../shared/monogram/sizes'

/** A new monogram looks as the last one did, and is as large as the hoop takes. A width that was typed stays while it fits. */
export function firstSettings(hoop: HoopSize, last: MonogramSettings | null): MonogramSettings {
  const settings = last ?? defaultMonogramSettings()
  const largest = largestSize(hoop)
  const keepsWidth = settings.size === 'custom' && settings.widthMm <= largest.widthMm
  return keepsWidth ? settings : { ...settings, ...largest }
}
