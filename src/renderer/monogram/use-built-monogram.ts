import { useEffect, useState } from 'react'
import type { MonogramAnswer, ReplacedMonogram } from '../../bridge/monogram'
import type { MonogramSettings } from '../../shared/monogram/settings'
import { newestOnly } from '../../shared/newest-only'
import { useEngineRestarts } from '../notices/engine'
import { buildForStage } from './builds'
import { settingsKey } from './gallery/tiles'

interface Built {
  readonly key: string
  readonly answer: MonogramAnswer
}

/**
 * The monogram as it is set up. The last answer stays until the next one comes; `isStale` tells that it is not of these
 * settings.
 */
export function useBuiltMonogram(
  settings: MonogramSettings,
  replaces?: ReplacedMonogram,
): { answer: MonogramAnswer | null; isStale: boolean } {
  const key = `${settingsKey(settings)} ${replaces?.keepsSize}`
  const [built, setBuilt] = useState<Built | null>(null)
  const [build] = useState(() =>
    newestOnly(async (wish: { key: string; settings: MonogramSettings; replaces?: ReplacedMonogram }) => {
      setBuilt({ key: wish.key, answer: await buildForStage(wish.settings, wish.replaces) })
    }),
  )
  const restarts = useEngineRestarts()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for them; an engine that was started anew is asked again
  useEffect(() => build({ key, settings, replaces }), [build, key, restarts])

  return { answer: built?.answer ?? null, isStale: built?.key !== key }
}
