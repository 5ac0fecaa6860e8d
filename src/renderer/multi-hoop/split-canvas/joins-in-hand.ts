// Joins are moved with the pointer; everything else on the split canvas moves the view.
import { createStore, type StoreApi } from 'zustand/vanilla'
import type { MultiHoopLayout } from '../../../shared/document/multi-hoop-layout'
import { joinBands } from '../../../shared/multi-hoop/joins'
import { DRAG_PX } from '../../canvas/pointer/follow-pointer'
import {
  isSameJoin,
  type JoinPlace,
  joinLines,
  joinNear,
  type LaidSplit,
} from '../../stage/hoopings/join-lines'
import { followHand } from '../../stage/pan-and-zoom/hand'
import { documentPoint } from '../../stage/pan-and-zoom/transforms'
import type { View } from '../../stage/pan-and-zoom/view'
import { openLayer } from '../../ui/layers/layer-stack'

const REACH_PX = 7

export interface DraggedJoin extends JoinPlace {
  readonly value: number
}

export interface JoinsInHand {
  readonly hovered: JoinPlace | null
  readonly dragged: DraggedJoin | null
}

export const createJoinsInHand = (): StoreApi<JoinsInHand> =>
  createStore(() => ({ hovered: null, dragged: null }))

export interface MovableJoins {
  readonly layout: MultiHoopLayout
  readonly split: LaidSplit | null
  /** Joins are moved only where the whole design is seen. */
  readonly areFixed: boolean
  readonly onMoved: (join: DraggedJoin) => void
}

/** A join at a place, or as near to it as both its neighbours can sew. */
export function joinAt(layout: MultiHoopLayout, { axis, index }: JoinPlace, place: number): DraggedJoin {
  const band = joinBands(layout)[axis][index]
  return { axis, index, value: band ? Math.min(band[1], Math.max(band[0], place)) : place }
}

/** Listens on the drawing; `joins` answers what there is to move at that moment. */
export const followJoins =
  (view: View, hand: StoreApi<JoinsInHand>, joins: () => MovableJoins) =>
  (drawing: HTMLElement): (() => void) => {
    let pressed: { readonly join: JoinPlace; readonly by: PointerEvent } | null = null
    let leaveLayer: (() => void) | null = null

    const pointUnder = (event: PointerEvent) => {
      const { left, top } = drawing.getBoundingClientRect()
      return documentPoint(view.transform, { x: event.clientX - left, y: event.clientY - top })
    }
    const joinUnder = (event: PointerEvent): JoinPlace | null => {
      const { layout, split, areFixed } = joins()
      if (areFixed) return null
      return joinNear(joinLines(layout, split), pointUnder(event), REACH_PX / view.transform.scale)
    }

    const end = () => {
      pressed = null
      leaveLayer?.()
      leaveLayer = null
      hand.setState({ dragged: null, hovered: null })
    }
    const drop = () => {
      const { dragged } = hand.getState()
      if (!pressed) return
      end()
      if (dragged) joins().onMoved(dragged)
    }

    const listeners = {
      pointerdown: (event: PointerEvent) => {
        const join = joinUnder(event)
        if (!join) return
        // The view stays where it is.
        event.stopImmediatePropagation()
        drawing.setPointerCapture(event.pointerId)
        pressed = { join, by: event }
        leaveLayer = openLayer({ onEscape: end })
      },
      pointermove: (event: PointerEvent) => {
        const { dragged, hovered } = hand.getState()
        if (!pressed) {
          const join = event.buttons ? null : joinUnder(event)
          if (!isSameJoin(join, hovered)) hand.setState({ hovered: join })
          return
        }
        const { join, by } = pressed
        // A press alone moves nothing, though the join may run beside where it was wished.
        if (!dragged && Math.hypot(event.clientX - by.clientX, event.clientY - by.clientY) < DRAG_PX) return
        hand.setState({ dragged: joinAt(joins().layout, join, pointUnder(event)[join.axis]) })
      },
      lostpointercapture: drop,
      pointerleave: () => !pressed && hand.setState({ hovered: null }),
    } as unknown as Record<string, EventListener>

    for (const [name, listener] of Object.entries(listeners)) drawing.addEventListener(name, listener)
    const stopHand = followHand(view)(drawing)
    return () => {
      stopHand()
      for (const [name, listener] of Object.entries(listeners)) drawing.removeEventListener(name, listener)
      end()
    }
  }
