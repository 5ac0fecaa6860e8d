// A program that has hardly run is several times slower. While the user chooses a picture, the engine practises finding colours and
// their borders, with pictures that come with the application.
import path from 'node:path'
import { assignColorRoles } from '../../shared/tracing/traced/colour-roles'
import { traceFields } from '../../shared/tracing/traced/trace-fields'
import { callSidecar } from '../engine'
import { resourcesFolder } from '../folders'
import { log } from '../log'

const PICTURES = ['icon-preview.png', 'icon.png']
/** Each picture is traced in so many sizes. */
const SIZES = 12
/** Threads of the engine that rest for so long are ended, with all that they have learned. */
const FORGOTTEN_MS = 5 * 60_000

let practisedAt = -Infinity
let isWanted = false
let practice: Promise<void> = Promise.resolve()

/** The user is about to choose a picture. */
export function practiseTracing(): void {
  if (isWanted || Date.now() - practisedAt < FORGOTTEN_MS) return
  isWanted = true
  practice = traceSamples()
    .catch((error) => log.warn('[pictures] Practising failed:', error))
    .finally(() => {
      isWanted = false
    })
}

/** To be awaited before real work: it is done by the thread that has practised, once that is free. */
export function endTracingPractice(): Promise<void> {
  isWanted = false
  return practice
}

async function traceSamples(): Promise<void> {
  for (const name of PICTURES) {
    const image_path = path.join(resourcesFolder, name)
    if (!isWanted) return
    const { colors } = await callSidecar('segmentImage', { image_path, max_colors: 8 })
    const color_roles = assignColorRoles(colors)
    for (let size = 1; size <= SIZES; size++) {
      if (!isWanted) return
      await callSidecar('vectorizeRegions', {
        image_path,
        color_roles,
        ...traceFields({ finishedMm: 20 * size }),
      })
    }
  }
  practisedAt = Date.now()
}
