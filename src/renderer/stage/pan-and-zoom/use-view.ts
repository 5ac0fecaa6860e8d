import { createContext, useContext, useEffect, useRef, useState } from 'react'
import { useStore } from 'zustand'
import type { Box } from '../../../shared/geometry/box'
import type { Size } from '../../../shared/geometry/size'
import type { ViewTransform } from './transforms'
import { View, type ViewOptions } from './view'

/** Where nothing is to be seen yet: 10 cm of the ground. */
const NOTHING: Box = { minX: 0, minY: 0, maxX: 1000, maxY: 1000 }

/** A view for the component that calls. It fits the content until the user moves it. */
export function useOwnView(content: Box | null, options?: Omit<ViewOptions, 'content'>): View {
  const latest = useRef(NOTHING)
  latest.current = content ?? NOTHING
  const [view] = useState(() => new View({ ...options, content: () => latest.current }))
  const { minX, minY, maxX, maxY } = latest.current
  // biome-ignore lint/correctness/useExhaustiveDependencies: the view reads the box itself
  useEffect(() => view.follow(), [view, minX, minY, maxX, maxY])
  return view
}

export const useTransform = (view: View): ViewTransform => useStore(view.state, ({ transform }) => transform)
export const useScale = (view: View): number => useStore(view.state, ({ transform }) => transform.scale)
export const useSize = (view: View): Size => useStore(view.state, ({ size }) => size)

export const ViewContext = createContext<View | null>(null)

/** The view of the stage that the component is drawn on. */
export function useStageView(): View {
  const view = useContext(ViewContext)
  if (!view) throw new Error('This is drawn on a <Stage> only.')
  return view
}
