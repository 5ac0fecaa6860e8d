/*
 * Draws one group of findings as a list item: the problem, its remedy and, where a fix is offered,
 * what that fix will do. The row is a button when the group names objects, and a press hands the
 * group and the panel's width to showFinding. Beside it stand up to two buttons, which start
 * resolveFindings for this one code or open the hoopings screen.
 */
import { wordedText } from '../../shared/localisation'
import { findingRemedy, groupMessage } from '../../shared/preflight/finding-texts'
import type { FindingGroup } from '../../shared/preflight/findings'
import { isResolvable, type ResolvableCode, resolveAction } from '../../shared/preflight/resolve-rules'
import { useDesign } from '../document/open-designs'
import { useTranslation } from '../localisation'
import { openScreen } from '../open-screens'
import { Button, classes, tipAttributes } from '../ui'
import styles from './FindingRow.module.css'
import { resolveFindings } from './resolving'
import { SeverityIcon } from './SeverityIcon'
import { showFinding } from './show-finding'

interface FindingRowProps {
  group: FindingGroup
  canResolve: boolean
  /** The design may be laid out over hoopings, or anew. */
  canLayOut: boolean
  /** The user goes on elsewhere. */
  onLeave: () => void
}

/** All findings of one kind. A press shows their objects on the canvas. */
export function FindingRow({ group, canResolve, canLayOut, onLeave }: FindingRowProps) {
  const { t } = useTranslation()
  const { code, severity, shapeIds, first } = group
  const { length } = shapeIds
  // The caller decides whether a fix is on offer now; isResolvable also narrows the code to
  // ResolvableCode, which ResolveButton needs.
  const isMended = canResolve && isResolvable(code)
  const words = (
    <>
      <SeverityIcon severity={severity} />
      <span className={styles.words}>
        <strong>{groupMessage(group)}</strong>
        <span>{findingRemedy(first)}</span>
        {isMended && (
          <span>
            <b>{t('app.preflightPanel.resolve')}</b> {wordedText(resolveAction(code))}
          </span>
        )}
      </span>
    </>
  )
  // With no objects the tip is worked out but not used, since the row is then a plain div.
  const tip =
    length > 1
      ? t('app.preflightPanel.selectLengthObjectsProblemShow', { length })
      : t('app.preflightPanel.selectObjectShowCanvas')
  return (
    <li className={styles.finding} data-code={code} data-severity={severity}>
      {length ? (
        <button
          type="button"
          className={classes(styles.row, styles.leads)}
          onClick={({ currentTarget }) => showFinding(group, panelWidth(currentTarget))}
          {...tipAttributes({ tip })}
        >
          {words}
        </button>
      ) : (
        <div className={styles.row}>{words}</div>
      )}
      <div className={styles.buttons}>
        {isMended && <ResolveButton code={code} />}
        {canLayOut && <HoopingsButton onOpen={onLeave} />}
      </div>
    </li>
  )
}

function HoopingsButton({ onOpen }: { onOpen: () => void }) {
  const { t } = useTranslation()
  // A design that already has a multi-hoop layout gets the wording for changing it, any other the
  // wording for splitting.
  const isLaidOut = useDesign(({ multiHoop }) => !!multiHoop)
  const [label, tip] = isLaidOut
    ? ['multiHoop', 'changeHowDesignLaidOut']
    : ['splitAcrossHoopings', 'sewDesignSeveralHoopingsHoop']
  return (
    <Button
      size="small"
      tip={t(`app.preflightPanel.${tip}`)}
      onClick={() => {
        // The panel is left first, so that it isn't still open when the other screen comes up.
        onOpen()
        openScreen('multiHoop')
      }}
    >
      {t(`app.preflightPanel.${label}`)}
    </Button>
  )
}

function ResolveButton({ code }: { code: ResolvableCode }) {
  const { t } = useTranslation()
  const action = wordedText(resolveAction(code))
  const tip = t('app.preflightPanel.actionOneCtrlZUndoes', { action })
  return (
    <Button size="small" tip={tip} onClick={() => resolveFindings([code])}>
      {t('app.preflightPanel.resolve')}
    </Button>
  )
}

/**
 * Measured at the press, from the nearest ancestor with the dialog role; 0 where there is none.
 */
const panelWidth = (row: Element) => row.closest('[role="dialog"]')?.getBoundingClientRect().width ?? 0
