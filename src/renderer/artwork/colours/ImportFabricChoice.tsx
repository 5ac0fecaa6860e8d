import { FABRIC_COLORS } from '../../../shared/preferences/fabric-colours'
import { useTranslation } from '../../localisation'
import { usePreferences } from '../../preferences/preferences'
import { ColourSpot, Row, Select, type SelectOption } from '../../ui'
import { type FabricChoice, fabricDiffersFromPage } from '../trace-roles'
import styles from './colours.module.css'

interface ImportFabricChoiceProps {
  fabric: FabricChoice
  page: string | null
  sewsEnclosed: boolean
  disabled: boolean
  onChange: (fabric: FabricChoice) => void
}

/** Decides what becomes of areas in the page's colour that lie inside the design. */
export function ImportFabricChoice(props: ImportFabricChoiceProps) {
  const { fabric, page, sewsEnclosed, disabled, onChange } = props
  const { t } = useTranslation()
  const { fabricColor } = usePreferences()
  const named = new Set(FABRIC_COLORS.map(({ value }) => value))
  const option = (value: string, label: string): SelectOption<string> => ({
    value,
    label,
    picture: <ColourSpot hex={value === 'page' ? (page ?? '#ffffff') : value} />,
  })
  const options = [
    option('page', t('app.importFabricChoice.sameAsPage')),
    ...(named.has(fabricColor)
      ? []
      : [option(fabricColor, t('app.importFabricChoice.canvasFabricValue', { value: fabricColor }))]),
    ...FABRIC_COLORS.map(({ value, label }) =>
      option(
        value,
        value === fabricColor ? t('app.importFabricChoice.canvas', { value: t(label) }) : t(label),
      ),
    ),
  ]
  if (options.every(({ value }) => value !== fabric)) options.push(option(fabric, fabric))
  const note = sewsEnclosed
    ? 'app.importFabricChoice.pageColouredAreasSewn'
    : fabric !== 'page' && page !== null && !fabricDiffersFromPage(fabric, page)
      ? 'app.importFabricChoice.fabricMatchesPageSoPage'
      : null
  return (
    <div className={styles.fabric}>
      <Row
        label={t('app.sewAttributePanel.fabric')}
        tip={t('app.importFabricChoice.fabricDesignWillSewnEnclosed')}
      >
        <Select
          wide
          label={t('app.sewAttributePanel.fabric')}
          tip={t('app.importFabricChoice.fabricDesignWillSewnEnclosed')}
          options={options}
          value={fabric}
          disabled={disabled}
          onChange={onChange}
        />
      </Row>
      {note && <p className={styles.note}>{t(note)}</p>}
    </div>
  )
}
