// The ways back into the screen for a photo that was placed.
import type { PhotoStitchRecord } from '../../shared/document/placed-records'
import { appBridge } from '../bridge'
import { getDesign } from '../document/open-designs'
import { t } from '../localisation'
import { showNotice } from '../notices/notices'
import { plainMessage } from '../notices/plain-message'
import { openScreen } from '../open-screens'

export async function editPhotoStitch(groupId: string): Promise<void> {
  const edit = getDesign().photoStitches?.find((record) => record.groupId === groupId)
  if (!edit) return
  try {
    const [imagePath, size] = await Promise.all([appBridge.photoStitchStage(edit.image), sizeOf(edit)])
    openScreen('photoStitch', { photo: { imagePath, imageData: edit.image, ...size }, edit })
  } catch (error) {
    console.error('[photo-stitch] Edit Photo Stitch failed:', error)
    showNotice({ tool: t('app.activeDesignPanel.photoStitch'), text: plainMessage(error), kind: 'error' })
  }
}

async function sizeOf({ image }: PhotoStitchRecord): Promise<{ width: number; height: number }> {
  const picture = new Image()
  picture.src = image
  await picture.decode().catch(() => {
    throw new Error(t('problems.pictureDamaged'))
  })
  return { width: picture.naturalWidth, height: picture.naturalHeight }
}
