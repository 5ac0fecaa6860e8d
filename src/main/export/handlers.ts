import type { exportOperations } from '../../bridge/export'
import type { Handlers } from '../../bridge/operation'
import { exportHandedOver, exportPngToFolder, PDF, PNG, SVG } from './handed-over'
import { doSetOutputFolder, outputConfig } from './output-folder'

export const exportHandlers: Handlers<typeof exportOperations> = {
  exportPng: (dataUrl, name) => exportHandedOver(PNG, dataUrl, name),
  exportPdf: (base64, name) => exportHandedOver(PDF, base64, name),
  exportVectorSvg: (svg, name) => exportHandedOver(SVG, svg, name),
  exportPngToFolder,
  getOutputConfig: () => outputConfig,
  async pickOutputFolder() {
    await doSetOutputFolder(false)
    return outputConfig
  },
}
