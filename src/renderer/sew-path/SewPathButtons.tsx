/*
 * Draws one button per sewing path tool from the shapes, the selection and the shared run, and
 * starts the tool on a click. The reason for a refusal both disables a button and goes into its
 * label.
 */
import { useDesign } from '../document/open-designs'
import { useSelection } from '../document/selection'
import { useTranslation } from '../localisation'
import { IconButton } from '../ui'
import { runSewPathTool, useSewPathRun } from './run-tool'
import { SEW_PATH_TOOLS, sewPathRefusals, toolName } from './tool-states'

/** The tools that look for a better sewing path. */
export function SewPathButtons() {
  const { t } = useTranslation()
  const shapes = useDesign((design) => design.shapes)
  const selection = useSelection()
  const { running } = useSewPathRun()
  // While a tool runs, each one is refused, so the running button is pressed and disabled at once.
  const refusals = sewPathRefusals(shapes, selection, running)
  return SEW_PATH_TOOLS.map((tool) => {
    const reason = refusals[tool]
    return (
      <IconButton
        key={tool}
        icon={tool}
        size="small"
        keepFocus
        label={
          reason === null
            ? t(`sewPath.tips.${tool}`)
            : t('app.activeDesignPanel.vReason', { v: toolName(tool), reason })
        }
        aria-busy={running === tool}
        pressed={running === tool || undefined}
        disabled={reason !== null}
        onClick={() => void runSewPathTool(tool)}
      />
    )
  })
}
