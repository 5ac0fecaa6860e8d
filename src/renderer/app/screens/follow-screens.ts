import { appBridge } from '../../bridge'
import { openAppScreen, openScreen } from '../../open-screens'

/** Opens the screens that the main process asks for. */
export function followScreens(): () => void {
  const stops = [
    appBridge.onShowAppScreen(openAppScreen),
    appBridge.onShowMergeDesigns(() => openScreen('mergeDesigns')),
    appBridge.onShowExportDesignScreen(() => openScreen('exportDesign')),
    appBridge.onShowExportSetScreen(() => openScreen('exportSet')),
    appBridge.onShowExportPdfScreen(() => openScreen('exportPdf')),
    appBridge.onImportImageSelected((imagePath) => openScreen('digitizePicture', { imagePath })),
    appBridge.onShowPhotoStitch((photo, start) =>
      openScreen('photoStitch', { photo, isNewDesign: start === 'new' }),
    ),
    appBridge.onShowSettingsScreen(() => openScreen('settings')),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}
