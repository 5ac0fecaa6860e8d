import type { DesignDocument } from '../../shared/document/design-document'
import { wantedColour } from '../../shared/document/edits/thread-matching'
import { nameText } from '../../shared/document/names'
import { isAppliqueShape, type Shape } from '../../shared/document/shape'
import { resolveMonogram } from '../../shared/monogram/resolved-monogram'
import type { MonogramSettings } from '../../shared/monogram/settings'
import { MONOGRAM_COLOURS, type MonogramColour } from '../../shared/monogram/template'
import { sameHex } from '../../shared/threads/colour'

/** Which of the monogram's colours its other parts have, by what they are called. */
const COLOUR_OF = {
  boldLetter: 'letters',
  monogramBar: 'frame',
  monogramBanner: 'frame',
  monogramDiamond: 'ornament',
} as const satisfies Partial<Record<Parameters<typeof nameText>[0], MonogramColour>>

/** The settings of a placed monogram with the threads that its parts were given since, where all of a kind have the same. */
export function colouredSettings(
  settings: MonogramSettings,
  groupId: string,
  shapes: DesignDocument['shapes'],
): MonogramSettings {
  const { initials, colors, letters } = resolveMonogram(settings)
  const named = new Map<string | undefined, MonogramColour>(
    Object.entries(COLOUR_OF).map(([key, colour]) => [
      nameText(key as keyof typeof COLOUR_OF, { char: initials[0] ?? '' }),
      colour,
    ]),
  )
  const kindOf = (shape: Shape) => {
    const { id, type, name, textGroupId, sewAttributes } = shape
    if (textGroupId) return textGroupId.startsWith(`${groupId}-n`) ? 'name' : 'letters'
    if (type === 'runningPattern' || id.startsWith(`${groupId}-leaf`)) return 'ornament'
    if (isAppliqueShape(shape)) return letters.style === 'applique' ? 'letters' : 'frame'
    return sewAttributes.sewType === 'notSewn' ? 'frame' : named.get(name)
  }

  const standing = shapes.filter((shape) => shape.groupId === groupId)
  const changed = MONOGRAM_COLOURS.flatMap((kind) => {
    const [colour, ...others] = standing.filter((shape) => kindOf(shape) === kind).map(wantedColour)
    const isChanged =
      colour && !sameHex(colour, colors[kind]) && others.every((other) => sameHex(other, colour))
    return isChanged ? [[kind, colour.toLowerCase()]] : []
  })
  return changed.length
    ? { ...settings, colors: { ...settings.colors, ...Object.fromEntries(changed) } }
    : settings
}
