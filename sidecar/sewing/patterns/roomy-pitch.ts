import type { Body } from '../body'
import { type FlatRegion, regionMeanWidth } from '../flat-region'

/** So much cloth has a needle point to itself, in square document units. */
const ROOM = 42
/** Rows further apart than this would show the cloth. */
const CLOSED = 2.7

/** Across narrow strokes every stitch is a row of its own: there rows lie further apart, so that their turns have room. */
export const roomyPitch = (region: FlatRegion, pitch: number): number =>
  Math.max(pitch, Math.min(CLOSED, ROOM / regionMeanWidth(region)))

/** The same body with rows that have room for their turns. */
export const withRoomyRows = (body: Body): Body => ({
  ...body,
  settings: { ...body.settings, pitch: roomyPitch(body.region, body.settings.pitch) },
})
