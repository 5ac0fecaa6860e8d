// Every operation that the window may call, one table a domain. A domain adds its operations in a file of its own.
import { dialogOperations } from './dialogs'
import { engineOperations } from './engine'
import type { PageSide } from './operation'
import { titleBarOperations } from './title-bar'
import { updateOperations } from './updates'
import { windowOperations } from './window'

export const operations = {
  titleBar: titleBarOperations,
  updates: updateOperations,
  ...windowOperations,
  ...dialogOperations,
  ...engineOperations,
}

export type Operations = typeof operations
export type AppBridge = PageSide<Operations>
