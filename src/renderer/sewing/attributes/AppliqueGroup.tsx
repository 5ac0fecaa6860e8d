/*
 * Switches an object between ordinary stitches and appliqué, and edits the appliqué's settings
 * while it is on. `AppliqueGroup` decides whether the object can have one and owns the edit;
 * `AppliqueRows` holds the values being changed and passes each change up through `onSet`. The
 * switch itself goes through `switchApplique` and not through that edit.
 */
import type { Immutable } from '../../../shared/document/immutable'
import {
  type AppliqueAttributes,
  appliqueFabricColor,
} from '../../../shared/document/settings/applique-attributes'
import { COVER_WIDTH_RANGE_MM } from '../../../shared/document/settings/setting-ranges'
import type { Shape } from '../../../shared/document/shape'
import { isBlockType } from '../../../shared/document/shape-types'
import { edit } from '../../document/edits'
import { useTranslation } from '../../localisation'
import { AttrGroup, ColourField, Row, Toggle } from '../../ui'
import { Measure } from '../controls/Measure'
import { Note } from '../controls/Note'
import { sliding, useSettings } from '../controls/use-settings'
import { StitchMenu } from '../stitch-menu/StitchMenu'
import { COVER_OPTIONS, TACKDOWN_OPTIONS, translateStitchOptions } from '../stitch-menu/stitch-options'
import { switchApplique } from './applique-switch'

type Applique = Immutable<AppliqueAttributes>

/** A piece of fabric that is laid, tacked down and covered in the place of stitches. */
export function AppliqueGroup({ shape }: { shape: Shape }) {
  const { t } = useTranslation()
  // Only block types can be an appliqué. Satin columns have a reason of their own, and whatever is
  // left is treated as a line.
  const refusal = isBlockType(shape.type)
    ? undefined
    : shape.type === 'satinColumn'
      ? t('app.sewAttributePanel.notUsedSatinColumns')
      : t('app.sewAttributePanel.notUsedLines')
  const applique = shape.appliqueAttributes
  // Missing attributes and `enabled: false` both count as off. As both constants are never
  // reassigned, TypeScript also takes `isOn` as proof that `applique` is there, which lets it be
  // passed as `stored` below.
  const isOn = applique?.enabled === true
  // Sends only the fields that change, under the object's id. The promise of the edit is returned,
  // as `onSet` expects one.
  const set = (appliqueAttributes: Partial<AppliqueAttributes>) =>
    edit({ type: 'SetAppliqueAttributes', payload: { shapeId: shape.id, appliqueAttributes } })
  return (
    <AttrGroup title={t('app.sewAttributePanel.appliqu')} unavailable={refusal}>
      <Toggle
        row
        label={t('app.sewAttributePanel.appliqueSwitch')}
        tip={
          isOn
            ? t('app.sewAttributePanel.removeAppliquRevertOrdinaryRegion')
            : t('app.sewAttributePanel.turnRegionIntoAppliquObject')
        }
        checked={isOn}
        onChange={(on) => switchApplique(shape, on)}
      />
      {isOn && <AppliqueRows shape={shape} stored={applique} onSet={set} />}
    </AttrGroup>
  )
}

/**
 * The rows are mounted only while the appliqué is on, so `stored` is always there and the state of
 * `useSettings` starts afresh each time it is switched on.
 */
interface AppliqueRowsProps {
  shape: Shape
  stored: Applique
  onSet: (change: Partial<AppliqueAttributes>) => Promise<unknown>
}

function AppliqueRows({ shape, stored, onSet }: AppliqueRowsProps) {
  const { t } = useTranslation()
  const applique = useSettings<Applique>(stored, (_, change) => onSet(change))
  const { value, change } = applique
  // The steps in the order of sewing. A stop that is off leaves false or undefined, which the
  // filter below takes out: with `emitStop` on and `trimStop` off the line reads placement, stop,
  // tackdown, cover.
  const steps = [
    t('app.sewAttributePanel.placementStep'),
    value.emitStop && t('app.sewAttributePanel.stopStep'),
    t('app.sewAttributePanel.tackdownStep'),
    value.trimStop && t('app.sewAttributePanel.stopStep'),
    t('app.sewAttributePanel.coverStep'),
  ]
  // The menus hand back a plain string, and the casts take it for a valid type unchecked, so
  // `TACKDOWN_OPTIONS` and `COVER_OPTIONS` may list only values that the attributes know.
  // `trimStop` may be missing, which shows as off.
  return (
    <>
      <Note>{t('app.sewAttributePanel.appliquSequenceOverridesRegionFill')}</Note>
      <Note>{steps.filter(Boolean).join(' → ')}</Note>
      <Row label={t('app.sewAttributePanel.fabric')}>
        <ColourField
          label={t('app.sewAttributePanel.fabric')}
          tip={t('app.sewAttributePanel.appliquFabricSColourRealistic')}
          value={appliqueFabricColor(shape.color, value)}
          onCommit={(fabricColor) => change({ fabricColor })}
        />
      </Row>
      <Row label={t('app.sewAttributePanel.tackdown')}>
        <StitchMenu
          value={value.tackdownType}
          options={translateStitchOptions(TACKDOWN_OPTIONS, t)}
          onChange={(type) => change({ tackdownType: type as Applique['tackdownType'] })}
          ariaLabel={t('app.sewAttributePanel.tackdown')}
          menuId="tackdown"
        />
      </Row>
      <Row label={t('app.sewAttributePanel.cover')}>
        <StitchMenu
          value={value.coverType}
          options={translateStitchOptions(COVER_OPTIONS, t)}
          onChange={(type) => change({ coverType: type as Applique['coverType'] })}
          ariaLabel={t('app.sewAttributePanel.cover')}
          menuId="cover"
        />
      </Row>
      <Measure
        label={t('app.sewAttributePanel.coverWidth')}
        {...sliding(applique, 'coverWidthMm')}
        {...COVER_WIDTH_RANGE_MM}
        step={0.1}
        decimals={1}
        unit="mm"
      />
      <Toggle
        row
        label={t('app.sewAttributePanel.machineStopAfterPlacementOperator')}
        checked={value.emitStop}
        onChange={(emitStop) => change({ emitStop })}
      />
      <Toggle
        row
        label={t('app.sewAttributePanel.stopTrimAfterTackDown')}
        checked={value.trimStop === true}
        onChange={(trimStop) => change({ trimStop })}
      />
    </>
  )
}
