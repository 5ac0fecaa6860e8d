// The thread charts that the user imported: kept in one file, and installed beside the built-in ones.
import { mkdir, readFile } from 'node:fs/promises'
import path from 'node:path'
import { writeWholeFile } from '../../node/write-file'
import type { ThreadChart } from '../../shared/threads/chart'
import { setUserThreadCharts, userThreadCharts } from '../../shared/threads/charts'
import { pushToWindow } from '../bridge'
import { appDialog, whenAppDialogReady } from '../dialogs/app-dialog'
import { putAside } from '../disk/put-aside'
import { folders } from '../folders'
import { mainT } from '../localisation'
import { log } from '../log'
import { holdsEverything, sanitizeUserCharts } from './stored-charts'

const FILE = 'thread-charts.json'

async function storeCharts(userDataFolder: string, charts: readonly ThreadChart[]) {
  await mkdir(userDataFolder, { recursive: true })
  await writeWholeFile(path.join(userDataFolder, FILE), `${JSON.stringify({ charts }, null, 1)}\n`)
}

/** The file is there, but something has kept it from being read. */
let isUnread = false

/** Reads the thread charts that the user imported and puts them beside the built-in ones. It never fails. */
export async function loadUserThreadCharts(userDataFolder: string): Promise<void> {
  try {
    setUserThreadCharts(await readCharts(userDataFolder))
    isUnread = false
  } catch (error) {
    isUnread = true
    log.warn('[threads] The imported charts could not be read:', error)
  }
}

async function readCharts(userDataFolder: string): Promise<ThreadChart[]> {
  const file = path.join(userDataFolder, FILE)
  const text = await readFile(file, 'utf8').catch((error: NodeJS.ErrnoException) => {
    if (error.code === 'ENOENT') return null
    throw error
  })
  if (text === null) return []
  const content = parsed(text)
  const charts = sanitizeUserCharts(content)
  if (!holdsEverything(charts, content)) {
    const aside = await putAside(file)
    if (charts.length) await storeCharts(userDataFolder, charts)
    log.warn(`[threads] ${FILE} is damaged. It is kept as ${aside}; ${charts.length} chart(s) could be read`)
    void tellOfDamage(aside)
  }
  return charts
}

/** At the start, the window is yet to come. */
async function tellOfDamage(aside: string) {
  await whenAppDialogReady()
  await appDialog({
    type: 'warning',
    title: mainT('dialogs.chartsDamagedTitle'),
    message: mainT('dialogs.chartsDamagedMessage'),
    detail: mainT('dialogs.chartsDamagedDetail', { file: aside }),
  })
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return null
  }
}

let lastChange: Promise<unknown> = Promise.resolve()

/**
 * Changes the list of imported charts. Changes are made one after another, each to what the one before it left. The
 * list is stored first: when that fails, everything stays as it was. So it does while stored charts can't be read, which
 * would be written over.
 */
export function changeUserCharts(
  change: (charts: readonly ThreadChart[]) => readonly ThreadChart[],
): Promise<void> {
  const made = lastChange
    .catch(() => {})
    .then(async () => {
      if (isUnread) {
        setUserThreadCharts(await readCharts(folders.userData))
        isUnread = false
      }
      const charts = change(userThreadCharts())
      await storeCharts(folders.userData, charts)
      setUserThreadCharts(charts)
      pushToWindow('onThreadChartsChanged', userThreadCharts())
    })
  lastChange = made
  return made
}
