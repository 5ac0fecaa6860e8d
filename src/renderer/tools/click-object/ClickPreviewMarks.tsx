/*
 * Paints the preview that clickPreview holds: the picture of the area, then its rings over it.
 * While mounted, it also has followArtwork running, from code that is loaded on demand.
 */
import { useEffect } from 'react'
import { useStore } from 'zustand'
import { Painted } from '../../stage/pen/Painted'
import { clickPreview } from './click-preview'
import { loadWork } from './load-work'

const CLICKED = '#facc15'

/** What a click would make an object of. Its pixels stay sharp. */
export function ClickPreviewMarks() {
  const { preview } = useStore(clickPreview)
  useEffect(() => {
    let stop: (() => void) | null = null
    let isOver = false
    loadWork().then(
      ({ followArtwork }) => {
        // Loading may end after the unmount. Following must not start then, as the cleanup has
        // already run and nothing would stop it.
        if (!isOver) stop = followArtwork()
      },
      (error) => console.error('[tools] The artwork can’t be followed:', error),
    )
    return () => {
      // Covers both cases: stop is still null if loading hasn't finished.
      isOver = true
      stop?.()
    }
  }, [])
  if (!preview) return null
  const { area, rings } = preview
  return (
    <Painted
      name="click-object-preview"
      paint={(pen) => {
        const { context } = pen
        context.imageSmoothingEnabled = false
        if (area) context.drawImage(area.picture, area.x, area.y, area.width, area.height)
        context.imageSmoothingEnabled = true
        for (const ring of rings) pen.rings([ring], { stroke: CLICKED, width: 2 })
      }}
    />
  )
}
