/*
 * Shows the dialogs of cards that start a new design or add something to the current one. Two
 * exported wrappers pass translated titles and a table of choices to one shared dialog, which
 * itself translates the headings, labels and blurbs. A click on a card closes the dialog and then
 * sends the card's action over the bridge. What comes back goes no further than the console.
 */
import type { AppAction } from '../../bridge/menu'
import { appBridge } from '../bridge'
import { useHelpContext } from '../help/context-help'
import type { HelpTopic } from '../help/guides'
import { LearnLink } from '../help/LearnLink'
import { useTranslation } from '../localisation'
import { useWindowRoom } from '../theme/window-room'
import { ChoiceCard, Dialog } from '../ui'
import styles from './ChooserModal.module.css'
import { type Choice, IMPORT_CHOICES, NEW_PROJECT_GROUPS } from './choices'

interface ChooserModalProps {
  title: string
  subtitle: string
  /**
   * A heading is a text key and is translated while drawing, whereas `title` and `subtitle` arrive
   * as finished text. A group without a heading gives just its cards.
   */
  groups: readonly { heading?: string; choices: readonly Choice[] }[]
  helpId: HelpTopic
  onClose: () => void
}

/** Cards, each of which runs an action of the application. */
function ChooserModal({ title, subtitle, groups, helpId, onClose }: ChooserModalProps) {
  const { t } = useTranslation()
  useHelpContext(helpId)
  const choose = (action: AppAction) => {
    // Closing comes first, so the dialog doesn't stay open while the action runs. The promise
    // isn't awaited; `runAppAction` catches its own failures, so none is left unhandled.
    onClose()
    void runAppAction(action)
  }
  const { isShallow } = useWindowRoom()
  return (
    <Dialog title={title} width={isShallow ? 820 : 640} closesOnPressOutside onClose={onClose}>
      <p className={styles.subtitle}>
        {subtitle} <LearnLink id={helpId} toIndex />
      </p>
      <div className={styles.cards}>
        {groups.flatMap(({ heading, choices }) => [
          heading && (
            <h3 key={heading} className={styles.heading}>
              {t(heading)}
            </h3>
          ),
          ...choices.map(({ action, icon, label, blurb }) => (
            <ChoiceCard
              key={action}
              icon={icon}
              title={t(label)}
              detail={t(blurb)}
              onClick={() => choose(action)}
            />
          )),
        ])}
      </div>
    </Dialog>
  )
}

/** The main process tells the user of what fails. */
async function runAppAction(action: AppAction) {
  try {
    const answer = await appBridge.runAppAction(action)
    // Failure arrives in two ways: as an answer whose `ok` is false, or as a rejected call, which
    // the catch below logs.
    if (!answer.ok) console.error(`[app-action] ${action}: ${answer.error}`)
  } catch (error) {
    console.error(`[app-action] ${action} failed:`, error)
  }
}

export function NewProjectModal({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation()
  return (
    <ChooserModal
      title={t('app.newProjectModal.newDesign')}
      subtitle={t('app.newProjectModal.startNewDesignNewTab')}
      groups={NEW_PROJECT_GROUPS}
      helpId="newProject"
      onClose={onClose}
    />
  )
}

export function ImportChooserModal({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation()
  return (
    <ChooserModal
      title={t('app.importChooserModal.import')}
      subtitle={t('app.importChooserModal.addCurrentDesign')}
      groups={[{ choices: IMPORT_CHOICES }]}
      helpId="importChooser"
      onClose={onClose}
    />
  )
}
