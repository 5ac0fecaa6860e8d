// How long the stitches of a design are: what a machine can't make, and where the needle sews on the spot.
import { MACHINE_MAX_STITCH_MM, SHORTEST_STITCH_MM } from '../document/settings/stitch-lengths'
import type { LaidDesign } from '../machine-files/lay-blocks'
import { COINCIDENT_MM, SHORT_STREAK } from './limits'
import { eachStitch, Finds } from './sewn-stitches'

export interface StitchLengths {
  longestMm: number
  short: number
  longestStreak: number
  readonly overCeiling: Finds
  readonly coincident: Finds
  /** Short stitches that stand in streaks. */
  readonly clustered: Finds
}

export function stitchLengths(laid: LaidDesign | null): StitchLengths {
  const lengths: StitchLengths = {
    longestMm: 0,
    short: 0,
    longestStreak: 0,
    overCeiling: new Finds(),
    coincident: new Finds(),
    clustered: new Finds(),
  }
  if (!laid) return lengths

  let streak = 0
  let last = 0
  let lastBlock = 0
  const endStreak = () => {
    if (streak >= SHORT_STREAK) lengths.clustered.add(last, lastBlock, streak, streak)
    lengths.longestStreak = Math.max(lengths.longestStreak, streak)
    streak = 0
  }
  eachStitch(laid, (to, block, mm) => {
    if (mm > lengths.longestMm) lengths.longestMm = mm
    if (mm > MACHINE_MAX_STITCH_MM) lengths.overCeiling.add(to, block, 1, mm)
    // The machine went elsewhere before this stitch.
    if (to !== last + 1) endStreak()
    if (mm < SHORTEST_STITCH_MM) {
      lengths.short++
      streak++
      if (mm < COINCIDENT_MM) lengths.coincident.add(to, block, 1, 1)
    } else endStreak()
    last = to
    lastBlock = block
  })
  endStreak()
  return lengths
}
