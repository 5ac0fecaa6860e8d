// Which accelerators were pressed. They travel among what the page itself says: a field that takes over what was typed
// must be heard before the menu saves the design.
import type { Channel } from '../bridge/channel'

const MARK = 'pressed '

export const sendPress = (line: Channel, accelerator: string) => line.send(MARK + accelerator)

/** The page's line without the presses, which go to `onPress`. */
export const hearPresses = (line: Channel, onPress: (accelerator: string) => void): Channel => ({
  send: line.send,
  onMessage: (listener) =>
    line.onMessage((message) => {
      if (typeof message === 'string' && message.startsWith(MARK)) onPress(message.slice(MARK.length))
      else listener(message)
    }),
})
