import { useDesign, useShownTabId } from '../../document/open-designs'
import { loadedLater } from '../../ui'

const GuidePictureTools = loadedLater(() => import('./GuidePictureTools'), 'GuidePictureTools', {
  inPlace: true,
})

/** The picture that the user draws after, while there is one. */
export function GuidePictureBar() {
  const guide = useDesign(({ guideImage }) => guideImage)
  const tabId = useShownTabId()
  return guide && <GuidePictureTools key={tabId} guide={guide} onClose={() => {}} />
}
