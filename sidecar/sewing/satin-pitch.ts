// How far apart the crossings of a satin lie.
import { THREAD_COVER } from '../../src/shared/threads/thread-width'

/** Up to this pitch a satin covers the cloth along its edges, too: at each of them only every other crossing ends. */
const CLOSED = THREAD_COVER / 2
const NEARLY = 1.15

/**
 * Where the ends of stitches nearly touch, they do: on the machine's grid some would stand apart by a step more than others, and
 * what lies beneath would show in notches along the edge.
 */
export const satinPitch = (pitch: number): number =>
  pitch > CLOSED && pitch <= NEARLY * CLOSED ? CLOSED : pitch
