import type Konva from 'konva'
import { type ReactNode, useEffect, useRef } from 'react'
import { Group } from 'react-konva'
import { steadyMotion } from './steady-motion'

/** What may take long to draw stands in here: it must not hold up the view while that moves. */
export function Steady({ children }: { children: ReactNode }) {
  const group = useRef<Konva.Group>(null)
  useEffect(() => steadyMotion(group.current!), [])
  return <Group ref={group}>{children}</Group>
}
