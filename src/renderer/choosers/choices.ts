// The ways to begin a design and to bring something into one, as cards. A card is shown once the application can do
// what it says.
import { APP_ACTIONS } from '../../bridge/menu'
import type { IconName } from '../icons'

export interface Choice {
  action: string
  icon: IconName
  /** Keys of texts. */
  label: string
  blurb: string
}

const choices = (group: string, ...rows: [action: string, icon: IconName, name: string][]): Choice[] =>
  rows
    .filter(([action]) => (APP_ACTIONS as readonly string[]).includes(action))
    .map(([action, icon, name]) => ({
      action,
      icon,
      label: `app.${group}.${name}Label`,
      blurb: `app.${group}.${name}Blurb`,
    }))

export const IMPORT_CHOICES = choices(
  'importChoices',
  ['importTraceArtwork', 'traceImage', 'imageDirect'],
  ['importPhotoStitch', 'photoStitch', 'photoStitch'],
  ['importSvg', 'vectorArtwork', 'svg'],
  ['openStitchFile', 'stitchFile', 'stitchFile'],
  ['addTemplate', 'template', 'template'],
  ['monogram', 'monogram', 'monogram'],
)

export const NEW_PROJECT_GROUPS: readonly { heading: string; choices: readonly Choice[] }[] = [
  {
    heading: 'app.newProjectGroups.createHeading',
    choices: choices(
      'newProjectGroups',
      ['newProjectBlank', 'blankDesign', 'blank'],
      ['newProjectMonogram', 'monogram', 'monogram'],
    ),
  },
  {
    heading: 'app.newProjectGroups.fromFileHeading',
    choices: choices(
      'newProjectGroups',
      ['newProjectImage', 'magicWand', 'image'],
      ['newProjectPhotoStitch', 'photoStitch', 'photoStitch'],
      ['newProjectTrace', 'traceImage', 'trace'],
      ['newProjectSvg', 'vectorArtwork', 'svg'],
      ['newProjectStitchFile', 'stitchFile', 'stitchFile'],
      ['newProjectTemplate', 'template', 'template'],
    ),
  },
]
