// The English catalogue: the reference for the other languages, and what they fall back to.
//
// A text is a whole sentence or label, with its values and plural forms: other languages order words in their own way.
// What holds only sometimes is a sentence of its own, or another text.
import { commands } from '../../shared/document/command-texts'
import { names } from '../../shared/document/names'
import { problems } from '../../shared/engine/problems'
import { multiHoop } from '../../shared/multi-hoop/hooping-texts'
import { corners } from '../../shared/outlines/corners/corner-texts'
import { curveCorners } from '../../shared/outlines/corners/node-kind'
import { pdf } from '../../shared/pdf/jpeg'
import { puff } from '../../shared/puff/puff-texts'
import { fabrics } from '../../shared/sewing/fabric-texts'
import * as app from './app'
import { canvas } from './canvas'
import { designTabs } from './design-tabs'
import { dialogs } from './dialog-buttons'
import { dockHints } from './dock-hints'
import { framePicker } from './frame-picker'
import { help } from './help'
import { helpLinks } from './help-links'
import { lettering } from './lettering'
import { menu } from './menu'
import { settings } from './settings-at-start'
import { sewPath } from './sew-path'
import { stitchMenu } from './stitch-menu'
import { threads } from './threads'
import { titleBar } from './title-bar'
import { unsaved } from './unsaved'

/** All but the sections of later.ts. */
export const enAtStart = {
  menu,
  settings,
  unsaved,
  problems,
  app: { ...app },
  canvas,
  commands,
  corners,
  curveCorners,
  designTabs,
  dialogs,
  fabrics,
  export: {
    cannotWrite: 'Cannot write .{{format}} files.',
    noExportableShapes: 'No exportable (closed) shapes in the design.',
    noShapesToSize: 'No closed shapes to size for export.',
    sizeUnusable: 'A size must be more than 0 and at most 1,000 mm.',
  },
  framePicker,
  help,
  helpLinks,
  lettering,
  multiHoop,
  names,
  pdf,
  puff,
  sewPath,
  stitchMenu,
  threads,
  titleBar,
  dockHints,
}
