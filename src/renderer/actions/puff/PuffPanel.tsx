import { useMemo } from 'react'
import { objectCount } from '../../../shared/document/edits/words'
import { shapesNamed } from '../../../shared/document/named-shapes'
import type { PuffAttributes } from '../../../shared/document/settings/puff-attributes'
import type { Shape } from '../../../shared/document/shape'
import { PUFF_FOAM_MM, puffChecks } from '../../../shared/puff/checks'
import { isPuffShape, puffEligibility } from '../../../shared/puff/eligibility'
import { flatAfterPuff, foamStopIndex, sewPuffLastOrder } from '../../../shared/puff/order'
import { dispatch, edit } from '../../document/edits'
import { getDesign, useDesign } from '../../document/open-designs'
import { useSelection } from '../../document/selection'
import { selectObjects } from '../../editing/select'
import { type TextValues, useTextMemo, useTranslation } from '../../localisation'
import { Button, ColourField, Notice, Row, Select, Toggle } from '../../ui'
import { ActionPanel, type PanelProps, Summary } from '../panel/ActionPanel'
import { PuffChecks } from './PuffChecks'
import styles from './PuffPanel.module.css'

const ids = (shapes: readonly Shape[]) => shapes.map(({ id }) => id)

/** Null takes the puff away. */
const setPuff = (shapeIds: readonly string[], puffAttributes: Partial<PuffAttributes> | null) =>
  void edit({ type: 'SetPuffAttributes', payload: { shapeIds, puffAttributes } })

/** Sets satins up to be sewn over foam, and tells what would tear it. */
export function PuffPanel({ anchor, onClose }: PanelProps) {
  const { t } = useTranslation()
  const shapes = useDesign((design) => design.shapes)
  const selection = useSelection()
  const selected = useMemo(() => shapesNamed(shapes, selection), [shapes, selection])
  const able = selected.filter((shape) => puffEligibility(shape) === 'ok')
  const puffed = able.filter(({ puffAttributes }) => puffAttributes)
  const live = puffed.filter(isPuffShape)
  const fresh = able.filter((shape) => !isPuffShape(shape))
  const warned = useTextMemo(
    () => objectCount(able.filter((shape) => puffChecks(shape).some(({ level }) => level === 'warn'))),
    [selected],
  )
  const all = shapes.filter(isPuffShape)
  const say = (name: string, values?: TextValues) => t(`app.puffToolPanel.${name}`, values)
  /** A button's label, with the objects that it would change. */
  const counted = (name: string, shapes: readonly Shape[]) =>
    shapes.length ? say(`${name}Count`, { count: objectCount(shapes) }) : say(name)

  const status = () => {
    if (!selected.length) {
      return all.length ? say('setUp', { count: objectCount(all) }) : say('selectSatinsPuffSatinColumns')
    }
    const cannot = objectCount(selected.filter((shape) => !able.includes(shape)))
    const fit = objectCount(able) - warned
    const states = [
      (fit > 0 || !warned) && say('canPuff', { count: fit }),
      warned > 0 && say('warned', { count: warned }),
      live.length > 0 && say('isSetUp', { count: objectCount(live) }),
      cannot > 0 && say('cannotPuff', { count: cannot }),
    ]
    return say('selected', { count: objectCount(selected), states: states.filter(Boolean).join(', ') })
  }

  return (
    <ActionPanel anchor={anchor} onClose={onClose} title={say('3dPuff')} blurb={say('blurb')}>
      <Summary>{status()}</Summary>
      <div className={styles.buttons}>
        <Button
          type="submit"
          size="small"
          look="primary"
          disabled={!fresh.length}
          tip={say(fresh.length ? 'setSelectedSatinsUp3D' : 'selectSatinNotPuffYet')}
          onClick={() => setPuff(ids(fresh), { enabled: true })}
        >
          {counted('setUpPuff', fresh)}
        </Button>
        <Button
          size="small"
          disabled={!puffed.length}
          tip={say(puffed.length ? 'backOrdinarySatinSewnExactly' : 'selectPuffObject')}
          onClick={() => setPuff(ids(puffed), null)}
        >
          {counted('removePuff', puffed)}
        </Button>
        {all.length > 0 && (
          <Button
            size="small"
            tip={say('selectEveryPuffObjectDesign')}
            onClick={() => selectObjects(ids(all))}
          >
            {say('selectPuffLength', { length: objectCount(all) })}
          </Button>
        )}
      </div>
      {live.length > 0 && <FoamRows shapes={live} />}
      <SewingOrderWarning shapes={shapes} />
      <PuffChecks shapes={selected} />
    </ActionPanel>
  )
}

/** The first object's foam is shown; a change goes to all of them. */
function FoamRows({ shapes }: { shapes: readonly Shape[] }) {
  const { t } = useTranslation()
  const { foamMm, foamColor, capEnds, foamStop, perforate } = shapes[0].puffAttributes!
  const set = (change: Partial<PuffAttributes>) => setPuff(ids(shapes), change)
  const isLaidBeforeStart = useDesign((design) => foamStopIndex(design.shapes) < 0)
  const thicknesses = [...new Set([...PUFF_FOAM_MM, foamMm])].sort((a, b) => a - b)
  return (
    <div className={styles.foam}>
      <Row label={t('app.puffToolPanel.foam')}>
        <Select
          wide
          label={t('app.puffToolPanel.foam')}
          options={thicknesses.map((mm) => ({ value: mm, label: t('app.puffToolPanel.mmMmThick', { mm }) }))}
          value={foamMm}
          onChange={(mm) => set({ foamMm: mm })}
        />
        <ColourField
          label={t('app.puffToolPanel.foam')}
          tip={t('app.puffToolPanel.foamSColourProductionSheet')}
          value={foamColor}
          onCommit={(color) => set({ foamColor: color })}
        />
      </Row>
      <Toggle
        label={t('app.puffToolPanel.capColumnEnds')}
        tip={t('app.puffToolPanel.shortSatinAcrossEachOpen')}
        checked={capEnds}
        onChange={(on) => set({ capEnds: on })}
      />
      <Toggle
        label={t('app.puffToolPanel.stopLayFoam')}
        tip={t('app.puffToolPanel.machineStopsBeforeFirstPuff')}
        checked={foamStop}
        onChange={(on) => set({ foamStop: on })}
      />
      {foamStop && isLaidBeforeStart && <Summary>{t('app.puffToolPanel.layFoamBeforeStart')}</Summary>}
      <Toggle
        label={t('app.puffToolPanel.perforationRun')}
        tip={t('app.puffToolPanel.runningStitchRoundOutlineSewn')}
        checked={perforate}
        onChange={(on) => set({ perforate: on })}
      />
    </div>
  )
}

/** What is flat must sew before the foam is laid. */
function SewingOrderWarning({ shapes }: { shapes: readonly Shape[] }) {
  const { t } = useTranslation()
  const { length } = useMemo(() => flatAfterPuff(shapes), [shapes])
  if (!length) return null
  const sewLast = () => {
    const order = sewPuffLastOrder(getDesign().shapes)
    if (order) void dispatch({ type: 'ReorderShapes', payload: { order } })
  }
  return (
    <Notice
      kind="warning"
      className={styles.warning}
      actions={
        <Button size="small" tip={t('app.puffToolPanel.moveEveryPuffObjectEnd')} onClick={sewLast}>
          {t('app.puffToolPanel.sewPuffLast')}
        </Button>
      }
    >
      {t('app.puffToolPanel.flatAfterFoam', { count: length })}
    </Notice>
  )
}
