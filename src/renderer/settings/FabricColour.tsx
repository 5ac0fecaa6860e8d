import { useTranslation } from '../localisation'
import { Swatch, useChosenColour } from '../ui'
import styles from './FabricColour.module.css'
import { Setting } from './Setting'
import { usePreference } from './use-preference'

/** By the name of each, a text. */
const FABRICS = {
  white: '#ffffff',
  natural: '#e9e4d8',
  grey: '#b9bcc2',
  denim: '#5b6f93',
  navy: '#1f2a44',
  wine: '#7d2a33',
  olive: '#4a5238',
  black: '#17181b',
}

/** The cloth behind the design: a usual one, or any colour. */
export function FabricColour() {
  const { t } = useTranslation()
  const [fabricColor, setFabricColor] = usePreference('fabricColor')
  const isOther = !Object.values(FABRICS).includes(fabricColor)
  return (
    <Setting label={t('settings.canvas.fabricColour')}>
      {Object.entries(FABRICS).map(([name, colour]) => (
        <Swatch
          key={name}
          color={colour}
          label={t(`settings.canvas.fabrics.${name}`)}
          size={24}
          selected={colour === fabricColor}
          onClick={() => setFabricColor(colour)}
        />
      ))}
      <OtherColour label={t('settings.canvas.otherColour')} isChosen={isOther} />
    </Setting>
  )
}

function OtherColour({ label, isChosen }: { label: string; isChosen: boolean }) {
  const { onPick, ...input } = useChosenColour(...usePreference('fabricColor'))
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
