// What each fabric preset sets, in words for the guide beside its menu.
import type { UnderlayPattern } from '../document/settings/sew-attributes'
import { percentText } from '../localisation'
import { capitalised } from '../localisation/capitalised'
import { FABRIC_PRESETS, type FabricPreset, fabricShortName } from './fabric-presets'
import { fabricText } from './fabric-texts'

export interface FabricSummary {
  id: FabricPreset['id']
  name: string
  density: string
  pull: string
  underlay: string
  lengths: string
}

/**
 * Callers pass only factors other than 1, since 1 itself would come out with a minus sign. The
 * sign is chosen apart from the figure, so 0.85 gives "−" before the text for 0.15.
 */
const pctChange = (factor: number): string => (factor > 1 ? '+' : '−') + percentText(Math.abs(factor - 1))

/** The parts that there are, as one sentence without its full stop. */
function listed(parts: (string | false)[]): string {
  // A part whose condition failed is false and drops out. When none is left, as with the lengths
  // of the woven preset, the word for standard takes their place.
  const text = parts.filter(Boolean).join(', ') || fabricText('standard')
  return capitalised(text)
}

function densityWords({ fillFactor, satinFactor }: FabricPreset): string {
  // One bare figure serves when both factors moved alike: 1.1 and 1.1 give "+10%". Leather, with
  // 0.85 and 1, goes on to the list and gives "Fills −15%".
  if (fillFactor === satinFactor && fillFactor !== 1) return pctChange(fillFactor)
  return listed([
    fillFactor !== 1 && fabricText('fillsBy', { change: pctChange(fillFactor) }),
    satinFactor !== 1 && fabricText('satinsBy', { change: pctChange(satinFactor) }),
  ])
}

export const fabricPresetSummary = (underlayName: (pattern: UnderlayPattern) => string): FabricSummary[] =>
  FABRIC_PRESETS.map((preset) => {
    const { regionUnderlay, columnUnderlay, fillStitchMm, satinCapMm, lineStitchMinMm } = preset
    // A pattern shared by regions and columns is named once, not twice around the slash.
    const patterns = columnUnderlay === regionUnderlay ? [regionUnderlay] : [regionUnderlay, columnUnderlay]
    // The order of these fields matters to whoever joins their values, as the test of the summary
    // does.
    return {
      id: preset.id,
      name: fabricShortName(preset),
      density: densityWords(preset),
      pull: fabricText('millimetres', { mm: preset.pullMm }),
      underlay: patterns.map(underlayName).join(' / '),
      lengths: listed([
        fillStitchMm !== null && fabricText('fillStitches', { mm: fillStitchMm }),
        satinCapMm !== null && fabricText('satinsSplit', { mm: satinCapMm }),
        lineStitchMinMm !== null && fabricText('linesAtLeast', { mm: lineStitchMinMm }),
      ]),
    }
  })
