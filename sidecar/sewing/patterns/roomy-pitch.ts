import type { Body } from '../body'
import { type FlatRegion, regionMeanWidth } from '../flat-region'

/** So much cloth has a needle point to itself, in square document units. */
const ROOM = 42
/** Straight rows hide the cloth up to `CLOSED_ROWS`; these spread where they bend and turn, and still hide it there. */
const WIDEST = 2.7

/** Across narrow strokes every stitch is a row of its own: there rows lie further apart, so that their turns have room. */
export const roomyPitch = (region: FlatRegion, pitch: number): number =>
  Math.max(pitch, Math.min(WIDEST, ROOM / regionMeanWidth(region)))

/** The same body with rows that have room for their turns. */
export const withRoomyRows = (body: Body): Body => ({
  ...body,
  settings: { ...body.settings, pitch: roomyPitch(body.region, body.settings.pitch) },
})
