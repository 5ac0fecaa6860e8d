/*
 * Edits how an object's border is sewn: its type, and then the fields that this type has a use
 * for. `BorderGroup` says why an object can't take a border and makes the settings; `BorderRows`
 * appears once a border is switched on and changes them through the same `border` object. The type
 * takes another path, through `chooseBorderType`.
 */
import type { Immutable } from '../../../shared/document/immutable'
import {
  type BorderSewAttributes,
  LEGACY_BORDER_WIDTH_MM,
} from '../../../shared/document/settings/border-attributes'
import { fancyBorder, isBandBorder } from '../../../shared/document/settings/sew-types'
import { type Shape, takesBorder } from '../../../shared/document/shape'
import { isBlockType } from '../../../shared/document/shape-types'
import { effectiveCorners, legacyCornerStyle } from '../../../shared/outlines/corners/corners-in-force'
import { borderMinWidthMm, borderSewTypeValue, DEFAULT_BORDER } from '../../../shared/sewing/borders'
import { editObject } from '../../document/edit-objects'
import { useTranslation } from '../../localisation'
import { AttrGroup, Row, Segments, Toggle } from '../../ui'
import { chooseBorderType } from '../controls/border-type'
import {
  BORDER_WIDTH_RANGE,
  borderDensityHint,
  borderSpacingText,
  densityRange,
  isRun,
} from '../controls/density-fields'
import { Measure } from '../controls/Measure'
import { Note } from '../controls/Note'
import { PullField } from '../controls/PullField'
import { StitchLengthField } from '../controls/StitchLengthField'
import { type Settings, sliding, useSettings } from '../controls/use-settings'
import { JaggedEdgeControl } from '../corners/JaggedEdgeControl'
import { StitchMenu } from '../stitch-menu/StitchMenu'
import { BORDER_TYPE_OPTIONS, translateStitchOptions } from '../stitch-menu/stitch-options'

type Border = Immutable<BorderSewAttributes>

interface BorderGroupProps {
  shape: Shape
  /** The type is chosen in a row above the panel. */
  hideType?: boolean
}

/** How the border of an object is sewn. */
export function BorderGroup({ shape, hideType }: BorderGroupProps) {
  const { t } = useTranslation()
  const { borderAttributes: stored } = shape
  // The payload holds the whole border, so a change is laid over the attributes of the object that
  // `editObject` hands in, not over the `stored` of this render. A change of { widthMm: 3 } thus
  // takes density, corners and the rest along; without the spread they would be missing from the
  // payload. An object with no border yet starts from `DEFAULT_BORDER`.
  const border = useSettings<Border>(stored ?? DEFAULT_BORDER, (_, change) =>
    editObject(shape, ({ id: shapeId, borderAttributes }) => ({
      type: 'SetBorderAttributes',
      payload: { shapeId, borderAttributes: { ...(borderAttributes ?? DEFAULT_BORDER), ...change } },
    })),
  )
  // The order of the cases counts: a block type that takes no border has its edge sewn by a cover,
  // a satin column is itself sewn like a border, and the rest are lines.
  const refusal = takesBorder(shape)
    ? undefined
    : isBlockType(shape.type)
      ? t('app.sewAttributePanel.edgeSewnByCover')
      : shape.type === 'satinColumn'
        ? t('app.sewAttributePanel.satinColumnSewnAsBorder')
        : t('app.sewAttributePanel.notUsedLines')
  // Read from `stored` and not from `border`, which falls back on the defaults: an object without
  // border attributes counts as not sewn, whatever the defaults say.
  const isSewn = stored?.enabled === true
  // `hideType` takes away just the menu; the rows, or the note that asks for a type, stay.
  return (
    <AttrGroup title={t('app.sewAttributePanel.borderOutline')} unavailable={refusal}>
      {!hideType && (
        <Row label={t('app.sewAttributePanel.stitchType')}>
          <StitchMenu
            value={borderSewTypeValue(stored)}
            options={translateStitchOptions(BORDER_TYPE_OPTIONS, t)}
            onChange={(choice) => chooseBorderType(shape, choice)}
            title={t('app.borderSewTypeSelector.howBorderStitched')}
            ariaLabel={t('app.sewAttributePanel.borderStitchType')}
            menuId="border-type"
          />
        </Row>
      )}
      {isSewn ? (
        <BorderRows border={border} shape={shape} />
      ) : (
        <Note>{t('app.sewAttributePanel.notSewnChooseBorderType')}</Note>
      )}
    </AttrGroup>
  )
}

function BorderRows({ shape, border }: { shape: Shape; border: Settings<Border> }) {
  const { t } = useTranslation()
  const { value, preview, change } = border
  const { sewType, density } = value
  // A band has a width across the outline. Only then are there fields for thickness and corners,
  // and only then can the pull compensation be changed; for other types that field stays in sight,
  // disabled.
  const isBand = isBandBorder(sewType)
  // Undefined for a type that isn't fancy and for a fancy one without a lock; the switch for the
  // lock run is then left out.
  const lock = fancyBorder(sewType)?.lock
  // Props that stand later win, so the `onCommit` for the thickness has to follow the spread of
  // `sliding`. It lifts the width to the least that the type can have: if that were 2 mm, a commit
  // of 1.5 would store 2. A missing `cornerStyle` is worked out from the corners in force, and a
  // missing `bandLock` counts as on, since only false turns it off.
  return (
    <>
      {isBand && (
        <Measure
          name={t('app.sewAttributePanel.thickness')}
          label={t('app.sewAttributePanel.borderThickness')}
          {...sliding(border, 'widthMm', LEGACY_BORDER_WIDTH_MM)}
          {...BORDER_WIDTH_RANGE}
          onCommit={(widthMm) => change({ widthMm: Math.max(widthMm, borderMinWidthMm(sewType)) })}
          unit="mm"
        />
      )}
      {isRun(sewType) ? (
        <StitchLengthField {...sliding(border, 'density')} />
      ) : (
        <Measure
          name={t('app.densityHint.density')}
          label={t('app.borderDensityHint.borderDensity')}
          title={borderDensityHint(density, sewType)}
          {...sliding(border, 'density')}
          {...densityRange(!isBand)}
          of={borderSpacingText(density, sewType)}
        />
      )}
      <PullField
        name={t('app.sewAttributePanel.pullComp')}
        label={t('app.sewAttributePanel.borderPullComp')}
        {...sliding(border, 'pullCompensation')}
        disabled={!isBand}
      />
      {/* Corner settings of the object's own hold over this one. */}
      {isBand && !shape.corners && (
        <Row
          label={t('app.sewAttributePanel.borderCorners')}
          tip={t('app.sewAttributePanel.roundedBandCurvesThroughCorners')}
        >
          <Segments
            wide
            size="small"
            label={t('app.cornersControl.cornerStyle')}
            value={value.cornerStyle ?? legacyCornerStyle(effectiveCorners(shape))}
            onChange={(cornerStyle) => change({ cornerStyle })}
            options={[
              { value: 'rounded', label: t('app.sewAttributePanel.rounded') },
              { value: 'sharp', label: t('app.sewAttributePanel.sharp') },
            ]}
          />
        </Row>
      )}
      {lock && (
        <Toggle
          row
          label={t('app.sewAttributePanel.lockRun')}
          tip={t(`app.fancyBorderLock.${lock}`)}
          checked={value.bandLock !== false}
          onChange={(bandLock) => change({ bandLock })}
        />
      )}
      {(sewType === 'satin' || sewType === 'zigzag') && (
        <JaggedEdgeControl kind="border" value={value} onPreview={preview} onChange={change} />
      )}
    </>
  )
}
