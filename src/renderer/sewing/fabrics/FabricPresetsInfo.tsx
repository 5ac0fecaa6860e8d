/*
 * Explains in a help panel what picking a fabric preset changes: a list of the kinds of settings,
 * then a table with one row for each preset, and a link to the guide. The rows come from
 * `fabricPresetSummary`, which is handed a function that puts underlay patterns into the user's
 * language, so the table holds no figures of its own.
 */
import { fabricPresetSummary } from '../../../shared/sewing/fabric-summary'
import { LearnLink } from '../../help/LearnLink'
import { RichText, useTranslation } from '../../localisation'
import styles from './FabricPresetsInfo.module.css'

/**
 * Ends of text keys under `app.fabricPresetsInfo`, in the order the list shows them. Another entry
 * needs a text of the same name, and the entries must differ, as they also serve as React keys.
 */
const SETS = ['densitySet', 'pullSet', 'underlaySet', 'stitchLengthsSet'] as const

/** What each fabric preset sets. */
export function FabricPresetsInfo() {
  const { t } = useTranslation()
  return (
    <div className={styles.info}>
      <h3>{t('app.fabricPresetsInfo.whatFabricPresetSets')}</h3>
      <p>{t('app.fabricPresetsInfo.picking')}</p>
      <ul>
        {SETS.map((set) => (
          <li key={set}>
            <RichText textKey={`app.fabricPresetsInfo.${set}`} components={[<b key="0" />]} />
          </li>
        ))}
      </ul>
      <table>
        <thead>
          <tr>
            <th>{t('app.fabricPresetsInfo.preset')}</th>
            <th>{t('app.densityHint.density')}</th>
            <th>{t('app.fabricPresetsInfo.pull')}</th>
            <th>
              {t('app.sewAttributePanel.underlay')}
              <small>{t('app.fabricPresetsInfo.fillsColumns')}</small>
            </th>
            <th>{t('app.fabricPresetsInfo.stitchLengths')}</th>
          </tr>
        </thead>
        <tbody>
          {fabricPresetSummary((pattern) => t(`app.underSew.${pattern}`)).map(
            ({ id, name, density, pull, underlay, lengths }) => (
              <tr key={id}>
                <th>{name}</th>
                <td>{density}</td>
                <td>{pull}</td>
                <td>{underlay}</td>
                <td>{lengths}</td>
              </tr>
            ),
          )}
        </tbody>
      </table>
      <p className={styles.quiet}>{t('app.fabricPresetsInfo.leftAsTheyAre')}</p>
      <LearnLink id="fabrics" label={t('app.fabricPresetsInfo.fabricGuide')} />
    </div>
  )
}
