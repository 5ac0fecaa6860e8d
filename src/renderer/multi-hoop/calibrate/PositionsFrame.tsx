import { type ReactNode, useState } from 'react'
import type { MultiPositionSpec } from '../../../shared/document/multi-hoop-layout'
import { trimMm } from '../../../shared/geometry/units'
import { writtenDate } from '../../../shared/localisation'
import { useDesign } from '../../document/open-designs'
import { isCalibrated, type Offset, sameCorrections, withCalibration } from '../../frames/calibrations'
import { addPositionsFrame } from '../../frames/positions-frames'
import { frameLibrary } from '../../frames/stored-frames'
import { useTranslation } from '../../localisation'
import { Button, Notice } from '../../ui'
import type { HoopChoice } from '../hoop-choices'
import type { LayingOut } from '../laying-out/use-laying-out'
import { CalibratePanel } from './CalibratePanel'
import styles from './calibrate.module.css'
import { OwnFrameForm } from './OwnFrameForm'
import { openSewOut } from './sew-out'

/** How the positions of the chosen frame are spaced, and how they are measured; or a frame of the user's own. */
export function PositionsFrame({ laying }: { laying: LayingOut }) {
  const { t } = useTranslation()
  const { choice, layOut } = laying
  const [opened, setOpened] = useState<'calibrate' | 'ownFrame' | null>(null)
  const close = () => setOpened(null)
  const opener = (form: 'calibrate' | 'ownFrame') => ({
    'aria-expanded': opened === form,
    onClick: () => setOpened(opened === form ? null : form),
  })

  const saveCalibration = (frameId: string, corrections: Offset[] | null) => {
    const calibration = corrections && { corrections, at: new Date().toISOString() }
    frameLibrary.set(withCalibration(frameLibrary.get(), frameId, calibration))
    close()
    layOut({})
  }
  const saveOwnFrame = (name: string, positions: MultiPositionSpec) => {
    const { library, frame } = addPositionsFrame(frameLibrary.get(), name, positions, `custom-${Date.now()}`)
    frameLibrary.set(library)
    close()
    layOut({ kind: 'multiPosition', hoopId: `mp:${frame.id}`, fixed: {}, settings: { marks: false } })
  }
  return (
    <div className={styles.frame}>
      {choice?.positions && (
        <>
          <Spacing choice={choice} />
          <StaleCalibration laying={laying} />
          <div className={styles.buttons}>
            <Button tip={t('multiHoop.calibrationSewOutTitle')} onClick={() => openSewOut(choice, laying)}>
              {t('multiHoop.calibrationSewOut')}
            </Button>
            <Button tip={t('multiHoop.calibrateTitle')} {...opener('calibrate')}>
              {t('multiHoop.calibrate')}
            </Button>
          </div>
          {opened === 'calibrate' && choice.frameId && (
            <CalibratePanel
              key={choice.frameId}
              count={choice.positions.count}
              known={choice.corrections}
              onSave={(corrections) => saveCalibration(choice.frameId!, corrections)}
              onClose={close}
            />
          )}
        </>
      )}
      <Button wide tip={t('multiHoop.ownFrameTitle')} {...opener('ownFrame')}>
        {t('multiHoop.ownFrame')}
      </Button>
      {opened === 'ownFrame' && <OwnFrameForm onSave={saveOwnFrame} onClose={close} />}
    </div>
  )
}

function Spacing({ choice: { positions, corrections, calibratedAt } }: { choice: HoopChoice }) {
  const { t } = useTranslation()
  const { count, stepMm, axis, rotating, inferred } = positions!
  const calibration = isCalibrated(corrections)
    ? t('multiHoop.calibratedOn', { date: dayOf(calibratedAt) })
    : t(inferred ? 'multiHoop.spacingInferred' : 'multiHoop.notCalibrated')
  return (
    <Note>
      {t('multiHoop.positionsDesc', {
        count,
        step: trimMm(stepMm),
        direction: t(`multiHoop.direction.${axis}`),
        rotating: rotating ? t('multiHoop.rotatingClause') : '',
      })}{' '}
      {calibration}
    </Note>
  )
}

/** "5 Mar 2026", in every language. */
function dayOf(at = ''): string {
  const date = new Date(at)
  return Number.isNaN(date.getTime()) ? '' : writtenDate(date, 'en-GB', { dateStyle: 'medium' })
}

/** The design's own layout, still as it was, was made before the frame was last measured. */
function StaleCalibration({ laying: { layout, choice, layOut } }: { laying: LayingOut }) {
  const { t } = useTranslation()
  const own = useDesign(({ multiHoop }) => multiHoop)
  const isStale =
    own?.kind === 'multiPosition' &&
    own === layout &&
    own.frameId === choice?.frameId &&
    !sameCorrections(own.corrections, choice?.corrections)
  if (!isStale) return null
  return (
    <Notice
      kind="warning"
      actions={<Button onClick={() => layOut({})}>{t('multiHoop.staleCalAction')}</Button>}
    >
      {t('multiHoop.staleCal')}
    </Notice>
  )
}

/** Tells what to do with a design that is the sew-out of a frame. */
export function SewOutNote() {
  const { t } = useTranslation()
  const layout = useDesign(({ multiHoop }) => multiHoop)
  if (!layout?.calibration) return null
  return (
    <Note>{t('multiHoop.calibrationSewOutNote', { name: layout.hoop.name ?? t('multiHoop.itsFrame') })}</Note>
  )
}

const Note = ({ children }: { children: ReactNode }) => <p className={styles.note}>{children}</p>
