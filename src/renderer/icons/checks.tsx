// Icons of the design checks.
import { dot } from './parts'

/**
 * One element serves all three entries, so a change to this outline reaches each; the marks must
 * stay inside it.
 */
const shield = <path d="M8 1.8 13 3.6v4.2c0 3.1-2 5.3-5 6.4-3-1.1-5-3.3-5-6.4V3.6Z" />

export const CHECK_ICONS = {
  shield,
  shieldTick: (
    <>
      {shield}
      <path d="M5.7 8 7.4 9.7 10.4 6.4" />
    </>
  ),
  shieldWarning: (
    <>
      {shield}
      <path d="M8 5.1v3.1" />
      {dot(8, 10.4)}
    </>
  ),
}
