// The ranges of sew settings: what designs may hold, and what the fields of the window offer.
import * as z from 'zod'
import { msg } from '../message'

export interface SettingRange {
  readonly min: number
  readonly max: number
  /** 1 when absent. */
  readonly step?: number
}

export const PULL_RANGE_MM: SettingRange = { min: 0, max: 2 }
export const JAG_DEPTH_RANGE_MM: SettingRange = { min: 0.2, max: 10 }
export const GRADIENT_RANGE_PCT: SettingRange = { min: 5, max: 100 }
export const STEIL_WIDTH_RANGE_MM: SettingRange = { min: 1, max: 12 }
export const COVER_WIDTH_RANGE_MM: SettingRange = { min: 0.5, max: 12 }
export const TIE_COUNT_RANGE: SettingRange = { min: 1, max: 8 }

/** @param refusal The key of its text, which tells the range. */
export function numberWithin({ min, max }: SettingRange, refusal?: Parameters<typeof msg>[0]) {
  const words = refusal && msg(refusal, { min, max })
  return z.number().min(min, words).max(max, words)
}
