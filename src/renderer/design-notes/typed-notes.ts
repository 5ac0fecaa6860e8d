import { useEffect, useRef, useState } from 'react'
import { edit } from '../document/edits'
import { holdEdits } from '../document/edits-in-turn'
import { useDesign } from '../document/open-designs'
import { useLatest } from '../ui/use-latest'

/** So long a pause in the typing sends the text. */
const NOTES_SEND_MS = 500

/** Whether the notes are printed on the design's sheet. */
export const printNotes = (inPdf: boolean) => edit({ type: 'SetDesignNotes', payload: { notes: { inPdf } } })

interface TypedNotes {
  text: string
  type(text: string): void
  /** What is typed until `end` is one step to undo. */
  begin(): void
  end(): void
  /** Sends what was typed last. Goes by itself after a pause, and when the caller goes. */
  send(): void
}

/**
 * The notes of a design while they are typed. The design follows the typing from pause to pause; its echo never
 * overwrites what came after it.
 */
export function useTypedNotes(tabId: string): TypedNotes {
  const stored = useDesign(({ notes }) => notes?.text ?? '')
  const [text, setText] = useState(stored)
  const typed = useRef<string | null>(null)
  /** On its way to the design. */
  const sent = useRef<string | null>(null)
  const undoGroup = useRef<string>(undefined)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const send = async () => {
    clearTimeout(timer.current)
    const next = typed.current
    if (next === null) return
    typed.current = null
    sent.current = next
    const command = { type: 'SetDesignNotes', payload: { notes: { text: next } } } as const
    await edit({ ...command, undoGroup: undoGroup.current }, tabId)
    if (sent.current === next) sent.current = null
  }
  const latestSend = useLatest(send)

  useEffect(() => {
    if (typed.current === null && sent.current === null) setText(stored)
  }, [stored])
  useEffect(() => () => void latestSend.current(), [latestSend])
  useEffect(() => holdEdits(() => latestSend.current()), [latestSend])

  return {
    text,
    type(next) {
      setText(next)
      typed.current = next
      clearTimeout(timer.current)
      timer.current = setTimeout(() => latestSend.current(), NOTES_SEND_MS)
    },
    begin() {
      undoGroup.current = `notes-${Date.now()}`
    },
    end() {
      void send()
      undoGroup.current = undefined
    },
    send: () => void send(),
  }
}
