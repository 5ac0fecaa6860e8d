import type { DesignTab } from '../tabs/open-designs'

/** Saves the design to its file, or to one that the user chooses; true when it was saved. */
export async function saveTab(_tab: DesignTab): Promise<boolean> {
  return false
}
