import { version } from '../../../package.json'
import { pushToWindow } from '../bridge'
import { reportAppEvent } from '../usage-events'
import { updateService } from './update-service'
import { createUpdates } from './updates'

export const updates = createUpdates({
  service: updateService,
  currentVersion: version,
  onState: (state) => pushToWindow('updates.onState', state),
  reportAppEvent,
})
