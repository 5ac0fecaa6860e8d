import { useEffect, useState } from 'react'

/** A picture from its address; null while there is none, and for one that can't be read. */
export function useLoadedPicture(source: string | null | undefined): HTMLImageElement | null {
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
