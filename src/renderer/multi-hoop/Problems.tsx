import type { HoopingPreview } from '../../bridge/multi-hoop'
import { useDesign } from '../document/open-designs'
import { Icon } from '../icons'
import { useTextMemo, useTranslation } from '../localisation'
import type { LayingOut } from './laying-out/use-laying-out'
import styles from './MultiHoopScreen.module.css'
import { noRoomText, problemLines } from './problem-lines'

interface ProblemsProps {
  laying: LayingOut
  /** The last one that is known: its problems stay until the next one comes. */
  preview: HoopingPreview | null
  /** Nothing is sewn yet. */
  isEmpty: boolean
}

/** What the user should know before the layout is used. None of it keeps from using it. */
export function Problems({ laying, preview, isEmpty }: ProblemsProps) {
  const { t } = useTranslation()
  const shapes = useDesign((design) => design.shapes)
  const textObjects = useDesign((design) => design.textObjects)
  const found = useTextMemo(
    () => (preview ? problemLines(preview, { shapes, textObjects }) : []),
    [preview, shapes, textObjects],
  )
  const warnings = [noRoomText(laying) ?? [], found].flat()
  const fitsOne = laying.layout?.hoopings.length === 1 && !isEmpty && !preview?.problems.length
  if (!warnings.length && !fitsOne) return null
  return (
    <ul className={styles.problems}>
      {fitsOne && (
        <li className={styles.hint}>
          <Icon name="info" />
          {t('multiHoop.fitsOne')}
        </li>
      )}
      {warnings.map((text) => (
        <li key={text}>
          <Icon name="warning" />
          {text}
        </li>
      ))}
    </ul>
  )
}
