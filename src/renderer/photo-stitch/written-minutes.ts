import { t } from '../localisation'

/** An estimate for a photo is no more exact than a minute. */
export function writtenMinutes(seconds: number): string {
  const minutes = Math.round(seconds / 60)
  return minutes < 60
    ? t('photoStitch.time.min', { m: minutes })
    : t('photoStitch.time.hours', { h: Math.floor(minutes / 60), m: minutes % 60 })
}
