/*
 * Holds two sections of the panel, one for alignment, direction and colour, the other for the
 * sewing style. Choices made with one press go through change at once, while the colour goes
 * through settle and waits until it has rested.
 */
import { useTranslation } from '../../localisation'
import { Row, Segments } from '../../ui'
import { DirectionRow, LetteringColourRow, SewStyleSelect } from '../LayoutRows'
import { LetteringSection } from '../LetteringSection'
import type { EditedWord } from './use-word-edits'

/**
 * Icon for each alignment. The keys have to match the values listed in the section below, which
 * also sets their order.
 */
const ALIGNMENTS = { left: 'linesLeft', center: 'linesCentre', right: 'linesRight' } as const

/** A colour that has come to rest in the picker. */
const COLOUR_MS = 450

/**
 * Dragging in a colour picker gives many values in a row. With settle and its wait of 450 ms, a
 * drag does not turn into an edit for each of them.
 */
export function LayoutSection({ settings, change, settle }: EditedWord) {
  const { t } = useTranslation()
  return (
    <LetteringSection id="layout" label={t('app.newLetteringBlock.layout')}>
      <Row label={t('app.canvasArea.align')}>
        <Segments
          label={t('app.canvasArea.align')}
          options={(['left', 'center', 'right'] as const).map((value) => ({
            value,
            label: t(`app.textTab.alignLines.${value}`),
            icon: ALIGNMENTS[value],
            iconOnly: true,
          }))}
          value={settings.alignment}
          onChange={(alignment) => change({ alignment })}
        />
      </Row>
      <DirectionRow value={settings.direction} onChange={(direction) => change({ direction })} />
      <LetteringColourRow color={settings.color} onChange={(color) => settle({ color }, COLOUR_MS)} />
    </LetteringSection>
  )
}

/**
 * Needs no settle, as a style is picked in one go.
 */
export function StitchingSection({ settings, change }: EditedWord) {
  const { t } = useTranslation()
  return (
    <LetteringSection id="stitching" label={t('app.sewAttributePanel.stitching')}>
      <SewStyleSelect value={settings.sewStyle} onChange={(sewStyle) => change({ sewStyle })} />
    </LetteringSection>
  )
}
