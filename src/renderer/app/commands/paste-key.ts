// Ctrl+V. Which files were copied outside the application, the browser tells only when it pastes them itself.
import { commandKey } from '../../../shared/command-key'
import { followCopiedFiles, pasteLatest } from '../../import/pasted-files'
import { onEditorKey } from '../../ui'
import { runCommand } from './editor-commands'

export function followPasteKey(): () => void {
  let isAsked = false
  const paste = (files: readonly File[]) => {
    if (isAsked) void runCommand(() => pasteLatest(files))
    isAsked = false
  }
  const told = ({ clipboardData }: ClipboardEvent) => paste([...(clipboardData?.files ?? [])])
  window.addEventListener('paste', told)
  const stops = [
    followCopiedFiles(),
    onEditorKey((event) => {
      if (!(event.ctrlKey || event.metaKey) || event.altKey || commandKey(event) !== 'v') return
      isAsked = true
      // A browser that holds nothing may say nothing.
      setTimeout(paste, 0, [])
    }),
  ]
  return () => {
    window.removeEventListener('paste', told)
    for (const stop of stops) stop()
  }
}
