import { t } from '../localisation'
import type { ToolId } from '../tool-kit/tool-id'
import { TOOLS } from './tool-table'

/** They take up the straight or the curved one of the two twins that were used last. */
export const BEND_KEYS = { straight: 'Z', curved: 'X' } as const

/** The keys that take a tool up, as its tips tell them: "X, or U". */
export function writtenKeys(tool: ToolId): string {
  const { bend, keys = [] } = TOOLS[tool]
  const [first = '', ...others] = bend ? [BEND_KEYS[bend], ...keys] : keys
  return others.reduce((written, other) => t('app.canvasDock.eitherKey', { keys: written, other }), first)
}
