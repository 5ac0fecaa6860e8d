// Auto-tune makes several versions of one image.

export const autoTune = {
  nothingToStitch: 'Nothing to stitch: every colour is ignored or no path was traced.',
  noUsableShapes: 'No usable shapes after digitizing.',
  nothingToPlace: 'That version has nothing to place.',
  noLongerThere: 'That version is no longer available.',
  alreadyRunning: 'Versions are being generated already. Wait until they are done.',
}
