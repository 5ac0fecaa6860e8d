// The screen of a picture stands as soon as the picture is chosen, however long it takes to be read.
import { type ComponentProps, useEffect, useState } from 'react'
import type { ChosenPicture } from '../../bridge/pictures'
import { useTranslation } from '../localisation'
import { Button, Screen, ScreenSubtitle, Spinner } from '../ui'
import { useLatest } from '../ui/use-latest'
import styles from './awaited-picture.module.css'

/**
 * Null until the picture is there. When it can't be shown, the screen closes. Called after the designs are held: the
 * main process tells of failures while somebody waits.
 */
export function useAwaitedPicture(
  read: () => Promise<ChosenPicture | null>,
  onClose: () => void,
): ChosenPicture | null {
  const [picture, setPicture] = useState<ChosenPicture | null>(null)
  const latest = useLatest({ read, onClose })
  useEffect(() => {
    let isOpen = true
    const end = (answer: ChosenPicture | null) => {
      if (!isOpen) return
      if (answer) setPicture(answer)
      else latest.current.onClose()
    }
    latest.current.read().then(end, (error) => {
      console.error('[import] The picture could not be read:', error)
      end(null)
    })
    return () => {
      isOpen = false
    }
  }, [latest])
  return picture
}

type AwaitingScreenProps = Pick<ComponentProps<typeof Screen>, 'title' | 'icon' | 'framed' | 'onClose'> & {
  fileName: string
}

export function AwaitingScreen({ fileName, onClose, ...head }: AwaitingScreenProps) {
  const { t } = useTranslation()
  return (
    <Screen
      {...head}
      onClose={onClose}
      tools={<ScreenSubtitle>{fileName}</ScreenSubtitle>}
      actions={
        <Button size="large" onClick={onClose}>
          {t('app.uiToolPanel.cancel')}
        </Button>
      }
    >
      <p role="status" className={styles.waiting}>
        <Spinner />
        {t('app.loadedLater.loading')}
      </p>
    </Screen>
  )
}
