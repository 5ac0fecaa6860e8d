import { REPAIR_GROUPS, type RepairGroup, type RepairToolId } from '../../shared/repairs/tool-ids'
import { useIsRunning } from '../actions/run-action'
import { useDesign } from '../document/open-designs'
import { useSelection } from '../document/selection'
import { useTranslation } from '../localisation'
import { IconButton, Toolbar, withReason } from '../ui'
import { useViewedFile } from '../view/viewed-file'
import styles from './RepairGrid.module.css'
import { type RepairSituation, repairRefusal } from './refusal'
import { REPAIR_TOOLS } from './repair-tools'
import { repairName, runRepair } from './run-repair'
import { text } from './words'

const GROUPS = Object.entries(REPAIR_GROUPS) as [RepairGroup, readonly RepairToolId[]][]

const SCOPES = { sweep: 'scopeSweep', design: 'scopeDesign', selection: 'scopeSelection' } as const

/** A button for each repair, under the names of their groups; its tip tells what it does, and why it can't be used now. */
export function RepairGrid() {
  const { t } = useTranslation()
  const shapes = useDesign((design) => design.shapes)
  const selection = useSelection()
  const isViewingFile = useViewedFile() !== null
  const isBusy = useIsRunning('repair')
  const situation: RepairSituation = { shapes, selection, isViewingFile, isBusy }
  return (
    <Toolbar className={styles.grid} data-tip-side="left" aria-label={t('app.autoFixPanel.autoFixTools')}>
      {GROUPS.map(([group, tools]) => {
        const name = t(`app.autoFixGroup.${group}`)
        return (
          // biome-ignore lint/a11y/useSemanticElements: a field set has a border and a legend of its own
          <div key={group} className={styles.group} role="group" aria-label={name}>
            <h4>{name}</h4>
            <div className={styles.tools}>
              {tools.map((id) => (
                <RepairButton key={id} id={id} group={name} situation={situation} />
              ))}
            </div>
          </div>
        )
      })}
    </Toolbar>
  )
}

interface RepairButtonProps {
  id: RepairToolId
  group: string
  situation: RepairSituation
}

function RepairButton({ id, group, situation }: RepairButtonProps) {
  const { t } = useTranslation()
  const tool = REPAIR_TOOLS[id]
  const reason = repairRefusal(tool, situation)
  const label = text('tip.whole', {
    label: repairName(id),
    desc: text(`tools.${id}.desc`),
    scope: text(`tip.${SCOPES[tool.scope ?? 'selection']}`),
  })
  return (
    <IconButton
      icon={tool.icon}
      size="small"
      keepFocus
      data-repair={id}
      label={label}
      tip={withReason(
        label,
        reason === null ? group : t('app.autoFixPanel.labelReason', { label: group, reason }),
      )}
      disabled={reason !== null}
      onClick={() => void runRepair(id)}
    />
  )
}
