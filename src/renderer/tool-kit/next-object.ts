// How the next new object will be made, as the user set it in the dock.
import type { NextObject } from '../../shared/sewing/next-object'
import type { ChartThread } from '../../shared/threads/chart-thread'
import { storedChoice } from '../preferences/stored-choice'

const THREAD_COLOUR = /^#[0-9a-f]{6}$/i

function storedThread(stored: unknown): ChartThread | null {
  const { hex, chart, code, name } = (stored ?? {}) as Record<string, unknown>
  const texts = [hex, chart, code, name]
  if (!texts.every((text) => typeof text === 'string') || !THREAD_COLOUR.test(hex as string)) return null
  return { hex, chart, code, name } as ChartThread
}

/** Each field falls back by itself. */
export function parseNextObject(text: string | null): NextObject {
  const stored = JSON.parse(text ?? '{}') ?? {}
  const { thread, stitch, border } = stored as Record<string, unknown>
  return {
    thread: storedThread(thread),
    stitch: stitch === 'satin' || stitch === 'run' ? stitch : 'fill',
    border: typeof border === 'boolean' ? border : true,
  }
}

export const nextObject = storedChoice<NextObject>('korvex.nextObject', parseNextObject, JSON.stringify)
