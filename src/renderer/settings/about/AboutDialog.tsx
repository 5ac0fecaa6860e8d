/*
 * Shows a dialog with two faces: the application with its version and web site, and the licences
 * of what it contains. One flag switches the title, the width, the side button and the content
 * together. The licences are fetched when their face is mounted, so opening the dialog alone does
 * not load them, and coming back to them reads them again.
 */
import { useEffect, useState } from 'react'
import { version } from '../../../../package.json'
import { BrandMark, BrandWordmark } from '../../brand/Brand'
import { useTranslation } from '../../localisation'
import { Button, Dialog } from '../../ui'
import { useWebSite } from '../use-web-site'
import styles from './AboutDialog.module.css'
import { type Licence, readLicences } from './licences'

/** Tells what the application is, and what it is made of. */
export function AboutDialog({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation()
  // Kept in the dialog, so it opens on the first face each time it is mounted.
  const [showsLicences, setShowsLicences] = useState(false)
  return (
    <Dialog
      title={t(showsLicences ? 'brand.about.titleLicences' : 'brand.about.title')}
      width={showsLicences ? 640 : 440}
      closesOnPressOutside
      onClose={onClose}
      aside={
        <Button size="large" onClick={() => setShowsLicences(!showsLicences)}>
          {t(showsLicences ? 'brand.about.back' : 'brand.about.licences')}
        </Button>
      }
      actions={
        <Button size="large" look="primary" data-first-focus onClick={onClose}>
          {t('brand.about.close')}
        </Button>
      }
    >
      {showsLicences ? <Licences /> : <About />}
    </Dialog>
  )
}

function About() {
  const { t } = useTranslation()
  // Without a web site the button is left out. This also guards the URL constructor below, which
  // throws on text that is no absolute address.
  const webSite = useWebSite()
  return (
    <div className={styles.about}>
      <BrandMark size={88} />
      <BrandWordmark size={22} />
      <p>{t('brand.version', { version })}</p>
      <p className={styles.tagline}>{t('brand.about.tagline')}</p>
      {webSite && (
        <Button tip={t('brand.about.siteTitle')} onClick={() => window.open(webSite)}>
          {new URL(webSite).host}
        </Button>
      )}
    </div>
  )
}

/**
 * The sections in their order. A null heading leaves the faces directly under the opening text.
 * The first kind of each group serves as its React key, so no two groups may start with the same
 * one.
 */
const GROUPS = [
  { kinds: ['drawnFace', 'outlineFace'], heading: null },
  { kinds: ['typeface'], heading: 'brand.about.interfaceFonts' },
  { kinds: ['library'], heading: 'brand.about.openSourceLibs' },
] as const satisfies { kinds: Licence['kind'][]; heading: string | null }[]

function Licences() {
  const { t } = useTranslation()
  const [licences, setLicences] = useState<readonly Licence[]>([])
  useEffect(() => {
    // If reading fails, the list stays empty: the headings and the surrounding texts still show,
    // and the error goes to the console.
    readLicences().then(setLicences, (error) => console.error('[about] The licences did not come:', error))
  }, [])
  // The kinds are compared with some, because includes on these literal tuples would not accept
  // the wider type of kind. Within the first group, kind then decides which sentence goes with
  // madeFrom.
  return (
    <div className={styles.licences}>
      <p>{t('brand.about.lede')}</p>
      {GROUPS.map(({ kinds, heading }) => (
        <section key={kinds[0]}>
          {heading && <h3>{t(heading)}</h3>}
          {licences
            .filter(({ kind }) => kinds.some((one) => one === kind))
            .map(({ kind, name, madeFrom, licence, text }) => (
              <div key={name} className={styles.component}>
                <strong>{name}</strong>
                {madeFrom && (
                  <p>
                    {t(kind === 'drawnFace' ? 'brand.about.drawnFace' : 'brand.about.outlineFace', {
                      madeFrom,
                    })}
                  </p>
                )}
                <details>
                  <summary>{t('brand.about.noticeAndLicence', { licence })}</summary>
                  <pre data-selectable>{text}</pre>
                </details>
              </div>
            ))}
        </section>
      ))}
      <p>{t('brand.about.shellNote')}</p>
    </div>
  )
}
