import { nameText } from '../document/names'
import { sharedT } from '../localisation'
import type { AppPreferences } from '../preferences/preferences'
import type { DesignFigures } from './figures'
import { sewsOnAt } from './step-tasks'

/** What the user has to do besides threading the machine, and before which of its steps. */
export function stopLines(
  figures: DesignFigures | null | undefined,
  { machineType }: Pick<AppPreferences, 'machineType'>,
): string[] {
  const steps = figures?.steps ?? []
  const lines = steps.flatMap(({ tasks = [] }, i) =>
    tasks.map((task) => sharedT('app.designInfoBar.stopBeforeStep', { step: i + 1, stop: nameText(task) })!),
  )
  return machineType === 'multi' && steps.some(sewsOnAt)
    ? [...lines, sharedT('app.designInfoBar.severalNeedlesSewOn')!]
    : lines
}
