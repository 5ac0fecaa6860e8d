// Where the needle really comes to an object and leaves it: the first and the last point that the engine made, the other way
// round for what is sewn backwards.
import { useMemo } from 'react'
import { reversedEnds, type SewEnds } from '../../../shared/connectors/sewn-block'
import type { Shape } from '../../../shared/document/shape'
import { useSewnBackwards } from '../../stitches/whole-design'
import { drawnEnds, useStitchVersion } from '../stitches/drawn-stitches'

/** Answers nothing for an object whose stitches are still to come. */
export function useSewnEnds(): (shape: Shape) => SewEnds | undefined {
  const version = useStitchVersion()
  const backwards = useSewnBackwards()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the stitches are read anew with each version
  return useMemo(
    () => (shape) => {
      const ends = drawnEnds(shape)
      return ends && backwards.has(shape.id) ? reversedEnds(ends) : ends
    },
    [version, backwards],
  )
}
