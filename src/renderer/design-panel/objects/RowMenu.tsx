import { useDesign } from '../../document/open-designs'
import { useHiddenShapes, useSelection } from '../../document/selection'
import { useTranslation } from '../../localisation'
import { Menu } from '../../ui'
import { rowMenu } from './row-menu'

export interface RowMenuRequest {
  readonly x: number
  readonly y: number
  /** Missing on the heading of a group. */
  readonly onRename?: () => void
}

/** The menu of the selected rows. */
export function RowMenu({ request, onClose }: { request: RowMenuRequest; onClose: () => void }) {
  const { t } = useTranslation()
  const { x, y, onRename } = request
  const design = useDesign((design) => design)
  const selection = useSelection()
  const hidden = useHiddenShapes()
  return (
    <Menu
      anchor={{ x, y }}
      label={t('app.activeDesignPanel.objects')}
      items={rowMenu({ design, selection, hidden, onRename })}
      onClose={onClose}
    />
  )
}
