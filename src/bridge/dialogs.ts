import { notice, push } from './operation'

/** A message box that the window draws. */
export interface AppDialogRequest {
  requestId: string
  kind: 'info' | 'error' | 'warning' | 'question'
  title: string
  message: string
  detail?: string
  buttons: string[]
  defaultId: number
  /** What Escape and the close button answer. */
  cancelId: number
  /** A picture as a data URL. */
  thumb: string | null
}

/** What is about to happen to a design with unsaved changes. */
export type UnsavedDoing = 'closingIt' | 'quitting'
export type UnsavedChoice = 'save' | 'discard' | 'cancel'

export interface UnsavedPromptRequest {
  requestId: string
  tabId: string
  title: string
  doing: UnsavedDoing
  /** The design is the one in front. */
  onScreen: boolean
}

/** While nobody listens to one of the pushes, its questions are asked in a message box of the desktop. */
export const dialogOperations = {
  onAppDialog: push<(request: AppDialogRequest) => void>(),
  appDialogAnswer: notice<(requestId: string, button: number) => void>(),
  onUnsavedPrompt: push<(request: UnsavedPromptRequest) => void>(),
  unsavedAnswer: notice<(requestId: string, choice: UnsavedChoice) => void>(),
}
