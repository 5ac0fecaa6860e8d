import { useMemo } from 'react'
import type { DesignRow } from '../../../shared/document/edits/design-rows'
import { useKindFilter } from '../../document/kind-filter'
import { useTranslation } from '../../localisation'
import { EmptyState } from '../../ui'
import { KindsBar } from './KindsBar'
import { listItems } from './list-items'
import { ObjectList } from './ObjectList'

/** Every object of the design, in the order in which they sew. */
export function ObjectsTab({ rows }: { rows: readonly DesignRow[] }) {
  const { t } = useTranslation()
  const kind = useKindFilter()
  const items = useMemo(() => listItems(rows, kind), [rows, kind])
  if (!rows.length) {
    return (
      <EmptyState icon="sewFill" title={t('app.activeDesignPanel.noObjectsYet')}>
        {t('app.activeDesignPanel.howToBegin')}
      </EmptyState>
    )
  }
  return (
    <>
      <KindsBar />
      <ObjectList rows={rows} items={items} />
    </>
  )
}
