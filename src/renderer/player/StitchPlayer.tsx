/*
 * Lays out the player's controls and drives its clock. The sequence and whether the player is
 * armed come from one store, playing, progress and speed from another; the buttons and the colour
 * bar change these through the transport functions, and the new state comes back through the
 * hooks. While playing, useSewing advances the progress frame by frame, and each change renders
 * the readout and the bar anew.
 */
import { type ReactNode, useState } from 'react'
import { useDesign } from '../document/open-designs'
import { formatNumber, useTranslation } from '../localisation'
import { usePreferences } from '../preferences/preferences'
import { classes, IconButton, Slider, tipAttributes, useLayer } from '../ui'
import { useDrawnFile } from '../view/viewed-file'
import { ColourBar } from './ColourBar'
import type { PlaybackSequence } from './playback-sequence'
import {
  clampPlaybackSpm,
  PLAYBACK_SPM_MAX,
  PLAYBACK_SPM_MIN,
  sliderPlace,
  sliderToSpm,
} from './playback-speed'
import { setPlaybackState, usePlaybackState } from './player-store'
import styles from './StitchPlayer.module.css'
import { useIsPlayerArmed, usePlaybackSequence } from './shown-sequence'
import { pressPlay, scrubTo, stopPlayer, useSewing } from './transport'

/** Shows the design being sewn, stitch by stitch, in its order and colours. */
export function StitchPlayer() {
  const { t } = useTranslation()
  const text = (key: string) => t(`app.stitchPlayerSection.${key}`)
  const isArmed = useIsPlayerArmed()
  const sequence = usePlaybackSequence()
  const { playing, progress } = usePlaybackState()
  const hasObjects = useDesign(({ shapes }) => shapes.some(({ closed }) => closed))
  // The hook stands first on purpose: after the || it would be skipped whenever there are objects,
  // and React needs the same hooks in every render.
  const canPlay = !!useDrawnFile() || hasObjects
  const total = sequence?.total ?? 0
  // Progress has fractions while playing and can exceed a sequence that became shorter, so it is
  // rounded down and capped: 40.7 of 100 shows as 40.
  const sewn = Math.min(total, Math.floor(progress))
  // A total of 0 keeps the clock still. Without this, pressing play before the thread has come
  // would reach the end of an empty sequence at once and stop.
  useSewing(sequence?.complete ? total : 0)

  // Follows what pressPlay will do: paused at 40 of 100 it goes on, but at 100 it starts anew, so
  // the label is then the one for playing.
  const play = playing
    ? 'pause'
    : isArmed && sewn > 0 && sewn < total
      ? 'resume'
      : 'playSimulateDesignStitchingCanvas'
  return (
    <section className={styles.player} aria-label={text('stitchPlayer')}>
      <MachinePicture isSewing={playing && total > 0} />
      <span className={styles.title}>{text('stitchPlayer')}</span>
      <IconButton
        icon={playing ? 'pause' : 'play'}
        size="small"
        keepFocus
        label={text(play)}
        disabled={!canPlay}
        onClick={() => pressPlay(total)}
      />
      <IconButton
        icon="stop"
        size="small"
        keepFocus
        label={text('stopResetsPlayerReturnsDesign')}
        disabled={!isArmed}
        onClick={stopPlayer}
      />
      <Readout canPlay={canPlay} sequence={sequence} sewn={sewn} />
      <ColourBar sequence={sequence} sewn={sewn} disabled={!canPlay} onScrub={scrubTo} />
      <Speed />
      <span className={styles.end}>{isArmed && <CloseButton />}</span>
    </section>
  )
}

/** Escape closes the player, too. */
function CloseButton() {
  const { t } = useTranslation()
  // StitchPlayer mounts this button only while the player is armed, so Escape is bound to
  // stopPlayer only then.
  useLayer({ sharesKeys: true, onEscape: stopPlayer })
  return (
    <IconButton
      icon="close"
      size="small"
      keepFocus
      label={t('app.stitchPlayerSection.closeStitchPlayer')}
      tip={t('app.stitchPlayerSection.closeStitchPlayerGoBack')}
      onClick={stopPlayer}
    />
  )
}

interface ReadoutProps {
  canPlay: boolean
  sequence: PlaybackSequence | null
  sewn: number
}

function Readout({ canPlay, sequence, sewn }: ReadoutProps) {
  const { t } = useTranslation()
  if (!canPlay) return <Words>{t('app.stitchPlayerSection.noDesignPlay')}</Words>
  // An armed player without its thread has a sequence that is not complete; an unarmed one has
  // none and falls through to a count of 0 and a dash.
  if (sequence && !sequence.complete) return <Words>{t('app.stitchPlayerSection.generatingStitches')}</Words>
  const { blocks = [], total = 0 } = sequence ?? {}
  // Here sewn is a count and not an index, hence the bounds differ from those of blockAt. With
  // blocks of 10 and 2 stitches, 10 sewn is still the first block, 11 the second, and 0 none.
  const place = blocks.findIndex(({ start, count }) => sewn > start && sewn <= start + count)
  return (
    <Words>
      {`${formatNumber(sewn)} / ${total ? formatNumber(total) : '—'}`}
      {place >= 0 && (
        <>
          {' · '}
          <i className={styles.colour} style={{ background: blocks[place].color }} />
          {` ${place + 1}/${blocks.length}`}
        </>
      )}
    </Words>
  )
}

const Words = ({ children }: { children: ReactNode }) => <span className={styles.readout}>{children}</span>

/** The machine's own pace is always within reach. */
function Speed() {
  const { t } = useTranslation()
  const { speedSpm } = usePlaybackState()
  // A machine set to 400 lowers the slow end to 400; one set to 900 leaves it at 500.
  const slowest = Math.min(PLAYBACK_SPM_MIN, usePreferences().machineSpm)
  const speed = clampPlaybackSpm(speedSpm, slowest)
  // The last slider position, kept because speeds are rounded to hundreds. From a slow end of 500,
  // positions 0 and 1 both mean 500; worked out from the speed alone, the slider would fall back
  // to 0 and an arrow key could never get past it.
  const [put, setPut] = useState(0)
  return (
    <span className={styles.speed}>
      <Slider
        label={t('app.stitchPlayerSection.playbackSpeed')}
        tip={t('app.stitchPlayerSection.speedRange', { slowest, fastest: PLAYBACK_SPM_MAX, speed })}
        min={0}
        max={100}
        value={sliderPlace(put, speed, slowest)}
        valueText={t('app.stitchPlayerSection.spm', { speed })}
        onMove={(position) => {
          setPut(position)
          setPlaybackState({ speedSpm: sliderToSpm(position, slowest) })
        }}
      />
      <span
        className={styles.spm}
        {...tipAttributes({
          tip: t('app.stitchPlayerSection.stitchesPerMinute', { speed }),
        })}
      >
        {t('app.stitchPlayerSection.spm', { speed })}
      </span>
    </span>
  )
}

const MachinePicture = ({ isSewing }: { isSewing: boolean }) => (
  <svg className={classes(styles.machine, isSewing && styles.sewing)} viewBox="0 0 16 16" aria-hidden="true">
    <path d="M1.5 13.5h13M3 13.5V5a1.5 1.5 0 0 1 1.5-1.5h8A1.5 1.5 0 0 1 14 5v3h-3V7H6.5v6.5" />
    <path d="M12.5 8v3" />
  </svg>
)
