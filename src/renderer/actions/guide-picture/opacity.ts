// The picture grows paler while the slider moves. Commands leave one at a time, so that the newest place of the slider
// waits for the answer and not a row of old ones; everything from one press to the next is one undo step.
import { useEffect, useRef, useState } from 'react'
import type { Command } from '../../../shared/document/commands'
import type { GuideImage } from '../../../shared/document/guide-image'
import { dispatch } from '../../document/edits'
import { shownTabId } from '../../document/open-designs'

interface Waiting {
  readonly command: Command
  readonly tabId: string
}

/** Sends the first at once, and then only the last of those that came meanwhile. */
export function newestOnly(send: (waiting: Waiting) => Promise<unknown>) {
  let isSending = false
  let next: Waiting | null = null
  return async (waiting: Waiting): Promise<void> => {
    next = waiting
    if (isSending) return
    isSending = true
    while (next) {
      const now: Waiting = next
      next = null
      await send(now).catch((error) => console.error('[canvas] The picture was not changed:', error))
    }
    isSending = false
  }
}

const sendNewest = newestOnly(({ command, tabId }) => dispatch(command, tabId))

const newGroup = () => `guide-opacity-${Date.now()}`

/** In per cent, as the slider shows it. */
export function useOpacity({ opacity, visible }: GuideImage) {
  const stored = Math.round(opacity * 100)
  const [live, setLive] = useState<number | null>(null)
  const undoGroup = useRef<string | null>(null)
  useEffect(() => {
    if (live === stored) setLive(null)
  }, [live, stored])
  return {
    percent: live ?? stored,
    /** At every press, and when the keyboard comes to the slider. */
    begin() {
      undoGroup.current = newGroup()
    },
    set(percent: number) {
      if (percent === (live ?? stored)) return
      undoGroup.current ??= newGroup()
      setLive(percent)
      const guideImage = { opacity: percent / 100, ...(!visible && { visible: true }) }
      const command = {
        type: 'SetGuideImage',
        payload: { guideImage },
        undoGroup: undoGroup.current,
      } as const
      void sendNewest({ command, tabId: shownTabId() })
    },
    end() {
      undoGroup.current = null
      setLive(null)
    },
  }
}
