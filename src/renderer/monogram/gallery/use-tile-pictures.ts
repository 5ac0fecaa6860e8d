import { useEffect, useState } from 'react'
import type { MonogramSettings } from '../../../shared/monogram/settings'
import { useEngineRestarts } from '../../notices/engine'
import { useLatest } from '../../ui/use-latest'
import { buildForTile } from '../builds'
import { type SewnMonogram, sewnMonogram } from '../sewn-monogram'
import type { MonogramTile } from './tiles'

/** The user types on meanwhile. */
const REST_MS = 450
/** So many tiles are built side by side: the engine has room left for the monogram on the stage. */
const AT_ONCE = 3

/**
 * What each tile makes of the initials and the name, by the tiles' keys; null where that can't be sewn. Pictures stay until
 * their successors come.
 */
export function useTilePictures(
  tiles: readonly MonogramTile[],
  settings: MonogramSettings,
): ReadonlyMap<string, SewnMonogram | null> {
  const [pictures, setPictures] = useState<ReadonlyMap<string, SewnMonogram | null>>(new Map())
  const current = useLatest(settings)
  const { initials, name } = settings
  const restarts = useEngineRestarts()

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the texts, the tiles and an engine started anew change the pictures
  useEffect(() => {
    let isWanted = true
    const waiting = [...tiles]
    const work = async () => {
      for (let tile = waiting.shift(); tile && isWanted; tile = waiting.shift()) {
        const { key } = tile
        const answer = await buildForTile({ ...tile.settings(current.current), size: '4x4' })
        if (isWanted) setPictures((before) => new Map(before).set(key, sewnMonogram(answer)))
      }
    }
    const timer = setTimeout(() => {
      for (let i = 0; i < AT_ONCE; i++) void work()
    }, REST_MS)
    return () => {
      isWanted = false
      clearTimeout(timer)
    }
  }, [tiles, initials, name, restarts])
  return pictures
}
