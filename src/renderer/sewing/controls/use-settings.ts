import { useRef, useState } from 'react'
import { useLatest } from '../../ui/use-latest'

export interface Settings<T> {
  /** The record as the panel shows it: with what a slider is just dragged to, and with changes on their way. */
  readonly value: T
  /** Shows a change without making it. */
  preview(change: Partial<T>): void
  /** Makes it: one command, with the whole record. */
  change(change: Partial<T>): void
}

/**
 * A record of the design that a panel edits. `send` stores it: it gets the whole record, and what of it has changed.
 * Changes that follow one another faster than the design comes back build on each other.
 */
export function useSettings<T extends object>(
  stored: T,
  send: (record: T, change: Partial<T>) => Promise<unknown>,
): Settings<T> {
  const latest = useLatest(stored)
  const pending = useRef<Partial<T>>({})
  const changes = useRef(0)
  const [sent, setSent] = useState<Partial<T>>({})
  const [moving, setMoving] = useState<Partial<T>>({})

  const change = async (more: Partial<T>) => {
    const own = ++changes.current
    pending.current = { ...pending.current, ...more }
    setSent(pending.current)
    setMoving({})
    try {
      await send({ ...latest.current, ...pending.current }, pending.current)
    } finally {
      // The design with the change has come before its answer; a refused change leaves what was there.
      if (own === changes.current) {
        pending.current = {}
        setSent({})
      }
    }
  }
  return { value: { ...stored, ...sent, ...moving }, preview: setMoving, change: (more) => void change(more) }
}

type NumberField<T> = { [K in keyof T]-?: number extends T[K] ? K : never }[keyof T]

/** One number of the record, for a slider; `absent` stands for one that has not been set. */
export function sliding<T extends object>(
  { value, preview, change }: Settings<T>,
  field: NumberField<T>,
  absent = 0,
) {
  const set = (next: number) => ({ [field]: next }) as Partial<T>
  return {
    value: (value[field] as number | null | undefined) ?? absent,
    onPreview: (next: number) => preview(set(next)),
    onCommit: (next: number) => change(set(next)),
  }
}
