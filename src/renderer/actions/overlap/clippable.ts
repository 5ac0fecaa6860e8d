// Which of the selected objects would be cut at all. An object whose box another one only touches isn't covered, so the
// geometry decides; it is asked once for each form that an object has, a few at a time.
import { useEffect, useMemo } from 'react'
import { useStore } from 'zustand'
import { createStore } from 'zustand/vanilla'
import { stitchKey } from '../../../shared/stitches/stitch-key'
import { useDesign } from '../../document/open-designs'
import { useSelection } from '../../document/selection'
import { type CoveredShape, coveredShapes, holesOnceCut } from './covered'

const MOST_ASKED_AT_ONCE = 3
/** Answers are kept while objects are moved to and fro; the oldest go first. */
const MOST_KEPT = 500

const answers = createStore<ReadonlyMap<string, boolean>>(() => new Map())

const keyOf = ({ shape, covering }: CoveredShape) => stitchKey(shape, covering)

/** What each of those who show it wants to know. */
const wanted = new Set<readonly CoveredShape[]>()
const asked = new Set<string>()
/** Not asked again until something else is wanted. */
const failed = new Set<string>()

function askForMore(): void {
  for (const one of [...wanted].flat()) {
    if (asked.size >= MOST_ASKED_AT_ONCE) return
    const key = keyOf(one)
    if (!answers.getState().has(key) && !asked.has(key) && !failed.has(key)) void ask(one, key)
  }
}

async function ask(one: CoveredShape, key: string): Promise<void> {
  asked.add(key)
  try {
    const isClippable = (await holesOnceCut(one)) !== null
    const kept = [...answers.getState()].slice(1 - MOST_KEPT)
    answers.setState(new Map([...kept, [key, isClippable]]), true)
  } catch (error) {
    console.error('[overlap] The covered part could not be found:', error)
    failed.add(key)
  } finally {
    asked.delete(key)
    askForMore()
  }
}

/** Answers the function that ends the wish. */
function want(covered: readonly CoveredShape[]): () => void {
  wanted.add(covered)
  failed.clear()
  askForMore()
  return () => void wanted.delete(covered)
}

/** The ids of the selected objects that are known to be covered, for as long as the caller is drawn. */
export function useClippable(): readonly string[] {
  const selection = useSelection()
  const shapes = useDesign((design) => design.shapes)
  const overlapSettings = useDesign((design) => design.overlapSettings)
  const covered = useMemo(
    () => coveredShapes({ shapes, overlapSettings }, selection),
    [shapes, overlapSettings, selection],
  )
  useEffect(() => want(covered), [covered])
  const known = useStore(answers)
  return covered.flatMap((one) => (known.get(keyOf(one)) ? one.shape.id : []))
}
