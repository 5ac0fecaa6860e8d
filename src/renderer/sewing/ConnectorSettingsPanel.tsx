/*
 * Shows the design's settings for ties and travels in a section that folds, and sends each change
 * as a `SetConnectorSettings` edit. They belong to the design as a whole, so no selection is read
 * here. What is shown comes from `useSettings`, which stands between the stored settings and the
 * edit.
 */
import {
  type ConnectorSettings,
  defaultConnectorSettings,
} from '../../shared/document/settings/connector-settings'
import { TIE_COUNT_RANGE } from '../../shared/document/settings/setting-ranges'
import { edit } from '../document/edits'
import { useDesign } from '../document/open-designs'
import { useTranslation } from '../localisation'
import { AttrGroup, CollapsibleSection, Toggle } from '../ui'
import { Measure } from './controls/Measure'
import { Note } from './controls/Note'
import { useSettings } from './controls/use-settings'

/** How the objects of the design are tied off and joined. */
export function ConnectorSettingsPanel() {
  const { t } = useTranslation()
  // A design that has no settings of its own shows the defaults. Showing them stores nothing; that
  // takes a change.
  const stored = useDesign((design) => design.connectorSettings) ?? defaultConnectorSettings()
  const { value, change: set } = useSettings<ConnectorSettings>(stored, (_, settings) =>
    edit({ type: 'SetConnectorSettings', payload: { settings } }),
  )
  const { tieIn, tieOff, tieStitchCount, travelRuns, travelThresholdMm } = value
  // One of the two is enough: with `tieIn` on and `tieOff` off the summary still says that ties
  // are on.
  const ties =
    tieIn || tieOff ? t('app.connectorSettingsPanel.tiesOn') : t('app.connectorSettingsPanel.tiesOff')
  // With travel runs on, a threshold of 7 puts 7 mm into the summary. With them off the threshold
  // has no say, so it is left out here and its field below is disabled, though its value is kept.
  const trim = travelRuns
    ? t('app.connectorSettingsPanel.trimTravelThresholdMmMm', { travelThresholdMm })
    : t('app.connectorSettingsPanel.alwaysTrim')
  // Both `Measure` fields hand their value to `set` from `onPreview`, so `onCommit` is empty on
  // purpose: there is nothing left to send at the end. The stitch count is rounded first, so 3.4
  // is set as 3.
  return (
    <CollapsibleSection
      id="ties"
      label={t('app.connectorSettingsPanel.tiesTravels')}
      title={t('app.connectorSettingsPanel.tieTieOffLocksTravel')}
      summary={t('app.connectorSettingsPanel.tiesTravelsSummary', { ties, trim })}
    >
      <AttrGroup title={t('app.connectorSettingsPanel.ties')}>
        <Toggle
          row
          label={t('app.connectorSettingsPanel.tieIn')}
          tip={t('app.connectorSettingsPanel.lockStitchesWhereEachObject')}
          checked={tieIn}
          onChange={(tieIn) => set({ tieIn })}
        />
        <Toggle
          row
          label={t('app.connectorSettingsPanel.tieOff')}
          tip={t('app.connectorSettingsPanel.lockStitchesWhereEachObject2')}
          checked={tieOff}
          onChange={(tieOff) => set({ tieOff })}
        />
        <Measure
          label={t('app.connectorSettingsPanel.tieSize')}
          value={tieStitchCount}
          {...TIE_COUNT_RANGE}
          step={1}
          decimals={0}
          onPreview={(count) => set({ tieStitchCount: Math.round(count) })}
          onCommit={() => {}}
          unit={t('app.connectorSettingsPanel.stitches', { count: tieStitchCount })}
        />
      </AttrGroup>
      <AttrGroup title={t('app.connectorSettingsPanel.travels')}>
        <Toggle
          row
          label={t('app.connectorSettingsPanel.travelRuns')}
          tip={t('app.connectorSettingsPanel.bridgeShortGapsInsteadTrimming')}
          checked={travelRuns}
          onChange={(travelRuns) => set({ travelRuns })}
        />
        <Measure
          label={t('app.connectorSettingsPanel.trimOver')}
          value={travelThresholdMm}
          min={1}
          max={30}
          step={1}
          decimals={1}
          disabled={!travelRuns}
          onPreview={(travelThresholdMm) => set({ travelThresholdMm })}
          onCommit={() => {}}
          unit="mm"
        />
      </AttrGroup>
      <Note>{t('app.connectorSettingsPanel.gapsTravel')}</Note>
    </CollapsibleSection>
  )
}
