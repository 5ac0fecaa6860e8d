import { loadedLater } from '../ui'
import { discardRebuild, useRebuildCheck } from '../view/viewed-file'

const RebuildFidelityModal = loadedLater(() => import('./RebuildFidelityModal'), 'RebuildFidelityModal', {
  inPlace: true,
})

/** Compares a rebuilt design with its file, until the user keeps it or not. */
export function RebuildCheckPanel() {
  const check = useRebuildCheck()
  return check && <RebuildFidelityModal check={check} onClose={() => void discardRebuild(check)} />
}
