/*
 * Shows the accents as a radio group in which a click stores the choice through `setAccent`, and
 * the store's new value moves the tick. Only the chosen swatch can be reached with Tab; key
 * presses in the group go to `roveChoices`.
 */
import { Icon } from '../icons'
import { useTranslation } from '../localisation'
import { roveChoices, tipAttributes } from '../ui'
import styles from './AccentChoice.module.css'
import { setAccent, useAppearance } from './appearance-store'
import { ACCENTS } from './themes'

/** The accents as swatches, each as it looks on the current base. */
export function AccentChoice() {
  const { t } = useTranslation()
  const { accent } = useAppearance()
  return (
    <div
      className={styles.accents}
      role="radiogroup"
      aria-label={t('settings.appearance.buttonColour')}
      onKeyDown={roveChoices}
    >
      {ACCENTS.map(({ id, name, badge }) => {
        // The badge in lower case is the last part of the translation key, so each badge in
        // `ACCENTS` needs an entry under it. An accent without one gets its bare name as the tip.
        const badgeText = badge && t(`settings.appearance.badges.${badge.toLowerCase()}`)
        return (
          // biome-ignore lint/a11y/useSemanticElements: one of the kit's choices
          <button
            key={id}
            type="button"
            role="radio"
            className={styles.accent}
            data-accent-preview={id}
            aria-checked={id === accent}
            tabIndex={id === accent ? 0 : -1}
            onClick={() => setAccent(id)}
            {...tipAttributes({
              tip: badgeText ? t('settings.appearance.accentTip', { name, badge: badgeText }) : name,
            })}
          >
            <span className={styles.colour}>{id === accent && <Icon name="tick" />}</span>
            {name}
          </button>
        )
      })}
    </div>
  )
}
