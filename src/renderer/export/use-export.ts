// What the screens that write several files have in common: where the files go, and the one export that runs.
import { useEffect, useState } from 'react'
import { appBridge } from '../bridge'
import { openDesigns } from '../document/open-designs'

/** What the files of the design in front are called unless the user says otherwise. */
export function exportStem(): string {
  const { tabs, tabId } = openDesigns.getState()
  return tabs.find(({ id }) => id === tabId)?.exportStem ?? 'design'
}

export interface ExportTarget {
  folder: string | null
  baseName: string
  pickFolder: () => Promise<void>
  setBaseName: (name: string) => void
}

/** Starts with the default output folder and the design's own name. */
export function useExportTarget(): ExportTarget {
  const [folder, setFolder] = useState<string | null>(null)
  const [baseName, setBaseName] = useState(exportStem)
  useEffect(() => {
    appBridge.getOutputConfig().then(
      ({ outputFolder }) => setFolder((chosen) => chosen ?? outputFolder),
      (error) => console.error('[export] The output folder is not known:', error),
    )
  }, [])
  return {
    folder,
    baseName,
    setBaseName,
    async pickFolder() {
      const chosen = await appBridge.batchPickFolder('exports')
      if (chosen) setFolder(chosen)
    },
  }
}

/** Runs one export at a time, and keeps what came of the last one. */
export function useExportRun<Results>(run: () => Promise<Results>) {
  const [isRunning, setIsRunning] = useState(false)
  const [results, setResults] = useState<Results | null>(null)
  const [error, setError] = useState<string | null>(null)
  const start = async () => {
    if (isRunning) return
    setIsRunning(true)
    setResults(null)
    setError(null)
    try {
      setResults(await run())
    } catch (failure) {
      setError((failure as Error).message)
    }
    setIsRunning(false)
  }
  return { isRunning, results, error, start }
}
