import { useEffect, useState } from 'react'
import { useStore } from 'zustand'
import { LearnLink } from '../../help/LearnLink'
import { Icon } from '../../icons'
import { useTranslation } from '../../localisation'
import { setPreferences, usePreferences } from '../../preferences/preferences'
import { LibraryShapeIcon } from '../../shape-library/LibraryShapeIcon'
import { useDraft, useTool } from '../../tools'
import { getToolState, goOn } from '../../tools/hand'
import { ghost } from '../../tools/place-shape/dragging-out'
import { isTooSmall } from '../../tools/place-shape/placing-shape'
import { storedChoice } from '../../tools/stored-choice'
import { snapsToEdges, TOOLS } from '../../tools/tool-table'
import { Button, classes, IconButton, platformText } from '../../ui'
import { useHints } from '../use-hints'
import { CornerRadius } from './CornerRadius'
import styles from './DockDrawer.module.css'
import { hintSegments } from './hint-segments'
import { SnapSwitch } from './SnapSwitch'

const allTips = storedChoice(
  'korvex.canvasDock.tips',
  (text) => text === 'all',
  (all) => (all ? 'all' : 'one'),
)

const HIDDEN_NOTE_MS = 5000

/** What the tool in hand asks for, and its options. */
export function DockDrawer() {
  const { t } = useTranslation()
  const tool = useTool()
  const draft = useDraft()
  const lines = useHints()
  const { toolTips } = usePreferences()
  const showsAll = allTips.use()
  const [wereHidden, setWereHidden] = useState(false)
  useEffect(() => {
    if (!wereHidden || toolTips) return
    const timer = setTimeout(() => setWereHidden(false), HIDDEN_NOTE_MS)
    return () => clearTimeout(timer)
  }, [wereHidden, toolTips])

  const hints = toolTips ? lines : []
  const facts = tool && TOOLS[tool]
  const canSnap = tool !== null && snapsToEdges(tool)
  const placed = draft?.kind === 'presetShape' ? draft.shape : null
  const isSmall = useStore(ghost, ({ frame }) => !!placed && !!frame && isTooSmall(placed, frame))
  const canFinish = draft?.kind === 'outline' || (draft?.kind === 'punch' && draft.clicks.length >= 4)
  const hasOptions = canSnap || canFinish || placed?.id === 'roundedRect' || isSmall
  if (!facts || !(hints.length || hasOptions)) {
    if (!wereHidden || toolTips) return null
    return (
      <div className={styles.hidden} role="status">
        {t('app.canvasDock.tipsHidden')}
      </div>
    )
  }

  const hide = () => {
    setWereHidden(true)
    setPreferences({ toolTips: false }).catch((error) =>
      console.error('[prefs] The choice was not kept:', error),
    )
  }
  const name = placed ? t('app.dockToolName.placePlacing', { placing: placed.label }) : t(facts.name)
  const isFolded = !showsAll && hints.length > 1
  return (
    <section key={tool} className={styles.drawer} aria-label={t('app.canvasDock.vTipsOptions', { v: name })}>
      <header className={classes(styles.head, hasOptions && styles.withOptions)}>
        <h2 className={styles.title}>
          {placed ? <LibraryShapeIcon shape={placed} size={16} /> : facts.icon && <Icon name={facts.icon} />}
          {name}
        </h2>
        <LearnLink id={tool} compact />
        {canSnap && <SnapSwitch />}
        {placed?.id === 'roundedRect' && <CornerRadius />}
        {(isFolded || hints.length === 1) && <Hint text={hints[0]} />}
        {canFinish && (
          <Button size="small" look="primary" keepFocus onClick={() => goOn(getToolState().finish?.())}>
            {t('app.canvasDock.finish')}
          </Button>
        )}
        {hints.length > 1 && (
          <Button
            size="small"
            look="quiet"
            keepFocus
            aria-expanded={showsAll}
            tip={t(showsAll ? 'app.canvasDock.showOnlyFirstLineTips' : 'app.canvasDock.showAllToolSTips')}
            onClick={() => allTips.set(!showsAll)}
          >
            {t(showsAll ? 'app.canvasDock.fewerTips' : 'app.canvasDock.allTips')}
          </Button>
        )}
        {hints.length > 0 && (
          <IconButton
            size="small"
            icon="close"
            keepFocus
            label={t('app.canvasDock.hideToolTips')}
            tip={t('app.canvasDock.hideToolTipsToolS')}
            onClick={hide}
          />
        )}
      </header>
      {isSmall && (
        <p className={styles.warning}>
          {t('app.canvasDock.ghostTooSmall', { mm: placed!.minSizeMm!.toFixed() })}
        </p>
      )}
      {showsAll && hints.length > 1 && (
        <ul className={styles.hints}>
          {hints.map((text) => (
            <li key={text}>
              <Hint text={text} />
            </li>
          ))}
        </ul>
      )}
    </section>
  )
}

/** A line with the keys that it names drawn as keys. */
const Hint = ({ text }: { text: string }) => (
  <span className={styles.hint}>
    {hintSegments(platformText(text)).map(({ text: part, isKey }, i) => {
      const key = `${i}${part}`
      return isKey ? <kbd key={key}>{part}</kbd> : <span key={key}>{part}</span>
    })}
  </span>
)
