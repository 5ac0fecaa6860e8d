/*
 * Lays out the appearance settings and writes each choice straight to the appearance store, with
 * no step to confirm it. The store's new value then renders the page again, so the tiles, the dark
 * and light switch, the description and the sample follow together. Accent and interface size are
 * left to sections of their own.
 */
import { RichText, useTranslation } from '../localisation'
import { Button, RadioCards, Row, Segments, Toggle } from '../ui'
import { AccentChoice } from './AccentChoice'
import styles from './AppearanceSettings.module.css'
import { setTheme, useAppearance } from './appearance-store'
import { InterfaceScaleSection } from './InterfaceScaleSection'
import { ThemePreview } from './ThemePreview'
import { ACCENTS, type Base, THEMES, themeInfo } from './themes'

/** The settings of how the window looks: theme, accent and size. */
export function AppearanceSettings() {
  const { t } = useTranslation()
  const appearance = useAppearance()
  const theme = themeInfo(appearance.theme)
  // The stored accent has to be one of `ACCENTS`, as its name is read below without a check.
  const accent = ACCENTS.find(({ id }) => id === appearance.accent)!
  // Either condition is enough. It is read while rendering and not listened to, so a change in the
  // system shows at the next render.
  const wantsContrast = matchMedia('(prefers-contrast: more), (forced-colors: active)').matches

  // Each group marks the theme last used on its own base, so both have a marked tile although one
  // theme is in use. With a dark theme on, the light group still marks `lastLight`.
  const tiles = (base: Base) => (
    <RadioCards
      label={t(`settings.appearance.${base}Themes`)}
      columns={5}
      options={THEMES.filter((entry) => entry.base === base).map(({ id, name, tag, blurb, badge }) => ({
        value: id,
        title: name,
        detail: badge ? <strong>{tag}</strong> : tag,
        tip: t('settings.appearance.themeTip', { name, blurb }),
        picture: <ThemePreview id={id} />,
      }))}
      value={base === 'dark' ? appearance.lastDark : appearance.lastLight}
      onChange={setTheme}
    />
  )

  // The dark and light switch returns to the last theme of the chosen base rather than to a fixed
  // one. The blurb's first letter is lowered because it continues a sentence, so "Soft grey" reads
  // "soft grey"; this needs a blurb of at least one character. The sample is `inert`, which keeps
  // it from focus and clicks, so its empty handlers have nothing to do.
  return (
    <div className={styles.settings}>
      <h3>{t('settings.appearance.themeTitle')}</h3>
      <h4>{t('settings.appearance.darkThemes')}</h4>
      {tiles('dark')}
      <h4>{t('settings.appearance.lightThemes')}</h4>
      {tiles('light')}
      <Row label={t('settings.appearance.use')}>
        <Segments
          label={t('settings.appearance.use')}
          options={[
            { value: 'dark', label: t('settings.appearance.dark') },
            { value: 'light', label: t('settings.appearance.light') },
          ]}
          value={theme.base}
          onChange={(base) => setTheme(base === 'dark' ? appearance.lastDark : appearance.lastLight)}
        />
        <span className={styles.hint}>{t('settings.appearance.modeHint')}</span>
      </Row>
      <p>
        <RichText
          textKey="settings.appearance.shown"
          values={{ name: theme.name, blurb: theme.blurb[0].toLowerCase() + theme.blurb.slice(1) }}
          components={[<strong key="name" />]}
        />
      </p>
      {wantsContrast && <p className={styles.hint}>{t('settings.appearance.contrastHint')}</p>}

      <h3>{t('settings.appearance.buttonColour')}</h3>
      <AccentChoice />
      <div className={styles.sample} inert>
        <Button look="primary">{t('settings.appearance.samplePrimary')}</Button>
        <Segments
          label={accent.name}
          options={[
            { value: 'on', label: t('settings.appearance.sampleOn') },
            { value: 'off', label: t('settings.appearance.sampleOff') },
          ]}
          value="on"
          onChange={() => {}}
        />
        <Toggle checked aria-label={accent.name} onChange={() => {}} />
        <strong>{t('settings.appearance.accentWords', { accent: accent.name })}</strong>
      </div>
      <p className={styles.hint}>{t('settings.appearance.accentsHint')}</p>

      <InterfaceScaleSection />
    </div>
  )
}
