import { useState } from 'react'
import { EXPORT_FORMATS } from '../../shared/machine-files/formats'
import { useHasGuides } from '../help/has-guides'
import { useTranslation } from '../localisation'
import { Button, classes } from '../ui'
import { OnboardingDialog } from './OnboardingDialog'
import check from './pictures/check.webp'
import exporting from './pictures/export.webp'
import help from './pictures/help.webp'
import shape from './pictures/shape.webp'
import start from './pictures/start.webp'
import welcome from './pictures/welcome.webp'
import styles from './QuickTour.module.css'

interface Slide {
  id: string
  /** Lies in the hoop: the address of a picture of thread. */
  sewn: string
  hasHint?: boolean
}

/** The tour tells of so many formats by their names. */
const NAMED_FORMATS = 4

const SLIDES = [
  { id: 'welcome', sewn: welcome },
  { id: 'start', sewn: start, hasHint: true },
  { id: 'shape', sewn: shape },
  { id: 'check', sewn: check },
  { id: 'export', sewn: exporting, hasHint: true },
  { id: 'help', sewn: help, hasHint: true },
] as const satisfies readonly Slide[]
export type TourSlideId = (typeof SLIDES)[number]['id']
const LAST = SLIDES.length - 1

/** What the application does, in six pages. */
export function QuickTour({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation()
  const [place, setPlace] = useState(0)
  const hasGuides = useHasGuides()
  const { id, sewn, hasHint }: Slide = SLIDES[place]
  const step = (by: number) => setPlace(Math.max(0, Math.min(LAST, place + by)))
  const next = place === 0 ? 'showMe' : place === LAST ? 'startDesigning' : 'next'

  const pressKey = ({ key }: KeyboardEvent) => {
    if (key !== 'ArrowRight' && key !== 'ArrowLeft') return false
    step(key === 'ArrowRight' ? 1 : -1)
    return true
  }
  return (
    <OnboardingDialog
      picture={
        <div className={styles.picture} aria-hidden="true">
          <span key={id} className={styles.hoop}>
            <img src={sewn} alt="" />
          </span>
        </div>
      }
      lead={t(`onboarding.tour.${id}.eyebrow`)}
      title={t(`onboarding.tour.${id}.title`)}
      text={t(`onboarding.tour.${id}.${id === 'help' && !hasGuides ? 'textOfKeys' : 'text'}`, {
        others: EXPORT_FORMATS.length - NAMED_FORMATS,
      })}
      onEscape={onClose}
      onKey={pressKey}
      aside={
        place < LAST && (
          <Button look="quiet" size="large" onClick={onClose}>
            {t('onboarding.tour.skip')}
          </Button>
        )
      }
      actions={
        <>
          <div className={styles.dots} role="tablist" aria-label={t('onboarding.tour.stepsAriaLabel')}>
            {SLIDES.map((slide, n) => (
              <button
                key={slide.id}
                type="button"
                role="tab"
                className={classes(styles.dot, n === place && styles.current)}
                aria-selected={n === place}
                aria-label={t('onboarding.tour.stepAriaLabel', {
                  n: n + 1,
                  title: t(`onboarding.tour.${slide.id}.title`),
                })}
                onClick={() => setPlace(n)}
              />
            ))}
          </div>
          {place > 0 && (
            <Button size="large" onClick={() => step(-1)}>
              {t('onboarding.tour.back')}
            </Button>
          )}
          <Button
            look="primary"
            size="large"
            data-first-focus
            onClick={() => (place === LAST ? onClose() : step(1))}
          >
            {t(`onboarding.tour.${next}`)}
          </Button>
        </>
      }
    >
      <div className={styles.notes}>
        {hasHint && <p className={styles.hint}>{t(`onboarding.tour.${id}.hint`)}</p>}
        {place === LAST && <p>{t('onboarding.tour.replay')}</p>}
      </div>
    </OnboardingDialog>
  )
}
