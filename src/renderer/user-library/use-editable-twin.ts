import { useEffect, useState } from 'react'
import type { LibraryFile } from '../../bridge/user-library'
import { appBridge } from '../bridge'

/** The template of the same name as a machine file, whose lettering and shapes can still be changed. */
export function useEditableTwin({ ext, name }: LibraryFile): LibraryFile | undefined {
  const [templates, setTemplates] = useState<readonly LibraryFile[]>([])
  const isMachineFile = ext !== 'qndl'
  useEffect(() => {
    if (!isMachineFile) return
    appBridge.userLibraryList('templates').then(
      ({ items }) => setTemplates(items),
      (error) => console.error('[library]', error),
    )
  }, [isMachineFile])
  return isMachineFile ? templates.find((template) => template.name === name) : undefined
}
