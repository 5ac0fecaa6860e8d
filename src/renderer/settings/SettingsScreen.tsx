/*
 * Shows the settings as a list of tabs beside the open page, with a search field above the list
 * and the reset below it. The id in page decides which entry of content is mounted. Choosing a tab
 * stores that id for the next opening, whereas a page that the search turns up is shown without
 * being stored. The screen also holds whether the reset question is open, so that choosing a tab
 * can close it, while Reset itself keeps the note that follows a reset.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { useHelpContext } from '../help/context-help'
import { Icon } from '../icons'
import { useTranslation } from '../localisation'
import { UnwrittenNotice } from '../notices/UnwrittenNotice'
import { AppearanceSettings } from '../theme/AppearanceSettings'
import { Button, roveChoices, Screen, ScrollArea, TextField } from '../ui'
import { CanvasPage } from './CanvasPage'
import { FilesPage } from './FilesPage'
import { GeneralPage } from './GeneralPage'
import { NewDesignsPage } from './NewDesignsPage'
import { matchingPages, rememberedPage, rememberPage, SETTINGS_PAGES, type SettingsPageId } from './pages'
import { Question } from './Question'
import { resetToDefaults } from './reset'
import { SettingsCard } from './Setting'
import styles from './SettingsScreen.module.css'
import { SettingsShortcuts } from './ShortcutsPage'
import { ThreadChartsPage } from './ThreadChartsPage'
import { SettingsAbout } from './UpdatesPage'

/** How long the screen says that the defaults are back. */
const RESET_NOTE_MS = 3500

/**
 * Without a page the screen starts on the stored one, and where none is stored or readable, on
 * general.
 */
interface SettingsScreenProps {
  /** It stays the page of the user's choice afterwards. */
  page?: SettingsPageId
  onClose: () => void
}

/** Everything that the user can set for the application, on pages with a search. */
export function SettingsScreen({ page: asked, onClose }: SettingsScreenProps) {
  const { t } = useTranslation()
  useHelpContext('settings')
  // The initialiser runs at mounting, so localStorage is not read again with each render.
  const [page, setPage] = useState(() => asked ?? rememberedPage())
  const [search, setSearch] = useState('')
  const [isResetting, setIsResetting] = useState(false)
  const body = useRef<HTMLDivElement>(null)
  // A blank search has no terms and so matches all pages: the list starts complete.
  const found = matchingPages(search, t)

  // rememberPage returns nothing, so React gets undefined here with or without a page, and takes
  // it as no cleanup.
  useEffect(() => asked && rememberPage(asked), [asked])
  // biome-ignore lint/correctness/useExhaustiveDependencies: another page starts at its top
  useEffect(() => void body.current?.scrollTo(0, 0), [page])

  // The search stays as it is, so the user can try one found page after another. An open reset
  // question is dropped, since the user has turned to something else.
  const choose = (id: SettingsPageId) => {
    setPage(id)
    rememberPage(id)
    setIsResetting(false)
  }
  // The pages are matched against the new text here, because found still belongs to the search of
  // this render. The open page stays if it is among them; otherwise the first one opens. With
  // canvas open and general and files matching, general is shown. Where nothing matches, the page
  // stays although the list is empty.
  const lookFor = (text: string) => {
    setSearch(text)
    const pages = matchingPages(text, t)
    if (pages.length && !pages.includes(page)) setPage(pages[0])
  }

  // These are elements, not mounted components: the one under the open page's id is put into the
  // tree below, and leaving a page drops the state that it kept in itself. The Record type demands
  // an entry for every id in SETTINGS_PAGES.
  const content: Record<SettingsPageId, ReactNode> = {
    general: <GeneralPage />,
    appearance: (
      <SettingsCard>
        <div className={styles.appearance}>
          <AppearanceSettings />
        </div>
      </SettingsCard>
    ),
    canvas: <CanvasPage />,
    newDesigns: <NewDesignsPage />,
    files: <FilesPage />,
    threadCharts: <ThreadChartsPage />,
    shortcuts: <SettingsShortcuts />,
    about: <SettingsAbout />,
  }

  // The selected tab alone has tabIndex 0, so Tab enters the list there and roveChoices handles
  // the keys within it. This needs the open page to be listed whenever something is found, which
  // lookFor and choose see to.
  return (
    <Screen title={t('settings.title')} icon="settings" onClose={onClose}>
      <div className={styles.room}>
        <nav className={styles.side}>
          <TextField
            label={t('settings.pages.search')}
            icon="search"
            placeholder={t('settings.pages.search')}
            clearLabel={t('settings.pages.clearSearch')}
            value={search}
            onChange={lookFor}
          />
          <div className={styles.list}>
            <ScrollArea>
              <div
                className={styles.pages}
                role="tablist"
                aria-orientation="vertical"
                onKeyDown={(event) => roveChoices(event, '[role="tab"]')}
              >
                {SETTINGS_PAGES.filter(({ id }) => found.includes(id)).map(({ id, icon }) => (
                  <button
                    key={id}
                    type="button"
                    role="tab"
                    className={styles.page}
                    aria-selected={id === page}
                    tabIndex={id === page ? 0 : -1}
                    onClick={() => choose(id)}
                  >
                    <Icon name={icon} />
                    <span className={styles.name}>{t(`settings.pages.${id}.name`)}</span>
                    <span className={styles.about}>{t(`settings.pages.${id}.description`)}</span>
                  </button>
                ))}
                {!found.length && (
                  <p className={styles.about} role="status">
                    {t('settings.pages.nothingFound')}
                  </p>
                )}
              </div>
            </ScrollArea>
          </div>
          <Reset isAsking={isResetting} onAsk={setIsResetting} />
        </nav>
        <ScrollArea ref={body}>
          <div className={styles.content} role="tabpanel" aria-label={t(`settings.pages.${page}.name`)}>
            {/* The one over the canvas lies behind this screen. */}
            <UnwrittenNotice />
            {content[page]}
          </div>
        </ScrollArea>
      </div>
    </Screen>
  )
}

/** Puts every setting back, once the user has confirmed it. */
function Reset({ isAsking, onAsk }: { isAsking: boolean; onAsk: (asks: boolean) => void }) {
  const { t } = useTranslation()
  // Reset stays mounted while the question takes the button's place, so this survives until the
  // button returns with its note.
  const [isDone, setIsDone] = useState(false)
  useEffect(() => {
    if (!isDone) return
    const timer = setTimeout(() => setIsDone(false), RESET_NOTE_MS)
    // Leaving the screen before the time is up stops the timer with it.
    return () => clearTimeout(timer)
  }, [isDone])

  if (!isAsking) {
    // The status element is there even while it is empty, because screen readers announce a change
    // within a live region more reliably than a region that appears with its text.
    return (
      <div className={styles.reset}>
        <Button look="quiet" onClick={() => onAsk(true)}>
          {t('settings.reset.button')}
        </Button>
        <span role="status">{isDone && t('settings.reset.done')}</span>
      </div>
    )
  }
  return (
    <Question
      className={styles.reset}
      text={t('settings.reset.question')}
      keep={t('settings.reset.cancel')}
      confirm={t('settings.reset.confirm')}
      onKeep={() => onAsk(false)}
      onConfirm={() => {
        // The reset comes first: if it throws, the question stays and the screen does not claim
        // that the defaults are back.
        resetToDefaults()
        onAsk(false)
        setIsDone(true)
      }}
    />
  )
}
