import { useEffect, useState } from 'react'
import { useStore } from 'zustand'
import { Notice, type NoticeKind } from '../ui'
import { editorHasKeys, layerStack } from '../ui/layers/layer-stack'
import { closeNotice, type EditorNotice, editorNotice, goesByItself, NOTICE_MS } from './notices'

const KINDS: Record<EditorNotice['kind'], NoticeKind> = {
  ok: 'success',
  warn: 'warning',
  error: 'error',
  refused: 'info',
}

/** Shows the notice, and takes it away after a while unless the pointer rests on it. */
export function NoticeLine() {
  const notice = useStore(editorNotice, ({ notice }) => notice)
  const [restsOn, setRestsOn] = useState<EditorNotice | null>(null)
  /** Under a screen or a dialog nobody reads it. */
  const isCovered = !useStore(layerStack, editorHasKeys)
  const isHeld = isCovered || restsOn === notice

  useEffect(() => {
    if (!notice || isHeld || !goesByItself(notice)) return
    const timer = setTimeout(closeNotice, NOTICE_MS)
    return () => clearTimeout(timer)
  }, [notice, isHeld])

  if (!notice) return null
  const { source, tool, text, kind } = notice
  return (
    <Notice
      floating
      kind={KINDS[kind]}
      title={source && source !== tool ? `${source} · ${tool}` : tool}
      onClose={closeNotice}
      onPointerEnter={() => setRestsOn(notice)}
      onPointerLeave={() => setRestsOn(null)}
    >
      {text}
    </Notice>
  )
}
