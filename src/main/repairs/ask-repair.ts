import { wordedText } from '../../shared/localisation'
import type { RepairAnswer } from '../../shared/repairs/change'
import type { RepairRequest } from '../../shared/repairs/request'
import { callSidecar } from '../engine'

/** Has the engine work out a repair. Its answer comes in the user's language. */
export async function askRepair(request: RepairRequest): Promise<RepairAnswer> {
  const { said, ...answer } = await callSidecar('autoFix', request)
  const text = said && wordedText(said)
  if (!text) return answer
  return answer.ok ? { ...answer, report: text } : { ...answer, reason: text }
}
