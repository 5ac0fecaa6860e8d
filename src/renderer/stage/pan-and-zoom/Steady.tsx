import type Konva from 'konva'
import { type ReactNode, useEffect, useRef } from 'react'
import { Group } from '../konva'
import { steadyMotion } from './steady-motion'
import { useStageView } from './use-view'

interface SteadyProps {
  /** Not while everything in it is drawn from ready pictures anyway. */
  isNeeded: boolean
  /** See `steadyMotion`. */
  subject?: () => unknown
  children: ReactNode
}

/** What may take long to draw stands in here: it must not hold up the view while that moves. */
export function Steady({ isNeeded, subject, children }: SteadyProps) {
  const group = useRef<Konva.Group>(null)
  const view = useStageView()
  useEffect(
    () => (isNeeded ? steadyMotion(group.current!, view, subject) : undefined),
    [isNeeded, view, subject],
  )
  return <Group ref={group}>{children}</Group>
}
