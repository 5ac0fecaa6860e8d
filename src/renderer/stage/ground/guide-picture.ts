// The picture under the design that it is drawn after: loaded once, and dragged by hand while it is being placed.
import { useEffect, useState } from 'react'
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { GuideImage } from '../../../shared/document/guide-image'
import { useDesign } from '../../document/open-designs'

/** Null while there is none, and for one that can't be read. */
export function useGuidePicture(): HTMLImageElement | null {
  const source = useDesign(({ guideImage, sourceImage }) => (guideImage ? sourceImage : null))
  const [loaded, setLoaded] = useState<{ source: string; picture: HTMLImageElement } | null>(null)
  useEffect(() => {
    if (!source) {
      setLoaded(null)
      return
    }
    let isWanted = true
    const picture = new Image()
    picture.src = source
    picture.decode().then(
      () => isWanted && setLoaded({ source, picture }),
      () => isWanted && setLoaded(null),
    )
    return () => {
      isWanted = false
    }
  }, [source])
  return loaded && loaded.source === source ? loaded.picture : null
}

interface GuideMove {
  /** The picture follows the pointer, and nothing else on the canvas does. */
  readonly isOn: boolean
  /** Where the picture is dragged to. It counts for the placement that the drag began with, until another takes its place. */
  readonly drag: { readonly of: GuideImage; readonly dx: number; readonly dy: number } | null
}

const move = createStore<GuideMove>(() => ({ isOn: false, drag: null }))

export const useGuideMove = (): GuideMove => useStore(move)
/** Called by whatever sets the size and place of the picture. */
export const moveGuidePicture = (isOn: boolean): void => move.setState({ isOn, drag: null })
export const dragGuidePicture = (drag: GuideMove['drag']): void => move.setState({ drag })
