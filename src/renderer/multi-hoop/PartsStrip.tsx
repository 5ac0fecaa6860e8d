import type { PreviewPart } from '../../bridge/multi-hoop'
import { hoopingColour, hoopingInk } from '../../shared/multi-hoop/colours'
import { machinePaceOf, sewTimeSeconds } from '../../shared/sewing/sewing-time'
import { useTranslation } from '../localisation'
import { usePreferences } from '../preferences/preferences'
import { tipAttributes } from '../ui'
import { writtenSewTime } from '../units/written-sew-time'
import type { HoopingChoiceProps } from './HoopingTabs'
import styles from './MultiHoopScreen.module.css'
import { useStrip } from './use-strip'

interface PartsStripProps extends HoopingChoiceProps {
  /** Stands there when no hooping sews anything. */
  nothing: string | null
}

/** What each hooping sews, in a few figures. */
export function PartsStrip({ parts, focus, onFocus, nothing }: PartsStripProps) {
  return (
    <div className={styles.parts} {...useStrip(focus)}>
      {!parts.length && nothing}
      {parts.map((part) => (
        <Part
          key={part.index}
          part={part}
          isFocused={part.index === focus}
          onClick={() => onFocus(part.index)}
        />
      ))}
    </div>
  )
}

interface PartProps {
  part: PreviewPart
  isFocused: boolean
  onClick: () => void
}

function Part({ part, isFocused, onClick }: PartProps) {
  const { t } = useTranslation()
  const pace = machinePaceOf(usePreferences())
  const { number, stitches, colours, colourChanges, trims, steps, outside } = part
  const names = steps.map(({ name }) => name).join(', ')
  return (
    <button
      type="button"
      className={styles.part}
      aria-pressed={isFocused}
      data-warning={outside > 0 || undefined}
      onClick={onClick}
      {...tipAttributes({ tip: t('multiHoop.partTitle', { n: number, count: steps.length, names }) })}
    >
      <strong style={{ background: hoopingColour(number - 1), color: hoopingInk(number - 1) }}>
        {number}
      </strong>
      {[
        t('app.convertScreen.tolocalestringSt', { count: stitches }),
        t('multiHoop.colourCount', { count: colours }),
        writtenSewTime(sewTimeSeconds(stitches, colourChanges, trims, pace)),
      ].join(' · ')}
    </button>
  )
}
