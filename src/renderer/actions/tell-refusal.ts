import { showNotice } from '../notices/notices'
import type { Refusal } from './run-action'

/** For an action that no panel belongs to: says over the canvas why it was not done. */
export async function tellRefusal(action: string, outcome: Promise<Refusal>): Promise<void> {
  const text = await outcome
  if (text) showNotice({ tool: action, text, kind: 'refused' })
}
