import { nameText } from '../document/names'
import { sharedT } from '../localisation'
import type { DesignFigures } from './figures'
import { isForSeveralNeedles } from './formats'

type SewnFigures = DesignFigures | null | undefined

/** What the user has to do besides threading the machine, and before which of its steps. */
export const stopLines = (figures: SewnFigures): string[] =>
  (figures?.steps ?? []).flatMap(({ tasks = [] }, i) =>
    tasks.map((task) => sharedT('app.designInfoBar.stopBeforeStep', { step: i + 1, stop: nameText(task) })!),
  )

/** Where the machine may have several needles, by its user's word or the formats of the files: it sews on at those stops. */
export const sewsOnNote = (
  figures: SewnFigures,
  { machineType }: { readonly machineType: 'single' | 'multi' },
  formats: readonly string[] = [],
): string | null =>
  figures?.stops && (machineType === 'multi' || formats.some(isForSeveralNeedles))
    ? sharedT('app.designInfoBar.severalNeedlesSewOn')
    : null
