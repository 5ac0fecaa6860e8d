// Which hoopings of the design in front sew anything: a layout may have some that lie beside the design.
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import type { DesignDocument } from '../../shared/document/design-document'
import type { MultiHoopLayout } from '../../shared/document/multi-hoop-layout'
import { flatPoints } from '../../shared/geometry/flat-points'
import { occupiedHoopings } from '../../shared/multi-hoop/joins'
import { remembered } from '../../shared/remembered'
import { getDesign, shownTabId, useDesign, useShownTabId } from '../document/open-designs'

interface Told {
  /** How many hoopings the layout had. */
  readonly of: number
  /** Those that sew, by their places in the layout. */
  readonly sewn: readonly number[]
}

/** By tab what the last split told. It holds while the design is changed or moved, until the next one. */
const splits = createStore<ReadonlyMap<string, Told>>(() => new Map())

export const noteSewnHoopings = ({ hoopings }: MultiHoopLayout, sewn: readonly number[]): void =>
  splits.setState((known) => new Map(known).set(shownTabId(), { of: hoopings.length, sewn }), true)

/** Without a split, the outlines tell about where there is anything to sew. */
const outlined = remembered(({ multiHoop, shapes }: DesignDocument): readonly number[] =>
  occupiedHoopings(multiHoop!, flatPoints(shapes.flatMap(({ closed, points }) => (closed ? points : [])))),
)

/** Before anything is drawn, each of them may come to sew. */
function sewnHoopings(design: DesignDocument, told: Told | undefined): readonly number[] {
  if (!design.multiHoop) return NONE
  const { hoopings } = design.multiHoop
  const sewn = told?.of === hoopings.length ? told.sewn : outlined(design)
  return sewn.length ? sewn : [...hoopings.keys()]
}

const NONE: readonly number[] = []

const useTold = () => {
  const tabId = useShownTabId()
  return useStore(splits, (known) => known.get(tabId))
}

/** By their places in the layout. */
export function useSewnHoopings(): readonly number[] {
  const told = useTold()
  return sewnHoopings(
    useDesign((design) => design),
    told,
  )
}

export function useSewnCount(): number {
  const told = useTold()
  return useDesign((design) => sewnHoopings(design, told).length)
}

export const sewnCount = (): number => sewnHoopings(getDesign(), splits.getState().get(shownTabId())).length
