import { useMemo } from 'react'
import { objectCount } from '../../../shared/document/edits/words'
import type { Shape } from '../../../shared/document/shape'
import { type StitchKind, shapeStitchKinds } from '../../../shared/sewing/stitch-kinds'
import { setKindFilter, useKindFilter } from '../../document/kind-filter'
import { useDesign } from '../../document/open-designs'
import { getSelection, setSelection } from '../../document/selection'
import { selectAll } from '../../editing/select'
import { insideSentence, useTranslation } from '../../localisation'
import { useWindowRoom } from '../../theme/window-room'
import { Button, Chip, ChipRow } from '../../ui'
import { shownObjects } from '../../view/shown-objects'
import styles from './KindsBar.module.css'
import { stitchKindLabel } from './row-words'

/** The objects of each kind, in the order in which the kinds are first sewn. */
function kindsOf(shapes: readonly Shape[]): Map<StitchKind, readonly Shape[]> {
  const kinds = new Map<StitchKind, Shape[]>()
  for (const shape of shapes)
    for (const kind of shapeStitchKinds(shape)) {
      if (!kinds.has(kind)) kinds.set(kind, [])
      kinds.get(kind)!.push(shape)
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
export function KindsBar() {
  const { t } = useTranslation()
  const shapes = useDesign((design) => design.shapes)
  const chosen = useKindFilter()
  const { isShallow } = useWindowRoom()
  const kinds = useMemo(() => kindsOf(shapes), [shapes])
  if (kinds.size < 2 && !chosen) return null
  const shown = chosen && kinds.get(chosen)
  return (
    <ChipRow isOneRow={isShallow} className={styles.bar} aria-label={t('app.activeDesignPanel.kinds')}>
      <Chip
        count={objectCount(shapes)}
        tip={t('app.activeDesignPanel.showEveryObject')}
        isOn={!chosen}
        onClick={() => look(null)}
      >
        {t('app.activeDesignPanel.all')}
      </Chip>
      {[...kinds].map(([kind, sewn]) => {
        const count = objectCount(sewn)
        const label = stitchKindLabel(kind)
        const isOn = kind === chosen
        const toLowerCase = insideSentence(label)
        return (
          <Chip
            key={kind}
            count={count}
            tip={
              isOn
                ? t('app.activeDesignPanel.showingToLowerCaseOnlyClickAgain', { toLowerCase })
                : t('app.activeDesignPanel.showOnlySewnAs', { count, toLowerCase })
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
          {t('app.activeDesignPanel.selectAllShown', { count: objectCount(shown) })}
        </Button>
      )}
    </ChipRow>
  )
}
