import { useEffect, useRef } from 'react'
import { useStore } from 'zustand'
import { ctrlKey } from '../../../shared/ctrl-keys'
import { percentText } from '../../../shared/localisation'
import { useSelection } from '../../document/selection'
import { useTranslation } from '../../localisation'
import { useScale, useSize } from '../../stage/pan-and-zoom/use-view'
import { getUiZoom } from '../../theme/ui-zoom'
import { classes, Toolbar, tipAttributes } from '../../ui'
import { canvasInsets, canvasView, centreOnHoop } from '../../view/canvas-view'
import styles from './CanvasControls.module.css'
import { holdArrow, stepOnce, type Way } from './held-arrow'

type Direction = 'up' | 'left' | 'right' | 'down'

const ARROWS: readonly (Way & { direction: Direction })[] = [
  { direction: 'up', x: 0, y: -1 },
  { direction: 'left', x: -1, y: 0 },
  { direction: 'right', x: 1, y: 0 },
  { direction: 'down', x: 0, y: 1 },
]

/** On a canvas that is hardly wider than the hoop they stand upright, beside it. */
const NARROW_BELOW_PX = 450

/** Moves the selection or the view, and zooms, for hands without a wheel or arrow keys. */
export function CanvasControls() {
  const { t } = useTranslation()
  const dock = useStore(canvasInsets, ({ bottom }) => bottom)
  const isNarrow = useSize(canvasView).width / getUiZoom() < NARROW_BELOW_PX
  return (
    // The keyboard focus stays where it is, so that keys keep reaching the canvas.
    <Toolbar
      className={classes(styles.controls, isNarrow && styles.narrow)}
      aria-label={t('canvas.controls')}
      style={{ bottom: dock / getUiZoom() + 12 }}
      data-tip-side="left"
      onMouseDown={(event) => event.preventDefault()}
    >
      <ArrowPad />
      <ZoomRow />
    </Toolbar>
  )
}

function ArrowPad() {
  const { t } = useTranslation()
  const moves = useSelection().length > 0
  const letGo = useRef(() => {})
  const stop = () => letGo.current()
  useEffect(() => {
    const release = () => letGo.current()
    window.addEventListener('blur', release)
    return () => {
      window.removeEventListener('blur', release)
      release()
    }
  }, [])
  return (
    <div className={styles.pad}>
      <button
        type="button"
        className={styles.centre}
        onClick={centreOnHoop}
        {...tipAttributes({ tip: t('canvas.centre') })}
        aria-label={t('canvas.centre')}
      >
        <svg viewBox="0 0 16 16" aria-hidden="true">
          <circle cx="8" cy="8" r="3.5" />
          <path d="M8 1.5v3M8 11.5v3M1.5 8h3M11.5 8h3" />
        </svg>
      </button>
      {ARROWS.map(({ direction, ...way }) => {
        const label = t(`canvas.${moves ? 'padMove' : 'padPan'}.${direction}`)
        return (
          <button
            key={direction}
            type="button"
            className={classes(styles[direction], moves && styles.moves)}
            aria-label={label}
            {...tipAttributes({ tip: label })}
            onPointerDown={(event) => {
              if (event.button !== 0) return
              event.preventDefault()
              stop()
              event.currentTarget.setPointerCapture(event.pointerId)
              letGo.current = holdArrow(way, event.shiftKey)
            }}
            onPointerUp={stop}
            onPointerCancel={stop}
            onLostPointerCapture={stop}
            // A press with the pointer has made its step already.
            onClick={({ detail, shiftKey }) => detail === 0 && stepOnce(way, shiftKey)}
          >
            <svg viewBox="0 0 16 16" aria-hidden="true">
              <path d="M8 5l4 5H4z" />
            </svg>
          </button>
        )
      })}
    </div>
  )
}

function ZoomRow() {
  const { t } = useTranslation()
  const scale = useScale(canvasView)
  const tip = (key: 'zoomOut' | 'zoomChip' | 'zoomIn') => {
    const text = t(`canvas.${key}`)
    const keys = key === 'zoomChip' ? undefined : ctrlKey(key)
    return { ...tipAttributes({ tip: text, keys }), 'aria-label': text }
  }
  return (
    <div className={styles.zoom}>
      <button type="button" onClick={() => canvasView.zoomStep(-1)} {...tip('zoomOut')}>
        −
      </button>
      <button
        type="button"
        className={styles.chip}
        onClick={() => canvasView.zoomTo(1)}
        {...tip('zoomChip')}
        aria-label={[percentText(scale), t('canvas.zoomChip')].join(', ')}
      >
        {percentText(scale)}
      </button>
      <button type="button" onClick={() => canvasView.zoomStep(1)} {...tip('zoomIn')}>
        +
      </button>
    </div>
  )
}
