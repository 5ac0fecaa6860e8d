import { useMemo } from 'react'
import type { DesignRow } from '../../../shared/document/edits/design-rows'
import { type StitchKind, shapeStitchKinds } from '../../../shared/sewing/stitch-kinds'
import { setKindFilter, useKindFilter } from '../../document/kind-filter'
import { getSelection, setSelection } from '../../document/selection'
import { selectAll } from '../../editing/select'
import { insideSentence, useTranslation } from '../../localisation'
import { Button, Chip } from '../../ui'
import { shownObjects } from '../../view/shown-objects'
import styles from './KindsBar.module.css'
import { stitchKindLabel } from './row-words'

/** The objects of each kind, in the order in which the kinds are first sewn. */
function kindsOf(rows: readonly DesignRow[]) {
  const kinds = new Map<StitchKind, { ids: string[]; rows: Set<DesignRow> }>()
  for (const row of rows) {
    for (const shape of row.kind === 'text' ? row.letters : [row.shape]) {
      for (const kind of shapeStitchKinds(shape)) {
        if (!kinds.has(kind)) kinds.set(kind, { ids: [], rows: new Set() })
        const use = kinds.get(kind)!
        use.ids.push(shape.id)
        use.rows.add(row)
      }
    }
  }
  return kinds
}

/** What can't be seen is not selected either. */
function look(kind: StitchKind | null): void {
  setKindFilter(kind)
  const shown = new Set(shownObjects().map(({ id }) => id))
  if (kind) setSelection(getSelection().filter((id) => shown.has(id)))
}

/** Narrows the list and the canvas to what is sewn in one way. */
export function KindsBar({ rows }: { rows: readonly DesignRow[] }) {
  const { t } = useTranslation()
  const chosen = useKindFilter()
  const kinds = useMemo(() => kindsOf(rows), [rows])
  if (kinds.size < 2 && !chosen) return null
  const shown = chosen && kinds.get(chosen)
  return (
    <div className={styles.bar}>
      <Chip
        count={rows.length}
        tip={t('app.activeDesignPanel.showEveryObject')}
        isOn={!chosen}
        onClick={() => look(null)}
      >
        {t('app.activeDesignPanel.all')}
      </Chip>
      {[...kinds].map(([kind, { ids, rows }]) => {
        const label = stitchKindLabel(kind)
        const isOn = kind === chosen
        const toLowerCase = insideSentence(label)
        return (
          <Chip
            key={kind}
            count={rows.size}
            tip={
              isOn
                ? t('app.activeDesignPanel.showingToLowerCaseOnlyClickAgain', { toLowerCase })
                : t('app.activeDesignPanel.showOnlySewnAs', { count: ids.length, toLowerCase })
            }
            isOn={isOn}
            onClick={() => look(isOn ? null : kind)}
          >
            {label}
          </Chip>
        )
      })}
      {shown && (
        <Button
          size="small"
          look="quiet"
          keepFocus
          tip={t('app.activeDesignPanel.selectEveryObjectShownSo')}
          onClick={selectAll}
        >
          {t('app.activeDesignPanel.selectAllShown', { count: shown.rows.size })}
        </Button>
      )}
    </div>
  )
}
