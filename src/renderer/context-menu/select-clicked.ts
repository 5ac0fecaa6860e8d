import { canvasMenu } from '../canvas/pointer/right-click'
import { chooseObjects, getSelection } from '../document/selection'
import { objectsTogether } from '../tools/move-objects/objects-together'

/** The menu is about what was clicked: it is selected with its group or its word, unless it is selected already. */
export const followCanvasMenu = (): (() => void) =>
  canvasMenu.subscribe(({ request }) => {
    if (request?.shapeId && !getSelection().includes(request.shapeId))
      chooseObjects(objectsTogether(request.shapeId))
  })
