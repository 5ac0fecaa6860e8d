import { nameText } from '../document/names'
import { sharedT } from '../localisation'
import type { DesignFigures } from './figures'

/** What the user has to do besides threading the machine, and before which of its steps. */
export function stopLines(
  figures: DesignFigures | null | undefined,
  { machineType }: { readonly machineType: 'single' | 'multi' },
): string[] {
  const lines = (figures?.steps ?? []).flatMap(({ tasks = [] }, i) =>
    tasks.map((task) => sharedT('app.designInfoBar.stopBeforeStep', { step: i + 1, stop: nameText(task) })!),
  )
  return figures?.stops && machineType === 'multi'
    ? [...lines, sharedT('app.designInfoBar.severalNeedlesSewOn')!]
    : lines
}
