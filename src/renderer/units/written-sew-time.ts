import { type TextValues, t } from '../localisation'

/** "< 1 min", "12 min 5 s" or "2 h 6 min". */
export function writtenSewTime(seconds: number): string {
  const text = (key: string, values?: TextValues) => t(`app.formatSewTime.${key}`, values)
  const whole = Math.round(seconds)
  if (whole < 60) return text('1Min')
  // Rounded as on printed sheets, so that both tell the same.
  const minutes = Math.round(whole / 60)
  if (minutes < 60) return text('totalminsMSecsS', { totalMins: Math.floor(whole / 60), secs: whole % 60 })
  return text('hoursHMinsM', { hours: Math.floor(minutes / 60), mins: minutes % 60 })
}
