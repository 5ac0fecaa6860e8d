export type { IconName } from './drawings'
export { Icon } from './Icon'
