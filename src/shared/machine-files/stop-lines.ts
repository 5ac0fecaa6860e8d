import { nameText } from '../document/names'
import { sharedT } from '../localisation'
import type { DesignFigures } from './figures'

/** What the user has to do besides threading the machine, and before which of its steps. */
export const stopLines = (figures: DesignFigures | null | undefined): string[] =>
  (figures?.steps ?? []).flatMap(({ tasks = [] }, i) =>
    tasks.map((task) => sharedT('app.designInfoBar.stopBeforeStep', { step: i + 1, stop: nameText(task) })!),
  )
