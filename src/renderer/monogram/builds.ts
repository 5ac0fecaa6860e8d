// The main process builds monograms. The one on the stage goes first: the tiles of the gallery wait for it.
import type { MonogramAnswer, ReplacedMonogram } from '../../bridge/monogram'
import type { MonogramSettings } from '../../shared/monogram/settings'
import { appBridge } from '../bridge'
import { shownTabId } from '../document/open-designs'

let onStage: Promise<unknown> = Promise.resolve()

const build = (settings: MonogramSettings, replaces?: ReplacedMonogram): Promise<MonogramAnswer> =>
  appBridge
    .buildMonogram(settings, shownTabId() || null, replaces)
    .catch((error: Error) => ({ ok: false, error: error.message }))

export function buildForStage(
  settings: MonogramSettings,
  replaces?: ReplacedMonogram,
): Promise<MonogramAnswer> {
  const answer = build(settings, replaces)
  onStage = answer
  return answer
}

export async function buildForTile(settings: MonogramSettings): Promise<MonogramAnswer> {
  await onStage
  return build(settings)
}
