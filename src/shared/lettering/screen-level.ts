/** How a face sews, by the share of its letters that sew cleanly. */
export type ScreenLevel = 'good' | 'usable' | 'poor' | 'unsuitable'

/** From per cent of the letters. */
export const screenLevel = (score: number): ScreenLevel =>
  score >= 80 ? 'good' : score >= 55 ? 'usable' : score >= 30 ? 'poor' : 'unsuitable'
