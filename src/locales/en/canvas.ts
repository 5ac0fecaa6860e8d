// Controls that lie on the canvas.

export const canvas = {
  guideMoveTip: 'Drag to move the image. Esc or Done moving (Size & place) stops.',
  keyPointer:
    'While this cross shows, the arrow keys move it, with Shift farther. Space clicks; hold it to drag. Tab or the mouse ends it.',
  typeHere: 'Type here…',
  zoomOut: 'Zoom out',
  zoomChip: 'Zoom. Click for 100% · Ctrl+{{key.fitToView}} fits · Ctrl+± zooms',
  zoomIn: 'Zoom in',
  controls: 'View',
  drawing: 'The design in its frame',
  centre: 'Centre the frame in the view (the zoom stays)',
  padMove: {
    up: 'Move the selection up. Hold to keep moving, faster the longer you hold (Shift: ten times the step)',
    left: 'Move the selection left. Hold to keep moving, faster the longer you hold (Shift: ten times the step)',
    right:
      'Move the selection right. Hold to keep moving, faster the longer you hold (Shift: ten times the step)',
    down: 'Move the selection down. Hold to keep moving, faster the longer you hold (Shift: ten times the step)',
  },
  padPan: {
    up: 'Pan up. Hold to keep panning, faster the longer you hold',
    left: 'Pan left. Hold to keep panning, faster the longer you hold',
    right: 'Pan right. Hold to keep panning, faster the longer you hold',
    down: 'Pan down. Hold to keep panning, faster the longer you hold',
  },
}
