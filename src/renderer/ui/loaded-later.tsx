import { type ComponentType, type ReactNode, useEffect, useLayoutEffect, useState } from 'react'
import { loadLaterTexts, useTranslation } from '../localisation'
import { Button } from './Button'
import { Dialog } from './layers/Dialog'
import { Layer } from './layers/Layer'
import styles from './loaded-later.module.css'
import { Progress } from './Progress'

interface Closable {
  onClose: () => void
}

type PropsOf<C> = C extends (props: infer P) => ReactNode ? P & Closable : never

interface LoadedLaterOptions {
  /** A part of the editor itself: its place stays empty meanwhile, and the keys stay where they are. */
  inPlace?: true
}

/**
 * A screen, dialog or panel whose code is loaded when it is first opened, not with the window. The second argument is
 * its name in the module:
 *
 *     const SettingsScreen = loadedLater(() => import('./SettingsScreen'), 'SettingsScreen')
 */
export function loadedLater<M, N extends keyof M>(
  load: () => Promise<M>,
  name: N,
  { inPlace }: LoadedLaterOptions = {},
): (props: PropsOf<M[N]>) => ReactNode {
  let failed: string | undefined
  const part: Part = {
    inPlace,
    load: async (isAgain) => {
      const loading: Promise<M> = isAgain && failed ? import(/* @vite-ignore */ anew(failed)) : load()
      try {
        const [module] = await Promise.all([loading, loadLaterTexts()])
        if (!module[name]) throw new Error(`There is no ${String(name)} in ${failed}`)
        part.Component = module[name] as ComponentType<Closable>
      } catch (error) {
        failed ??= /https?:\/\/\S+\.js/.exec(String(error))?.[0]
        throw error
      }
    },
  }
  return (props) => <LoadedPart part={part} props={props} />
}

/** The browser takes a module that it couldn't fetch once for missing. Under another address it asks for it again. */
const anew = (address: string) => `${address}?again=${Date.now()}`

interface Part extends LoadedLaterOptions {
  /** After it has failed, the user may have it tried again. */
  load(isAgain?: boolean): Promise<void>
  /** Once it is loaded. */
  Component?: ComponentType<Closable>
}

function LoadedPart({ part, props }: { part: Part; props: Closable }) {
  const { Component } = part
  const [state, setState] = useState<'loading' | 'again' | 'loaded' | 'failed'>(
    Component ? 'loaded' : 'loading',
  )
  useEffect(() => {
    if (state !== 'loading' && state !== 'again') return
    let isOpen = true
    part.load(state === 'again').then(
      () => isOpen && setState('loaded'),
      (error) => {
        console.error('[app] A part of the window could not be loaded:', error)
        if (isOpen) setState('failed')
      },
    )
    return () => {
      isOpen = false
    }
  }, [part, state])

  if (Component) return <Component {...props} />
  if (state === 'failed') return <LoadingFailed {...props} onAgain={() => setState('again')} />
  return part.inPlace ? null : <Loading {...props} />
}

function untilThere() {
  let letGo = () => {}
  const isThere = new Promise<void>((resolve) => {
    letGo = resolve
  })
  return { isThere, letGo }
}

/** Seen only when loading takes longer than usual. What is typed meanwhile waits for the part. */
function Loading({ onClose }: Closable) {
  const { t } = useTranslation()
  const [{ isThere, letGo }] = useState(untilThere)
  useLayoutEffect(() => window.desktop?.holdKeys?.(isThere), [isThere])
  // Most parts take the focus in the frame after they were drawn. From then on the keys are theirs at once: a Tab can't wait.
  useLayoutEffect(
    () => () => {
      window.addEventListener('focusin', letGo, { once: true })
      requestAnimationFrame(() => setTimeout(letGo))
    },
    [letGo],
  )
  return (
    <Layer className={styles.loading} onEscape={onClose} sharesKeys>
      <Progress label={t('app.loadedLater.loading')} />
    </Layer>
  )
}

function LoadingFailed({ onClose, onAgain }: Closable & { onAgain: () => void }) {
  const { t } = useTranslation()
  return (
    <Dialog
      alert
      icon="error"
      tone="danger"
      title={t('app.loadedLater.couldNotLoad')}
      onClose={onClose}
      actions={
        <>
          <Button size="large" onClick={() => location.reload()}>
            {t('app.loadedLater.reloadWindow')}
          </Button>
          <Button size="large" look="primary" icon="again" data-first-focus onClick={onAgain}>
            {t('app.loadedLater.tryAgain')}
          </Button>
        </>
      }
    >
      {t('app.loadedLater.designsAreSafe')}
    </Dialog>
  )
}
