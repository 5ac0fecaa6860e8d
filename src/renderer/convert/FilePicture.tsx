import { useEffect, useRef, useState } from 'react'
import { watchSight } from '../ui/in-sight'
import styles from './FileList.module.css'
import { convertThumbnail } from './thumbnails'

/** The design in a file, once it has come into sight; until then, and where there is none, its kind. */
export function FilePicture({ filePath, ext }: { filePath: string; ext: string }) {
  const place = useRef<HTMLSpanElement>(null)
  const [picture, setPicture] = useState<string | null>(null)
  useEffect(() => {
    let isThere = true
    const end = watchSight(place.current!, (isInSight) => {
      if (isInSight) void convertThumbnail(filePath).then((drawn) => isThere && setPicture(drawn))
    })
    return () => {
      isThere = false
      end()
    }
  }, [filePath])
  return (
    <span ref={place} className={styles.picture}>
      {picture ? <img src={picture} alt="" /> : `.${ext}`}
    </span>
  )
}
