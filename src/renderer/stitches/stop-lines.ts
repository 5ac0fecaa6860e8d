import { nameText } from '../../shared/document/names'
import type { DesignFigures } from '../../shared/machine-files/figures'
import { t } from '../localisation'

/** What the user has to do besides threading the machine, and before which of its steps. */
export const stopLines = (figures: DesignFigures | null | undefined): string[] =>
  (figures?.steps ?? []).flatMap(({ tasks = [] }, i) =>
    tasks.map((task) => t('app.designInfoBar.stopBeforeStep', { step: i + 1, stop: nameText(task) })),
  )
