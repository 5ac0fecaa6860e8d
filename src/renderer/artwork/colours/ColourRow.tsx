import { percentText } from '../../../shared/localisation'
import { COLOR_STYLES, type ColorStyle } from '../../../shared/tracing/traced/colour-styles'
import type { SegmentedColor, TracedRegion } from '../../../shared/tracing/traced/traced-picture'
import { useTranslation } from '../../localisation'
import { ColourSpot, classes, IconButton, Select, type SelectOption, tipAttributes } from '../../ui'
import { changeMerge, changeStyle, type ImportSession } from '../import-session'
import { traceFigures } from '../trace-figures'
import styles from './colours.module.css'

interface ColourRowProps {
  color: SegmentedColor
  session: ImportSession
  /** Of this colour. */
  paths: readonly TracedRegion[]
  /** How many of them are sewn although the colour is left out. */
  inside: number
  isTracing: boolean
  isBusy: boolean
  onToggle: (hex: string) => void
}

const STYLE_TEXTS: Readonly<Record<ColorStyle, string>> = {
  fill: 'app.importScreen.fillRegion',
  satin: 'app.smartTracePanel.satin',
  outline: 'app.importScreen.outlineRunning',
  zigzag: 'app.smartTracePanel.zigzag',
  ignore: 'app.importScreen.ignore',
}

export function ColourRow(props: ColourRowProps) {
  const { color, session, paths, inside, isTracing, isBusy, onToggle } = props
  const { t } = useTranslation()
  const { hex, percentage } = color
  const { colorStyles, merges, segmentation } = session
  const isExcluded = colorStyles[hex] === 'ignore'
  const target = merges[hex]
  const figures = traceFigures(paths)
  const press = t(
    isExcluded ? 'app.importScreen.includeColourDesign' : 'app.importScreen.excludeColourLeaveUnsewn',
  )

  const targets: SelectOption<string>[] = [
    { value: '', label: t('app.importScreen.merge') },
    ...(segmentation?.colors ?? [])
      .filter(
        (other) =>
          other.hex === target ||
          (other.hex !== hex && !merges[other.hex] && colorStyles[other.hex] !== 'ignore'),
      )
      .map((other) => ({
        value: other.hex,
        label: `⇢ ${other.hex}`,
        picture: <ColourSpot hex={other.hex} />,
      })),
  ]
  return (
    <li className={classes(styles.row, (isExcluded || target) && styles.unsewn)}>
      <IconButton
        icon={isExcluded ? 'eyeClosed' : 'eye'}
        size="small"
        label={`${hex}: ${press}`}
        tip={press}
        disabled={isBusy || !!target}
        onClick={() => onToggle(hex)}
      />
      <ColourSpot hex={hex} />
      <span className={styles.hex}>{hex}</span>
      <span className={styles.share}>{percentText(percentage / 100, 1)}</span>
      <div className={styles.choices}>
        {target ? (
          <span className={styles.merged}>
            {t('app.importScreen.mergedInto')} <ColourSpot hex={target} /> {target}
          </span>
        ) : (
          <Select
            wide
            size="small"
            label={t('app.importScreen.sewnAs', { hex })}
            options={COLOR_STYLES.map((style) => ({ value: style, label: t(STYLE_TEXTS[style]) }))}
            value={colorStyles[hex] ?? 'fill'}
            disabled={isBusy || isExcluded}
            onChange={(style) => changeStyle(hex, style)}
          />
        )}
        <Select
          size="small"
          wide
          label={`${hex}: ${t('app.importScreen.mergeColourIntoAnotherThread')}`}
          tip={t('app.importScreen.mergeColourIntoAnotherThread')}
          options={targets}
          value={target ?? ''}
          disabled={isBusy}
          onChange={(into) => changeMerge(hex, into || null)}
        />
      </div>
      {!target && !isExcluded && (
        <span
          className={styles.figures}
          {...tipAttributes({ tip: t('app.importScreen.tracedPathsNodesColour') })}
        >
          {figures.paths > 0
            ? t('app.importScreen.pathsPNodesN', { paths: figures.paths, nodes: figures.nodes })
            : isTracing
              ? '…'
              : '—'}
        </span>
      )}
      {isExcluded && inside > 0 && (
        <span
          className={styles.figures}
          {...tipAttributes({ tip: t('app.importScreen.pageColouredAreasInsideDesign') })}
        >
          {t('app.importScreen.pathsPInside', { paths: inside })}
        </span>
      )}
    </li>
  )
}
