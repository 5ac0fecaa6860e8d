import { type MouseEvent, type ReactNode, useEffect, useRef, useState } from 'react'
import { useSelection } from '../../document/selection'
import { useTranslation } from '../../localisation'
import { showNotice } from '../../notices/notices'
import { Button, EnterForm, IconButton, LengthField, NumberField, Popover, Row } from '../../ui'
import type { Refusal } from '../run-action'
import styles from './ActionPanel.module.css'

/** What every panel of the ribbon is opened with. */
export interface PanelProps {
  /** The button that it belongs to. */
  anchor: Element
  onClose: () => void
}

interface ActionPanelProps extends PanelProps {
  title: string
  /** What the action is good for, in a sentence or two. */
  blurb?: string
  children?: ReactNode
}

/**
 * The frame of an action's settings. It stays open while objects are selected on the canvas, and Enter in its fields does the
 * action.
 */
export function ActionPanel({ anchor, onClose, title, blurb, children }: ActionPanelProps) {
  const { t } = useTranslation()
  return (
    <Popover anchor={anchor} onClose={onClose} label={title} stays takesFocus className={styles.panel}>
      <div className={styles.head}>
        <h2>{title}</h2>
        <IconButton icon="close" size="small" label={t('app.preflightPanel.close')} onClick={onClose} />
      </div>
      {blurb && <p className={styles.blurb}>{blurb}</p>}
      <EnterForm className={styles.settings}>{children}</EnterForm>
    </Popover>
  )
}

interface ApplyProps {
  label: string
  busyLabel: string
  isBusy: boolean
  disabled?: boolean
  tip?: string
  run: () => Promise<Refusal>
  onClose: () => void
  /** A second button that closes the panel. */
  cancels?: boolean
}

/** By typing, by the arrow keys, and by a press on a switch or a slider, a field may get just what was missing. */
const CHANGES = ['input', 'keydown', 'click']

/** The foot of a panel: the button that does the action, and why it was not done. */
export function ApplyRow({ label, busyLabel, isBusy, disabled, tip, run, onClose, cancels }: ApplyProps) {
  const { t } = useTranslation()
  const [refusal, setRefusal] = useState<Refusal>(null)
  const selection = useSelection()
  // Other objects may be just what was missing.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the selection is what the reason was about
  useEffect(() => setRefusal(null), [selection])
  const foot = useRef<HTMLDivElement>(null)
  useEffect(() => {
    const form = foot.current?.closest('form')
    const forget = (event: Event) => {
      const isLeaving = event instanceof KeyboardEvent && ['Tab', 'Shift'].includes(event.key)
      const isCopied = (event.target as Element).closest('[role="alert"]')
      if (!isLeaving && !isCopied) setRefusal(null)
    }
    for (const change of CHANGES) form?.addEventListener(change, forget)
    return () => {
      for (const change of CHANGES) form?.removeEventListener(change, forget)
    }
  }, [])
  const isThere = useRef(true)
  useEffect(() => {
    isThere.current = true
    return () => {
      isThere.current = false
    }
  }, [])
  const apply = async ({ currentTarget }: MouseEvent<HTMLButtonElement>) => {
    const unread = currentTarget.form?.querySelector<HTMLInputElement>('[aria-invalid]')
    if (unread) {
      unread.focus()
      setRefusal(t('app.actionPanel.enterNumber'))
      return
    }
    setRefusal(null)
    const reason = await run()
    if (!reason) onClose()
    else if (isThere.current) setRefusal(reason)
    else showNotice({ tool: label, text: reason, kind: 'refused' })
  }
  return (
    <>
      {refusal && (
        <p className={styles.refusal} role="alert">
          {refusal}
        </p>
      )}
      <div ref={foot} className={styles.foot}>
        {cancels && (
          <Button disabled={isBusy} onClick={onClose}>
            {t('app.uiToolPanel.cancel')}
          </Button>
        )}
        <Button type="submit" look="primary" disabled={isBusy || disabled} tip={tip} onClick={apply}>
          {isBusy ? busyLabel : label}
        </Button>
      </div>
    </>
  )
}

/** What the action will come to, or what it still needs. */
export const Summary = ({ children }: { children: ReactNode }) => <p className={styles.summary}>{children}</p>

interface NumberRowProps {
  label: string
  unit?: string
  tip?: string
  value: number
  /** The least and the greatest value, and the step of the arrow keys. */
  range: readonly [min: number, max: number, step: number]
  onChange: (value: number) => void
}

/** A length of the layout, in the unit that the user has chosen. What stitches measure stays in millimetres. */
export const LengthRow = ({
  label,
  tip,
  value,
  range: [minMm, maxMm, step],
  onChange,
}: Omit<NumberRowProps, 'unit'>) => (
  <Row label={label} tip={tip}>
    <LengthField live label={label} valueMm={value} {...{ minMm, maxMm, step }} onCommit={onChange} />
  </Row>
)

export const NumberRow = ({ label, unit, tip, value, range: [min, max, step], onChange }: NumberRowProps) => (
  <Row label={label} tip={tip}>
    <NumberField
      live
      label={label}
      value={value}
      min={min}
      max={max}
      step={step}
      unit={unit}
      onCommit={onChange}
    />
  </Row>
)
