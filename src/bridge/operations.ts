// Every operation that the window may call, one table a domain. A domain adds its operations in a file of its own.
import type { PageSide } from './operation'
import { titleBarOperations } from './title-bar'

export const operations = {
  titleBar: titleBarOperations,
}

export type Operations = typeof operations
export type AppBridge = PageSide<Operations>
