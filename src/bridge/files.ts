import { request } from './operation'

/** `saved` is false when the user cancelled, or was told why it failed. */
export interface SaveAnswer {
  ok: true
  saved: boolean
}

export const fileOperations = {
  fileSave: request<() => SaveAnswer>(),
  fileSaveAs: request<() => SaveAnswer>(),
}
