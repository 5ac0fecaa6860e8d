import { type RefObject, useRef } from 'react'

/** What was given at the last drawing, for listeners that are added once. */
export function useLatest<T>(value: T): RefObject<T> {
  const latest = useRef(value)
  latest.current = value
  return latest
}
