// Copies are selected once the design has them, and so are the new letters of a word that is built anew. What the user does
// to the selection before that is meant for them.
import { shapesNamed } from '../../shared/document/named-shapes'
import type { Shape } from '../../shared/document/shape'
import { inTurn, orPutOff, readDesign } from './command-series'
import { getDesign, shownTabId } from './open-designs'
import { newLettersCome } from './rebuild-word'
import { getHiddenShapes, getSelection, unlessChosen, withRebuiltWords } from './selection'

interface Coming {
  readonly tabId: string
  readonly objects: Promise<readonly string[]>
  /** False once the user has chosen others meanwhile. */
  readonly isMeant: () => boolean
}

/** Of steps that haven't had their turn. */
let coming: readonly Coming[] = []

/** A step at whose end other objects are selected. Where it answers some, it is for them that later steps were meant. */
export function bringSelection(step: () => Promise<readonly string[] | undefined>): Promise<unknown> {
  const tabId = shownTabId()
  let bring = (_: readonly string[]) => {}
  const objects = new Promise<readonly string[]>((resolve) => {
    bring = resolve
  })
  const one = { tabId, objects, isMeant: unlessChosen(tabId) }
  coming = [...coming, one]
  const done = inTurn(async () => {
    try {
      bring((await step()) ?? getSelection(tabId))
    } finally {
      // Once the step is put off, the user goes on with what is selected.
      coming = coming.filter((other) => other !== one)
    }
  })
  // Of a step that failed there is nothing to wait for.
  return done.finally(() => bring(getSelection(tabId)))
}

const lastComing = (): Coming | undefined =>
  coming.findLast(({ tabId, isMeant }) => tabId === shownTabId() && isMeant())

/** What is selected still, down to a node, is not what the user means. */
export const isSelectionComing = (): boolean => lastComing() !== undefined

/** Whether there is something to work on, even if it is still on its way. */
export const hasSelection = (): boolean => getSelection().length > 0 || isSelectionComing()

/** The objects in their design as it is by then: of a word that was built anew meanwhile its new letters. */
export function withNewLetters(ids: readonly string[]): (now: readonly Shape[]) => readonly string[] {
  const tabId = shownTabId()
  let { shapes } = getDesign()
  let followed = ids
  return (now) => {
    followed = withRebuiltWords(followed, shapes, now, getHiddenShapes(tabId))
    shapes = now
    return followed
  }
}

/** The objects that the user works on now. Whoever has waited for all that was asked for before asks for them then. */
export function meantObjects(): () => Promise<readonly string[]> {
  const meant = objectsMeant()
  return () => meant((objects) => objects)
}

/** The same for a step that has its turn: it is put off while they are still to come, as those of a word whose letters are late. */
export function selectionInTurn(): () => Promise<readonly string[]> {
  const meant = objectsMeant()
  return () => meant(orPutOff)
}

/** Whether they are what is selected, and others come to be selected in their place. */
export function areGivingWay(ids: readonly string[]): boolean {
  const all = new Set(ids)
  const selection = getSelection()
  return isSelectionComing() && selection.length === all.size && selection.every((id) => all.has(id))
}

/** The same for a panel that shows these objects: copies that come to be selected in their place are meant. */
export function shownInTurn(ids: readonly string[]): () => Promise<readonly string[]> {
  if (areGivingWay(ids)) return selectionInTurn()
  const tabId = shownTabId()
  const followed = withNewLetters(ids)
  return async () => followed((await readDesign(tabId)).shapes)
}

/** The same for who copies them: a copy of a word has the wording that was typed last, however late its letters are. */
export function selectionToCopy(): () => Promise<readonly string[]> {
  const selection = selectionInTurn()
  const isLettering = shapesNamed(getDesign().shapes, getSelection()).some(({ textGroupId }) => textGroupId)
  const lettersCome = isLettering ? newLettersCome() : Promise.resolve()
  return async () => {
    await orPutOff(lettersCome)
    return selection()
  }
}

function objectsMeant() {
  const tabId = shownTabId()
  const selected = withNewLetters(getSelection())
  const brought = lastComing()?.objects
  const isMeant = unlessChosen(tabId)
  return async (wait: (objects: Promise<readonly string[]>) => Promise<readonly string[]>) => {
    const objects = brought && (await wait(brought))
    const { shapes } = await readDesign(tabId)
    const ids = objects ?? selected(shapes)
    const present = new Set(shapes.map(({ id }) => id))
    if (ids.every((id) => present.has(id))) return ids
    // What took their place is selected, unless the user has gone on to something else.
    return isMeant() ? getSelection(tabId) : ids.filter((id) => present.has(id))
  }
}
