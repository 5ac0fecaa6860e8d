// The speed of the player, in stitches a minute, and the slider that sets it: each step of the slider is the same
// number of times faster.

export const PLAYBACK_SPM_MIN = 500
export const PLAYBACK_SPM_MAX = 60_000
export const PLAYBACK_SPM_DEFAULT = 3000

export const spmToSps = (spm: number): number => spm / 60

export const clampPlaybackSpm = (spm: number, min = PLAYBACK_SPM_MIN, max = PLAYBACK_SPM_MAX): number =>
  Number.isFinite(spm) ? Math.min(max, Math.max(min, spm)) : min

/** From a slider position of 0 to 100. */
export function sliderToSpm(position: number, min = PLAYBACK_SPM_MIN, max = PLAYBACK_SPM_MAX): number {
  if (position <= 0) return min
  if (position >= 100) return max
  return clampPlaybackSpm(Math.round((min * (max / min) ** (position / 100)) / 100) * 100, min, max)
}

export function spmToSlider(spm: number, min = PLAYBACK_SPM_MIN, max = PLAYBACK_SPM_MAX): number {
  if (!Number.isFinite(spm) || spm <= min) return 0
  return Math.min(100, Math.round((Math.log(spm / min) / Math.log(max / min)) * 100))
}

/** Steps at the slow end mean the same speed: the slider stays where it was put, so that keys get it past them. */
export const sliderPlace = (put: number, spm: number, min = PLAYBACK_SPM_MIN): number =>
  sliderToSpm(put, min) === spm ? put : spmToSlider(spm, min)
