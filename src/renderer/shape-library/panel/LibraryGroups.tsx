import { memo, useState } from 'react'
import type { LibraryShapeDef } from '../../../shape-library/model'
import type { LibraryGroup, LibrarySection } from '../../../shape-library/search'
import { useTranslation } from '../../localisation'
import { Button, CollapsibleSection } from '../../ui'
import styles from './LibraryPanel.module.css'
import { ShapeGrid } from './ShapeGrid'

/** All groups and sections were opened or closed at once. */
export interface Bulk {
  readonly isOpen: boolean
  /** Counts up, so that it can be done again. */
  readonly turn: number
}

interface LibraryGroupsProps {
  groups: readonly LibraryGroup[]
  columns: number
  bulk: Bulk | null
  /** Of the search that the groups were found by: how many shapes each section shows at first. */
  cap: number | null
  pending: LibraryShapeDef | null
  /** The one that Enter picks while the user is searching. */
  meant: LibraryShapeDef | null
  onPick: (shape: LibraryShapeDef) => void
}

export const LibraryGroups = memo(function LibraryGroups({ groups, bulk, cap, ...grid }: LibraryGroupsProps) {
  const { t } = useTranslation()
  const fold = {
    forceOpen: cap !== null,
    bulkInit: bulk?.isOpen,
    openSignal: bulk?.isOpen ? bulk.turn : undefined,
    closeSignal: bulk && !bulk.isOpen ? bulk.turn : undefined,
  }
  return groups.map((group) => (
    <div key={group.id} className={styles.group}>
      <CollapsibleSection
        {...fold}
        id={`shapes.g.${group.id}`}
        label={t(`shapeSections.groups.${group.id}`)}
        group
        defaultOpen={!!group.isOpen}
        summary={group.sections.reduce((sum, { shapes }) => sum + shapes.length, 0)}
      >
        {group.sections.map(({ id, shapes }) => (
          <CollapsibleSection
            {...fold}
            key={id}
            id={`shapes.${id}`}
            label={t(`shapeSections.sections.${id}`)}
            sub
            defaultOpen={false}
            summary={shapes.length}
          >
            <SectionShapes {...grid} shapes={shapes} cap={cap} />
          </CollapsibleSection>
        ))}
      </CollapsibleSection>
    </div>
  ))
})

type SectionShapesProps = Pick<LibrarySection, 'shapes'> &
  Pick<LibraryGroupsProps, 'cap' | 'columns' | 'pending' | 'meant' | 'onPick'>

function SectionShapes({ shapes, cap, ...grid }: SectionShapesProps) {
  const { t } = useTranslation()
  // another search shows the first ones again
  const [uncapped, setUncapped] = useState<SectionShapesProps['shapes'] | null>(null)
  const isCapped = cap !== null && shapes.length > cap && uncapped !== shapes
  return (
    <>
      <ShapeGrid {...grid} shapes={isCapped ? shapes.slice(0, cap) : shapes} />
      {isCapped && (
        <Button look="quiet" size="small" onClick={() => setUncapped(shapes)}>
          {t('app.shapeLibraryPopover.showAll', { count: shapes.length })}
        </Button>
      )}
    </>
  )
}
