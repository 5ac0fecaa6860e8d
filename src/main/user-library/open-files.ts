// Files of the library may be open: as designs, which are saved to them, or as stitches that lie over a design.
import path from 'node:path'
import { pushToWindow } from '../bridge'
import { designTabs } from '../tabs/open-designs'
import { announceTabs } from '../tabs/tab-list'
import { placeIn } from './inside'

/** Open designs keep their files when these, or folders around them, get another name or place. */
export function followMoved(from: string, to: string) {
  const moved = (file: string | undefined | null) => {
    const place = file ? placeIn(from, file) : null
    return place === null ? null : path.join(to, place)
  }
  for (const tab of designTabs.all()) {
    const filePath = moved(tab.filePath)
    if (filePath) {
      tab.filePath = filePath
      announceTabs()
    }
    const { viewedFile } = tab
    const viewedPath = moved(viewedFile?.filePath)
    if (viewedFile && viewedPath) {
      const view = { ...viewedFile.view, filePath: viewedPath }
      tab.viewedFile = { ...viewedFile, filePath: viewedPath, view }
      pushToWindow('onStitchFileMoved', viewedFile.filePath, viewedPath, tab.id)
    }
  }
}
