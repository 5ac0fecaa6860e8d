import type { PageSide } from '../../../bridge/operation'
import type { HostOperations } from '../../host-operations'

export class DialogLayer {
  constructor(readonly host: PageSide<HostOperations>) {}
  takeKey(_event: KeyboardEvent): boolean {
    return false
  }
}
