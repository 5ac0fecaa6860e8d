// The pictures of stitches and of threads.
import { threadFamilies } from '../../shared/threads/families'
import { GLYPHS, StitchIcon, type StitchIconFamily } from '../sewing/stitch-icons/StitchIcon'
import { useNearestThreadCard } from '../threads/NearestThreadCard'
import { ThreadBobbin } from '../threads/ThreadBobbin'
import styles from './KitSheet.module.css'

/**
 * Returns one keyed row for each family with no element around them, so the rows are direct
 * children of the card.
 */
export function StitchPictures() {
  return (Object.keys(GLYPHS) as StitchIconFamily[]).map((family) => (
    <div key={family} className={styles.icons}>
      {Object.keys(GLYPHS[family]).map((id) => (
        <span key={id} data-tip={`${family}: ${id}`}>
          <StitchIcon family={family} id={id} width={27} />
        </span>
      ))}
    </div>
  ))
}

/** Each tells, while it is pointed at, which threads of the other charts come near. */
export function Threads() {
  // One card serves all bobbins: bind gives each span what it needs to call it up, and the card
  // itself is drawn once, after them.
  const nearest = useNearestThreadCard()
  const chartId = 'quendleUniversal'
  return (
    <div className={styles.icons}>
      {threadFamilies(chartId).map(({ id, swatches }) => {
        // The middle swatch stands for its family: of 7 swatches it is index 3, of 8 index 4. A
        // family needs at least one.
        const { hex, code, name } = swatches[Math.floor(swatches.length / 2)]
        return (
          <span key={id} {...nearest.bind({ hex, chartId, code, name })}>
            <ThreadBobbin color={hex} />
          </span>
        )
      })}
      {nearest.card}
    </div>
  )
}
