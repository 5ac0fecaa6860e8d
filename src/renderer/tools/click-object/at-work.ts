// What the window loads when the tool is taken up.
export { clickArtwork } from './click-artwork'
export { followArtwork } from './follow-pointer'
