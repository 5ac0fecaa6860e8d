/*
 * Lets the user choose which sides of the stitching end in jags and, once a side is chosen, how
 * deep the jags reach. The component keeps no values of its own: it draws from `value` and hands
 * back a change with just the field that was touched, so the caller has to merge it with the rest.
 * A choice of side goes straight to `onChange`, while the depth is also offered to `onPreview`.
 */
import { JAG_DEPTH_RANGE_MM } from '../../../shared/document/settings/setting-ranges'
import { JAG_DEFAULT_DEPTH_MM, type JaggedSides } from '../../../shared/document/settings/sew-attributes'
import { useTranslation } from '../../localisation'
import { Row, Segments } from '../../ui'
import { Measure } from '../controls/Measure'

/**
 * No `jaggedSides` means a plain edge. Turning the jags off sends that field as undefined and
 * leaves the depth unmentioned.
 */
export interface Jags {
  jaggedSides?: JaggedSides
  jaggedDepthMm?: number
}

interface JaggedEdgeControlProps {
  /** What the two sides are called by; those of a column have names of their own. */
  kind: 'line' | 'region' | 'border' | readonly [string, string]
  value: Jags
  onPreview: (change: Jags) => void
  onChange: (change: Jags) => void
}

/** Which side of the stitches ends in long and short ones, and how far these reach. */
export function JaggedEdgeControl({ kind, value, onPreview, onChange }: JaggedEdgeControlProps) {
  const { t } = useTranslation()
  const words = (key: string) => t(`app.jagSideWords.${key}`)
  // A string is the start of the text keys: 'line' gives `lineOne` with the tip `lineTipOne`. A
  // pair such as 'upper' and 'lower' holds whole keys and gets no tips. The first entry labels
  // `side1`, so the order of the pair matters.
  const [one, two] =
    typeof kind === 'string'
      ? ['One', 'Two'].map((side) => ({ label: words(`${kind}${side}`), tip: words(`${kind}Tip${side}`) }))
      : kind.map((side) => ({ label: words(side) }))
  return (
    <>
      <Row
        label={t('app.jaggedEdgeControl.rowLabel')}
        tip={t('app.jaggedEdgeControl.jaggedEdgeFeatherEdgeStitches')}
        stacked
      >
        <Segments
          wide
          size="small"
          label={t('app.jaggedEdgeControl.jaggedEdge')}
          value={value.jaggedSides ?? 'off'}
          onChange={(side) => onChange({ jaggedSides: side === 'off' ? undefined : side })}
          options={[
            {
              value: 'off',
              label: t('app.jaggedEdgeControl.off'),
              tip: t('app.jaggedEdgeControl.aCleanEdge'),
            },
            { value: 'side1', ...one },
            { value: 'side2', ...two },
            {
              value: 'both',
              label: t('app.jaggedEdgeControl.both'),
              tip: t('app.jaggedEdgeControl.bothSidesJagged'),
            },
          ]}
        />
      </Row>
      {value.jaggedSides && (
        <Measure
          label={t('app.jaggedEdgeControl.jagDepth')}
          title={t('app.jaggedEdgeControl.howFarJaggedSideS')}
          value={value.jaggedDepthMm ?? JAG_DEFAULT_DEPTH_MM}
          {...JAG_DEPTH_RANGE_MM}
          step={0.1}
          decimals={1}
          onPreview={(jaggedDepthMm) => onPreview({ jaggedDepthMm })}
          onCommit={(jaggedDepthMm) => onChange({ jaggedDepthMm })}
          unit="mm"
        />
      )}
    </>
  )
}
