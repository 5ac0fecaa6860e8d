/*
 * Lets the user tick other open designs and choose where their objects go, then asks the main
 * process to merge them. Before the request, pending edits of the front design and of each chosen
 * one are awaited. A successful answer closes the dialog, while a refusal or an exception is shown
 * in it and leaves the choices as they are for another attempt.
 */
import { type MouseEvent, useState } from 'react'
import type { MergeTarget } from '../../bridge/tabs'
import { appBridge } from '../bridge'
import { everythingHandedIn } from '../document/edits-in-turn'
import { useShownTabId, useTabs } from '../document/open-designs'
import { useTranslation } from '../localisation'
import { Button, Checkbox, Dialog, Notice, RadioCards } from '../ui'
import styles from './MergeDesignsDialog.module.css'

/** Brings the objects of other open designs into the one in front, or into a copy of it. */
export function MergeDesignsDialog({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation()
  const tabs = useTabs()
  const frontId = useShownTabId()
  const title = tabs.find(({ id }) => id === frontId)?.title
  const others = tabs.filter(({ id }) => id !== frontId)
  // A sole other design starts out ticked. The initialiser runs for the first render only, so a
  // design opened later starts unticked.
  const [ticked, setTicked] = useState<ReadonlySet<string>>(
    () => new Set(others.length === 1 ? [others[0].id] : []),
  )
  const [into, setInto] = useState<MergeTarget>('active')
  const [isBusy, setBusy] = useState(false)
  const [error, setError] = useState<string | null>(null)
  // Filtered from the open tabs rather than read from `ticked`: the id of a design closed
  // meanwhile drops out, and the order is that of the tabs, not of the ticking.
  const chosen = others.filter(({ id }) => ticked.has(id)).map(({ id }) => id)

  // Builds a new set each time, because React would not render again for the same set changed in
  // place.
  const toggle = (id: string, on: boolean) =>
    setTicked(new Set(on ? [...ticked, id] : [...ticked].filter((other) => other !== id)))

  // The button is taken out of the event right away, since React clears `currentTarget` once the
  // handler has returned at its first `await`.
  const merge = async ({ currentTarget }: MouseEvent) => {
    setBusy(true)
    setError(null)
    try {
      // The design in front is waited for too, even when the result goes to a new tab. If one of
      // these promises rejects, no merge is requested.
      await Promise.all([frontId, ...chosen].map((id) => everythingHandedIn(id)))
      // The user has closed the dialog meanwhile.
      if (!currentTarget.isConnected) return
      // From here on closing the dialog no longer holds the merge back.
      const answer = await appBridge.mergeDesigns(chosen, into)
      if (answer.ok) onClose()
      else setError(answer.error || t('designTabs.merge.failed'))
    } catch (failure) {
      // Exceptions from the waiting and from the request both end here, beside the refusals
      // handled above.
      setError((failure as Error).message)
    }
    // Needed after a failure, so that the button can be pressed again.
    setBusy(false)
  }

  // Two or more ticked designs are counted in the label; one, or none, gets the plain wording.
  const label = isBusy
    ? t('designTabs.merge.merging')
    : chosen.length > 1
      ? t('designTabs.merge.mergeN', { count: chosen.length })
      : t('designTabs.merge.go')
  return (
    <Dialog
      title={t('designTabs.merge.title')}
      width={480}
      closesOnPressOutside
      onClose={onClose}
      actions={
        <>
          <Button size="large" onClick={onClose}>
            {t('designTabs.merge.cancel')}
          </Button>
          <Button
            size="large"
            look="primary"
            data-first-focus
            disabled={!chosen.length || isBusy}
            onClick={merge}
          >
            {label}
          </Button>
        </>
      }
    >
      <p className={styles.subtitle}>{t('designTabs.merge.subtitle')}</p>
      <h3 className={styles.heading}>{t('designTabs.merge.bringIn')}</h3>
      {others.length ? (
        <div className={styles.designs}>
          {others.map((tab) => (
            <Checkbox
              key={tab.id}
              label={
                <>
                  {tab.title}
                  {tab.dirty && <span className={styles.unsaved}>{t('designTabs.merge.unsaved')}</span>}
                </>
              }
              checked={ticked.has(tab.id)}
              onChange={(on) => toggle(tab.id, on)}
            />
          ))}
        </div>
      ) : (
        <p className={styles.subtitle}>{t('designTabs.merge.noneOpen')}</p>
      )}
      <h3 className={styles.heading}>{t('designTabs.merge.into')}</h3>
      <RadioCards
        label={t('designTabs.merge.into')}
        value={into}
        onChange={setInto}
        options={[
          {
            value: 'active',
            title: t('designTabs.merge.thisDesign', { title: title ?? '' }),
            detail: t('designTabs.merge.thisDesignHint'),
          },
          {
            value: 'newTab',
            title: t('designTabs.merge.newTab'),
            detail: title
              ? t('designTabs.merge.newTabHint', { title })
              : t('designTabs.merge.newTabHintNoTitle'),
          },
        ]}
      />
      {error && (
        <Notice kind="error" className={styles.error}>
          {error}
        </Notice>
      )}
    </Dialog>
  )
}
