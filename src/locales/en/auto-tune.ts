// Auto-tune makes several versions of one image.

export const autoTune = {
  nothingToStitch: 'Nothing to stitch: every colour is ignored or no path was traced.',
  noUsableShapes: 'No usable shapes after digitizing.',
  nothingToPlace: 'That variant has nothing to place.',
  colourCount_one: '{{count}} colour',
  colourCount_other: '{{count}} colours',
}
