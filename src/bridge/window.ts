import { notice } from './operation'

export const windowOperations = {
  setUiZoom: notice<(factor: number) => void>(),
}
