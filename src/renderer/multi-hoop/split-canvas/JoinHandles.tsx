/*
 * Lays a focusable slider over the canvas for each join line. The view's transform turns the
 * line's design coordinates into screen places, so the handles follow panning and zooming. Focus
 * marks the join as hovered in the store shared with the canvas, and an arrow key reports a new
 * place through onMoved; the handle moves once the changed layout comes back.
 */
import type { KeyboardEvent } from 'react'
import { useStore } from 'zustand'
import type { StoreApi } from 'zustand/vanilla'
import type { MultiHoopLayout } from '../../../shared/document/multi-hoop-layout'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { effectiveJoins, joinBands } from '../../../shared/multi-hoop/joins'
import { useTranslation } from '../../localisation'
import { type JoinLine, joinLines, type LaidSplit } from '../../stage/hoopings/join-lines'
import type { View } from '../../stage/pan-and-zoom/view'
import { formatLen } from '../../units/lengths'
import { useUnitSystem } from '../../units/unit-system'
import styles from './JoinHandles.module.css'
import { type DraggedJoin, type JoinsInHand, joinAt } from './joins-in-hand'

interface JoinHandlesProps {
  view: View
  hand: StoreApi<JoinsInHand>
  layout: MultiHoopLayout
  split: LaidSplit | null
  onMoved: (join: DraggedJoin) => void
}

/** In millimetres; with Shift, ten times as far. */
const STEP = 1
/**
 * Left and up lower the place, right and down raise it. Other keys find nothing here and are left
 * alone, so Tab still moves the focus.
 */
const WAYS: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 }

/** The keyboard's way to move joins: each can be focused, and follows the arrow keys. */
export function JoinHandles({ view, hand, layout, split, onMoved }: JoinHandlesProps) {
  const { t } = useTranslation()
  const { scale, x, y } = useStore(view.state, ({ transform }) => transform)
  const unit = useUnitSystem()
  const places = effectiveJoins(layout)
  const bands = joinBands(layout)
  return joinLines(layout, split).map((join: JoinLine) => {
    const { axis, index, path } = join
    // The handle sits on a point of the path itself: index 2 of five points, index 1 of two.
    const middle = path[Math.floor(path.length / 2)]
    const place = places[axis][index]
    // Without a band the range shrinks to the place itself, so the slider still has valid bounds
    // to announce.
    const [first, last] = bands[axis][index] ?? [place, place]
    const move = (event: KeyboardEvent) => {
      const way = WAYS[event.key]
      if (!way) return
      // Keeps the arrow key from scrolling as well, and from reaching handlers further up.
      event.preventDefault()
      event.stopPropagation()
      // The step is in millimetres and the place in design units, hence the factor; from the
      // present place, Shift and the right arrow ask for 10 mm more.
      onMoved(joinAt(layout, join, place + way * STEP * UNITS_PER_MM * (event.shiftKey ? 10 : 1)))
    }
    return (
      <span
        key={`${axis}${index}`}
        role="slider"
        tabIndex={0}
        className={styles.join}
        style={{ left: middle.x * scale + x, top: middle.y * scale + y }}
        aria-label={t(axis === 'x' ? 'multiHoop.joinOfColumns' : 'multiHoop.joinOfRows', {
          before: index + 1,
          after: index + 2,
        })}
        aria-orientation={axis === 'x' ? 'horizontal' : 'vertical'}
        aria-valuemin={first / UNITS_PER_MM}
        aria-valuemax={last / UNITS_PER_MM}
        aria-valuenow={place / UNITS_PER_MM}
        aria-valuetext={formatLen(place / UNITS_PER_MM, unit)}
        onFocus={() => hand.setState({ hovered: join })}
        onBlur={() => hand.setState({ hovered: null })}
        onKeyDown={move}
      />
    )
  })
}
