import { useDesign } from '../../document/open-designs'
import { useHiddenShapes, useSelection } from '../../document/selection'
import { Menu } from '../../ui'
import { rowMenu } from './row-menu'

export interface RowMenuRequest {
  readonly x: number
  readonly y: number
  readonly byKey: boolean
  /** Missing on the heading of a group. */
  readonly onRename?: () => void
}

/** The menu of the selected rows. */
export function RowMenu({ request, onClose }: { request: RowMenuRequest; onClose: () => void }) {
  const { x, y, byKey, onRename } = request
  const design = useDesign((design) => design)
  const selection = useSelection()
  const hidden = useHiddenShapes()
  return (
    <Menu
      anchor={{ x, y }}
      byKey={byKey}
      items={rowMenu({ design, selection, hidden, onRename })}
      onClose={onClose}
    />
  )
}
