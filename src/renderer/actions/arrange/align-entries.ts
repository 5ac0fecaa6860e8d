import type { IconName } from '../../icons'
import { t } from '../../localisation'
import type { MenuEntry } from '../../ui'
import { type AlignMode, alignSelection } from './arrange'

const ALIGN_MODES: readonly { mode: AlignMode & IconName; name: string }[] = [
  { mode: 'alignLeft', name: 'alignLeft' },
  { mode: 'alignRight', name: 'alignRight' },
  { mode: 'alignTop', name: 'alignTop' },
  { mode: 'alignBottom', name: 'alignBottom' },
  { mode: 'alignCenterX', name: 'centreHorizontally' },
  { mode: 'alignCenterY', name: 'centreVertically' },
]
const DISTRIBUTE_MODES: typeof ALIGN_MODES = [
  { mode: 'distributeHorizontal', name: 'distributeHorizontally' },
  { mode: 'distributeVertical', name: 'distributeVertically' },
]

/** What a menu offers for so many pieces that are lined up as one each: a group, a word, an object of its own. */
export function alignEntries(units: number, hint?: string): MenuEntry[] {
  const entry = ({ mode, name }: (typeof ALIGN_MODES)[number]) => ({
    icon: mode,
    label: t(`app.canvasArea.${name}`),
    onChoose: () => alignSelection(mode),
  })
  const isFew = units < 3
  return [
    ...ALIGN_MODES.map(entry),
    null,
    ...DISTRIBUTE_MODES.map((mode) => ({ ...entry(mode), disabled: isFew, hint: isFew ? hint : undefined })),
  ]
}
