/*
 * Lists the shortcuts from SHORTCUT_GROUPS, one card to a group and one row to a shortcut. It
 * binds no keys itself, so a change in the table alters what is told here.
 */
import { useTranslation } from '../localisation'
import { keyWords, MOD } from '../ui'
import { SettingsCard } from './Setting'
import styles from './ShortcutsPage.module.css'
import { SHORTCUT_GROUPS } from './shortcuts'

/** What the keys and the mouse do. */
export function SettingsShortcuts() {
  const { t } = useTranslation()
  // A shortcut without keys takes its wording from the translations, with MOD filled in. The
  // result is cut at " + ", so "A + B" becomes two key caps.
  return (
    <>
      {SHORTCUT_GROUPS.map(({ name, shortcuts }) => (
        <SettingsCard key={name} title={t(`settings.shortcuts.groups.${name}`)}>
          <dl className={styles.list}>
            {shortcuts.map(({ keys, keyText, what }) => (
              <div key={`${keys ?? keyText} ${what}`} className={styles.row}>
                <dt>
                  {keyWords(keys ?? t(`settings.shortcuts.keys.${keyText}`, { mod: MOD }))
                    .split(' + ')
                    .map((cap) => (
                      <kbd key={cap}>{cap}</kbd>
                    ))}
                </dt>
                <dd>{t(`settings.shortcuts.what.${what}`)}</dd>
              </div>
            ))}
          </dl>
        </SettingsCard>
      ))}
      <p className={styles.hint}>{t('settings.shortcuts.menuHint')}</p>
    </>
  )
}
