import { useEffect, useRef, useState } from 'react'
import type { MonogramAnswer } from '../../bridge/monogram'
import type { MonogramSettings } from '../../shared/monogram/settings'
import { buildForStage } from './builds'
import { settingsKey } from './gallery/tiles'

/**
 * The monogram as it is set up. While one is built, only the newest of the changes waits. The last answer stays until the
 * next one comes; `isStale` tells that it is not of these settings.
 */
export function useBuiltMonogram(
  settings: MonogramSettings,
  replaces?: string,
): { answer: MonogramAnswer | null; isStale: boolean } {
  const key = settingsKey(settings)
  const [built, setBuilt] = useState<{ key: string; answer: MonogramAnswer } | null>(null)
  const wanted = useRef<{ key: string; settings: MonogramSettings } | null>(null)
  const isBusy = useRef(false)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for the settings
  useEffect(() => {
    wanted.current = { key, settings }
    const work = async () => {
      isBusy.current = true
      while (wanted.current) {
        const next = wanted.current
        const answer = await buildForStage(next.settings, replaces)
        if (wanted.current) setBuilt({ key: next.key, answer })
        if (wanted.current === next) wanted.current = null
      }
      isBusy.current = false
    }
    if (!isBusy.current) void work()
  }, [key, replaces])
  useEffect(
    () => () => {
      wanted.current = null
    },
    [],
  )

  return { answer: built?.answer ?? null, isStale: built?.key !== key }
}
