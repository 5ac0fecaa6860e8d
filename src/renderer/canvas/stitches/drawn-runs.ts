// The ties and travels between the objects, as the canvas draws them. While a changed object is sewn anew the others keep
// theirs, so that only its own place is painted again.
import { useMemo, useRef } from 'react'
import type { ConnectorRuns } from '../../../shared/connectors/connector-runs'
import type { Shape } from '../../../shared/document/shape'
import type { FlatPoints } from '../../../shared/geometry/flat-points'
import { useDesign } from '../../document/open-designs'
import { getStitches } from '../../stitches/stitch-cache'
import { entryDrawable, type StitchEntry } from '../../stitches/stitch-entry'
import { useConnectorRuns } from '../../stitches/whole-design'
import { useStitchVersion } from './drawn-stitches'

type Runs = Readonly<Record<string, ConnectorRuns>>

interface KnownRuns {
  /** The stitches that they tie. */
  readonly of: StitchEntry | undefined
  readonly runs: ConnectorRuns
}

export function useDrawnRuns(areWanted: boolean): Runs | null {
  const told = useConnectorRuns(areWanted)
  const version = useStitchVersion()
  const shapes = useDesign((design) => design.shapes)
  const last = useRef<{ told: Runs | null; known: ReadonlyMap<string, KnownRuns> }>({
    told: null,
    known: new Map(),
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: the stitches are read anew with each version
  return useMemo(() => {
    if (!areWanted) return null
    if (told && told !== last.current.told)
      last.current = { told, known: knownRuns(told, last.current.known) }
    return runsInPlace(last.current.known, shapes)
  }, [areWanted, told, version, shapes])
}

/** An object that was moved takes its stitches along. The thread to its neighbours has to be worked out anew. */
export const runsInPlace = (known: ReadonlyMap<string, KnownRuns>, shapes: readonly Shape[]): Runs =>
  Object.fromEntries(
    shapes.flatMap((shape) => {
      const held = known.get(shape.id)
      const isInPlace = held?.of && held.of === getStitches(shape.id) && entryDrawable(held.of, shape)
      return isInPlace ? [[shape.id, held.runs]] : []
    }),
  )

/** Runs that lie where they did stay the same records. */
const knownRuns = (told: Runs, before: ReadonlyMap<string, KnownRuns>): ReadonlyMap<string, KnownRuns> =>
  new Map(
    Object.entries(told).map(([id, runs]) => {
      const known = before.get(id)?.runs
      return [id, { of: getStitches(id), runs: known && areAlike(known, runs) ? known : runs }]
    }),
  )

const areAlike = (a: ConnectorRuns, b: ConnectorRuns): boolean =>
  haveSamePoints(a.before, b.before) && haveSamePoints(a.after, b.after)

const haveSamePoints = (a: readonly FlatPoints[], b: readonly FlatPoints[]): boolean =>
  a.length === b.length &&
  a.every((run, i) => run.length === b[i].length && run.every((place, k) => place === b[i][k]))
