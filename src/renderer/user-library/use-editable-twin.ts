import { useEffect, useState } from 'react'
import type { LibraryFile } from '../../bridge/user-library'
import { appBridge } from '../bridge'

/** The template of the same name as a machine file. */
export function useEditableTwin({ name }: LibraryFile): LibraryFile | undefined {
  const [templates, setTemplates] = useState<readonly LibraryFile[]>([])
  useEffect(() => {
    appBridge.userLibraryList('templates').then(
      ({ items }) => setTemplates(items),
      (error) => console.error('[library]', error),
    )
  }, [])
  return templates.find((template) => template.name === name)
}
