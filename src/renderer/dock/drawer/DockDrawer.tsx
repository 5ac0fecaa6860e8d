import { useEffect, useState } from 'react'
import { useStore } from 'zustand'
import { HintText } from '../../help/HintText'
import { LearnLink } from '../../help/LearnLink'
import { Icon } from '../../icons'
import { useTranslation } from '../../localisation'
import { setPreferences, usePreferences } from '../../preferences/preferences'
import { storedChoice } from '../../preferences/stored-choice'
import { useTool } from '../../tool-kit/armed-tool'
import { getToolState, goOn, useToolState } from '../../tool-kit/current-state'
import { ghost } from '../../tools/drag-out/dragging-out'
import { TOOLS } from '../../tools/tool-table'
import { Button, classes, IconButton } from '../../ui'
import { dockEdge, POPUP_SIDE } from '../edges'
import { useHints } from '../use-hints'
import styles from './DockDrawer.module.css'
import { giveWay } from './give-way'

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
  const edge = dockEdge.use()
  const { title, Options, canFinish } = useToolState()
  const { warning } = useStore(ghost)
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
  const hasOptions = !!Options || canFinish || warning !== null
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
  const name = title?.name() ?? t(facts.name)
  const isFolded = !showsAll && hints.length > 1
  return (
    <section
      ref={giveWay}
      key={tool}
      data-popup-side={POPUP_SIDE[edge]}
      className={classes(styles.drawer, showsAll && styles.unfolded)}
      aria-label={t('app.canvasDock.vTipsOptions', { v: name })}
    >
      <header className={classes(styles.head, hasOptions && styles.withOptions)}>
        <h2 className={styles.title}>
          {title?.picture ?? (facts.icon && <Icon name={facts.icon} />)}
          {name}
        </h2>
        <LearnLink guide={facts.guide} compact />
        {Options && <Options />}
        {(isFolded || hints.length === 1) && <HintText text={hints[0]} className={styles.hint} />}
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
            opens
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
      {warning && <p className={styles.warning}>{warning}</p>}
      {showsAll && hints.length > 1 && (
        <ul className={styles.hints}>
          {hints.map((text) => (
            <li key={text}>
              <HintText text={text} />
            </li>
          ))}
        </ul>
      )}
    </section>
  )
}
