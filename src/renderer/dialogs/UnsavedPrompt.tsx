/*
 * Waits for a request about unsaved changes, shows it as a dialog with three choices, and sends
 * the chosen one back under the request's id. A picture of the design is drawn alongside and takes
 * the place of a document icon once it is ready. The dialog never waits for it.
 */
import { useEffect, useState } from 'react'
import type { UnsavedChoice, UnsavedPromptRequest } from '../../bridge/dialogs'
import { appBridge } from '../bridge'
import { shownTabId } from '../document/open-designs'
import { Icon, type IconName } from '../icons'
import { RichText, useTranslation } from '../localisation'
import { ChoiceCard, Dialog } from '../ui'
import { getCanvas } from '../view/canvas-handle'
import styles from './UnsavedPrompt.module.css'

/**
 * Drawn in this order. Saving is marked as the usual choice and takes the first focus.
 */
const CHOICES: readonly { choice: UnsavedChoice; icon: IconName; label: string; detail: string }[] = [
  { choice: 'save', icon: 'disk', label: 'unsaved.save', detail: 'unsaved.saveSub' },
  { choice: 'discard', icon: 'bin', label: 'unsaved.discard', detail: 'unsaved.discardSub' },
  { choice: 'cancel', icon: 'turnBack', label: 'unsaved.cancelBtn', detail: 'unsaved.cancelSub' },
]

/** Asks what to do with a design's unsaved changes, whenever the main process wants to know. */
export function UnsavedPrompt() {
  const { t } = useTranslation()
  const [request, setRequest] = useState<UnsavedPromptRequest | null>(null)
  const [preview, setPreview] = useState<string | null>(null)

  // Subscribes once per mount. What the call returns becomes the effect's cleanup.
  useEffect(() => appBridge.onUnsavedPrompt(setRequest), [])
  useEffect(() => {
    // Otherwise the last design's picture would stand beside the new title until another arrived.
    setPreview(null)
    // The canvas is asked for a picture just when the request's tab is the one shown. Another
    // tab's prompt keeps the icon.
    if (!request?.onScreen || request.tabId !== shownTabId()) return
    // The picture may arrive after the request has changed or gone, and must then be dropped.
    let isCurrent = true
    // With no canvas the whole chain is skipped, and a failed drawing is swallowed: either way the
    // icon stays.
    getCanvas()
      ?.toDesignPngDataUrl(1)
      .then(
        (picture) => isCurrent && setPreview(picture),
        () => {},
      )
    return () => {
      isCurrent = false
    }
  }, [request])

  // Stands below the hooks, which have to run on every render.
  if (!request) return null
  const { requestId, title, doing } = request
  // Closing the dialog comes here too, as 'cancel', so a dismissed prompt still gets its answer.
  const answer = (choice: UnsavedChoice) => {
    setRequest(null)
    appBridge.unsavedAnswer(requestId, choice)
  }
  return (
    <Dialog
      key={requestId}
      alert
      icon="warning"
      tone="warning"
      title={t('unsaved.title')}
      onClose={() => answer('cancel')}
    >
      <div className={styles.design}>
        {preview ? (
          <img className={styles.picture} src={preview} alt={t('unsaved.previewAlt', { title })} />
        ) : (
          <span className={styles.picture}>
            <Icon name="document" size={32} />
          </span>
        )}
        <div className={styles.words}>
          <p>
            <RichText textKey="unsaved.hasChanges" values={{ title }} components={[<strong key="title" />]} />
          </p>
          <p className={styles.question}>
            {t('unsaved.beforeDoing', { doing: t(`unsaved.doing.${doing}`) })}
          </p>
        </div>
      </div>
      <div className={styles.choices}>
        {CHOICES.map(({ choice, icon, label, detail }) => (
          <ChoiceCard
            key={choice}
            icon={icon}
            title={t(label)}
            detail={t(detail)}
            usual={choice === 'save'}
            data-first-focus={choice === 'save' || undefined}
            onClick={() => answer(choice)}
          />
        ))}
      </div>
    </Dialog>
  )
}
