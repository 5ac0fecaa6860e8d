// The tools of the canvas. The canvas hands on what the pointer does (`canvasInput`) and draws what the tool in hand
// has gathered (`useDraft`).
export { armTool, getTool, onToolChanged, useTool } from './armed-tool'
export type { CanvasClick, CanvasInput, PointerKeys } from './canvas-input'
export type { Draft, ToolClick } from './draft'
export { canvasInput, getDraft, useDraft, useToolNote } from './hand'
export type { ToolId } from './tool-table'
