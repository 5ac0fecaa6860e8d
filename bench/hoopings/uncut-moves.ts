import { lead, type MachineDesign } from '../../src/shared/machine-files/machine-design'

/** The longest way, in millimetres, that the machine moves without sewing while the thread is uncut: it stays on the cloth. */
export function longestUncutMove({ count, x, y, leads }: MachineDesign): number {
  let longest = 0
  for (let i = 1; i < count; i++) {
    if (!(leads[i] & lead.jump) || leads[i] & (lead.trim | lead.threadChange)) continue
    longest = Math.max(longest, Math.hypot(x[i] - x[i - 1], y[i] - y[i - 1]))
  }
  return longest / 10
}
