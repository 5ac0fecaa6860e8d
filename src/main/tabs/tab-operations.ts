import type { DesignTab } from './open-designs'

/** Connects an open design to the window and to its recovery copy. */
export function wireTab(_tab: DesignTab): void {}

/** Brings a design to the front; false when no open design has the id. */
export function activateTab(_id: string): boolean {
  return false
}

/** Whether a long job or a screen of the window works on the open designs. */
export const areTabsHeld = () => false
