// Files of the library may be open as designs, which are saved to them.
import path from 'node:path'
import { designTabs } from '../tabs/open-designs'
import { announceTabs } from '../tabs/tab-list'
import { placeIn } from './inside'

/** Open designs keep their files when these, or folders around them, get another name or place. */
export function followMoved(from: string, to: string) {
  let isOpen = false
  for (const tab of designTabs.all()) {
    const place = tab.filePath === null ? null : placeIn(from, tab.filePath)
    if (place === null) continue
    tab.filePath = path.join(to, place)
    isOpen = true
  }
  if (isOpen) announceTabs()
}
