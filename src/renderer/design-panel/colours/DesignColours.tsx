/*
 * Shows a row of swatches for the colours that the design uses. The groups are built from the
 * shapes, and each carries the ids that a click selects. The tab passes in the codes to mark and
 * the `bind` that ties each swatch to the shared card.
 */
import { useMemo } from 'react'
import { buildColourGroups } from '../../../shared/document/edits/design-colours'
import { objectCount } from '../../../shared/document/edits/words'
import { useDesign } from '../../document/open-designs'
import { selectObjects } from '../../editing/select'
import { useTranslation } from '../../localisation'
import type { CardSubject } from '../../threads/NearestThreadCard'
import { Swatch } from '../../ui'
import styles from './ColoursTab.module.css'

interface DesignColoursProps {
  /** The threads of the selected objects. */
  codes: ReadonlySet<string>
  /**
   * Gives the props that are spread on a swatch. A colour without a thread passes only its hex
   * value and the note.
   */
  bind: (subject: CardSubject) => object
}

/** The colours of the design as they are first sewn; each selects its objects. */
export function DesignColours({ codes, bind }: DesignColoursProps) {
  const { t } = useTranslation()
  const shapes = useDesign((design) => design.shapes)
  const groups = useMemo(() => buildColourGroups(shapes), [shapes])
  // An empty design shows no heading either.
  if (!groups.length) return null
  // A swatch is marked only if its group has a thread whose code is among `codes`; a plain colour
  // never is. The note counts from 1, so the first colour, at index 0, is number 1.
  return (
    <div className={styles.used}>
      <span>{t('app.nextThreadPicker.inThisDesign')}</span>
      {groups.map(({ color, ids, thread }, i) => (
        <Swatch
          key={color}
          color={color}
          size={24}
          label={t('app.coloursTab.selectObjectsSewnV', {
            v: thread ? t('app.nextThreadPicker.codeName', { code: thread.code, name: thread.name }) : color,
          })}
          tip=""
          selected={!!thread && codes.has(thread.code)}
          onClick={() => selectObjects(ids)}
          {...bind({
            hex: color,
            ...(thread && { chartId: thread.chart, code: thread.code, name: thread.name }),
            note: t('app.coloursTab.colourNote', { v: i + 1, count: objectCount(shapes, ids) }),
          })}
        />
      ))}
    </div>
  )
}
