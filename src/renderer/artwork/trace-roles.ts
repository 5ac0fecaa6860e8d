// What the user has chosen for the colours of a picture, as the roles that a trace is asked with.
import { hexToLab, labDistance } from '../../shared/threads/colour'
import { backgroundColour } from '../../shared/tracing/traced/colour-roles'
import { type ColorStyles, styleRole } from '../../shared/tracing/traced/colour-styles'
import type { ColorRole, SegmentedColor } from '../../shared/tracing/traced/traced-picture'

/** From a colour to the one whose thread it is sewn with, which may be merged itself. */
export type Merges = Readonly<Record<string, string>>

/** "page" is a fabric of the page's colour. */
export type FabricChoice = string

/** Closer colours are one to the eye: white letters on cream are left to the cloth. */
const SAME_FABRIC_DISTANCE = 14

export const fabricDiffersFromPage = (fabric: FabricChoice, page: string | null): boolean =>
  fabric !== 'page' && page !== null && labDistance(hexToLab(fabric), hexToLab(page)) > SAME_FABRIC_DISTANCE

export function traceColorRoles(
  colors: readonly SegmentedColor[],
  styles: ColorStyles,
  merges: Merges,
  fabric: FabricChoice,
): ColorRole[] {
  const page = backgroundColour(colors)
  const sewsEnclosed = fabricDiffersFromPage(fabric, page)
  return colors.map(({ hex }): ColorRole => {
    const role = styleRole(styles[hex])
    const target = merges[hex]
    return {
      hex,
      role,
      merge_into: target === hex ? undefined : target,
      enclosed: sewsEnclosed && hex === page && role === 'ignore' ? 'fill' : undefined,
    }
  })
}
