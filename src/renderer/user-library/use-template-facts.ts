import { useEffect, useRef, useState } from 'react'
import type { LibraryFile, TemplateFacts } from '../../bridge/user-library'
import { appBridge } from '../bridge'
import { fileKey } from './thumbnails'

/** What a template holds; undefined until it is read. Each file is read once while the screen is open. */
export function useTemplateFacts(file: LibraryFile | undefined): TemplateFacts | null | undefined {
  const known = useRef(new Map<string, TemplateFacts | null>())
  const [, redraw] = useState(0)
  const key = file && fileKey(file)
  const path = file?.path
  useEffect(() => {
    if (!key || !path || known.current.has(key)) return
    const answers = known.current
    appBridge
      .userLibraryInfo(path)
      .catch(() => null)
      .then((facts) => {
        answers.set(key, facts)
        redraw((count) => count + 1)
      })
  }, [key, path])
  return key ? known.current.get(key) : null
}
