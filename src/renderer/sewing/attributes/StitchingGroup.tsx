import { STEIL_WIDTH_RANGE_MM } from '../../../shared/document/settings/setting-ranges'
import { STEIL_DEFAULT_WIDTH_MM } from '../../../shared/document/settings/sew-attributes'
import {
  isBandBorder,
  opensUp,
  PATTERNS,
  patternFamily,
  takesJags,
  takesPull,
} from '../../../shared/document/settings/sew-types'
import { DEFAULT_MAX_STITCH_MM } from '../../../shared/document/settings/stitch-lengths'
import { isBlockType, isRegionShape } from '../../../shared/document/shape-types'
import { useTranslation } from '../../localisation'
import { AttrGroup, Row, Toggle } from '../../ui'
import { DensityField } from '../controls/DensityField'
import { isRun, stitchesPerUnit } from '../controls/density-fields'
import { MaxStitchField } from '../controls/MaxStitchField'
import { Measure } from '../controls/Measure'
import { Note } from '../controls/Note'
import { PuffStitchNote } from '../controls/PuffStitchNote'
import { PullField } from '../controls/PullField'
import { sliding } from '../controls/use-settings'
import { columnSides } from '../corners/column-sides'
import { JaggedEdgeControl } from '../corners/JaggedEdgeControl'
import { StitchMenu } from '../stitch-menu/StitchMenu'
import { PATTERN_OPTIONS, translateStitchOptions } from '../stitch-menu/stitch-options'
import type { BodyProps } from './body'
import { DirectionRows } from './DirectionRows'
import { GradientSettings } from './GradientSettings'

/** How the stitches of an object's body are laid. */
export function StitchingGroup({ shape, body }: BodyProps) {
  const { t } = useTranslation()
  const { value, preview, change } = body
  const { sewType } = value
  const isRegion = isRegionShape(shape.type)
  const isColumn = shape.type === 'satinColumn'
  const isSteil = !isRegion && sewType === 'steil'
  const isSatin = isColumn || isSteil || sewType === 'satin'
  const hasRows = isBlockType(shape.type) && takesJags(sewType)
  const patterns = patternFamily(sewType)
  const border = shape.borderAttributes
  const hasBand = border?.enabled === true && isBandBorder(border.sewType)
  /** Holds for the border, too. */
  const longest = <MaxStitchField {...sliding(body, 'maxStitchLengthMm', DEFAULT_MAX_STITCH_MM)} />

  if (sewType === 'notSewn') {
    return (
      <AttrGroup title={t('app.sewAttributePanel.stitching')}>
        <Note>{t('app.sewAttributePanel.bodyNotSewn')}</Note>
        {hasBand && longest}
      </AttrGroup>
    )
  }
  return (
    <AttrGroup title={t('app.sewAttributePanel.stitching')}>
      {patterns && (
        <Row label={t('app.sewAttributePanel.pattern')}>
          <StitchMenu
            value={value.patternId ?? PATTERNS[patterns][0]}
            options={translateStitchOptions(PATTERN_OPTIONS[patterns], t)}
            onChange={(patternId) => change({ patternId })}
            ariaLabel={t('app.sewAttributePanel.pattern')}
            menuId="pattern"
          />
        </Row>
      )}
      {isSteil && (
        <Measure
          label={t('app.sewAttributePanel.steilWidth')}
          title={t('app.sewAttributePanel.steilSWidthSatinWide')}
          {...sliding(body, 'widthMm', STEIL_DEFAULT_WIDTH_MM)}
          {...STEIL_WIDTH_RANGE_MM}
          step={0.1}
          decimals={1}
          unit="mm"
        />
      )}
      <DensityField
        {...sliding(body, 'density')}
        isLine={!isRegion}
        isRun={isRun(sewType)}
        isFill={isRegion && sewType === 'fill'}
        stitchesPerUnit={stitchesPerUnit(shape)}
      />
      <PullField
        label={t('app.sewAttributePanel.pullComp')}
        {...sliding(body, 'pullCompensation')}
        disabled={!isColumn && !takesPull(sewType)}
      />
      {isRegion && <DirectionRows shape={shape} body={body} />}
      {sewType === 'gradientFill' && <GradientSettings shape={shape} body={body} />}
      {(isSatin || hasBand) && longest}
      {isColumn && (
        <Toggle
          row
          label={t('app.sewAttributePanel.shortStitches')}
          tip={t('app.sewAttributePanel.shortensAlternateStitchesInnerEdge')}
          checked={value.shortStitches === true}
          onChange={(shortStitches) => change({ shortStitches })}
        />
      )}
      {hasRows && (
        <Toggle
          row
          label={t('app.sewAttributePanel.featheredEdge')}
          tip={t('app.sewAttributePanel.featheredEdgeTip')}
          checked={value.featheredEdge === true}
          onChange={(featheredEdge) => change({ featheredEdge })}
        />
      )}
      {isBlockType(shape.type) && opensUp(sewType) && (
        <Toggle
          row
          label={t('app.sewAttributePanel.gradation')}
          checked={value.gradation === true}
          onChange={(gradation) => change({ gradation })}
        />
      )}
      {(hasRows || isColumn || isSteil) && (
        <JaggedEdgeControl
          kind={isColumn ? columnSides(shape) : isSteil ? 'line' : 'region'}
          value={value}
          onPreview={preview}
          onChange={change}
        />
      )}
      <PuffStitchNote shapes={[shape]} />
    </AttrGroup>
  )
}
