/*
 * Shows the usual fabric colours as swatches, followed by a colour input for any other. Both write
 * the same preference, so a choice in one is at once reflected in the other.
 */
import { FABRIC_COLORS } from '../../shared/preferences/fabric-colours'
import { useTranslation } from '../localisation'
import { Swatch, useChosenColour } from '../ui'
import styles from './FabricColour.module.css'
import { Setting } from './Setting'
import { usePreference } from './use-preference'

/** The cloth behind the design: a usual one, or any colour. */
export function FabricColour() {
  const { t } = useTranslation()
  const [fabricColor, setFabricColor] = usePreference('fabricColor')
  // Compared as exact text: a listed colour in another spelling would count as another one.
  const isOther = FABRIC_COLORS.every(({ value }) => value !== fabricColor)
  return (
    <Setting stacked label={t('settings.canvas.fabricColour')}>
      {FABRIC_COLORS.map(({ value, label }) => (
        <Swatch
          key={value}
          color={value}
          label={t(label)}
          size={24}
          selected={value === fabricColor}
          onClick={() => setFabricColor(value)}
        />
      ))}
      <OtherColour label={t('settings.canvas.otherColour')} isChosen={isOther} />
    </Setting>
  )
}

function OtherColour({ label, isChosen }: { label: string; isChosen: boolean }) {
  // `onPick` is taken out since an input has no such property; the rest is spread onto the
  // element.
  const { onPick, ...input } = useChosenColour(...usePreference('fabricColor'))
  // `undefined` makes React leave `data-chosen` out, where false would be written as text and
  // still match a selector for the attribute.
  return (
    <input
      {...input}
      type="color"
      className={styles.other}
      aria-label={label}
      data-chosen={isChosen || undefined}
      data-tip={label}
      onChange={(event) => onPick(event.target.value)}
    />
  )
}
