// The ways to begin a design and to bring something into one, as cards.
import type { AppAction } from '../../bridge/menu'
import type { IconName } from '../icons'

/**
 * One card as data. The dialog sends `action` over the bridge and also uses it as the React key.
 * Since the cards of all groups end up in one flat list, an action may occur only once in a
 * dialog, even across groups.
 */
export interface Choice {
  action: AppAction
  icon: IconName
  /** Keys of texts. */
  label: string
  /**
   * Like the label, this is looked up when the dialog renders, so the tables below hold no
   * language and can be built once, at load.
   */
  blurb: string
}

/**
 * The order here is the order of the cards. The dialog gets them as one group without a heading.
 * The actions differ from those for a new project even where the icon is the same: 'importSvg'
 * here, 'newProjectSvg' there.
 */
export const IMPORT_CHOICES: readonly Choice[] = [
  {
    action: 'importTraceArtwork',
    icon: 'traceImage',
    label: 'app.importChoices.imageDirectLabel',
    blurb: 'app.importChoices.imageDirectBlurb',
  },
  {
    action: 'importPhotoStitch',
    icon: 'photoStitch',
    label: 'app.importChoices.photoStitchLabel',
    blurb: 'app.importChoices.photoStitchBlurb',
  },
  {
    action: 'importSvg',
    icon: 'vectorArtwork',
    label: 'app.importChoices.svgLabel',
    blurb: 'app.importChoices.svgBlurb',
  },
  {
    action: 'openStitchFile',
    icon: 'stitchFile',
    label: 'app.importChoices.stitchFileLabel',
    blurb: 'app.importChoices.stitchFileBlurb',
  },
  {
    action: 'addTemplate',
    icon: 'template',
    label: 'app.importChoices.templateLabel',
    blurb: 'app.importChoices.templateBlurb',
  },
  {
    action: 'monogram',
    icon: 'monogram',
    label: 'app.importChoices.monogramLabel',
    blurb: 'app.importChoices.monogramBlurb',
  },
]

/**
 * Here the type demands a heading for each group. The heading key is also the React key of its
 * title, in the same list as the cards, so it must differ from the other headings and from the
 * actions.
 */
export const NEW_PROJECT_GROUPS: readonly { heading: string; choices: readonly Choice[] }[] = [
  {
    heading: 'app.newProjectGroups.createHeading',
    choices: [
      {
        action: 'newProjectBlank',
        icon: 'blankDesign',
        label: 'app.newProjectGroups.blankLabel',
        blurb: 'app.newProjectGroups.blankBlurb',
      },
      {
        action: 'newProjectMonogram',
        icon: 'monogram',
        label: 'app.newProjectGroups.monogramLabel',
        blurb: 'app.newProjectGroups.monogramBlurb',
      },
    ],
  },
  {
    heading: 'app.newProjectGroups.fromFileHeading',
    choices: [
      {
        action: 'newProjectImage',
        icon: 'magicWand',
        label: 'app.newProjectGroups.imageLabel',
        blurb: 'app.newProjectGroups.imageBlurb',
      },
      {
        action: 'newProjectPhotoStitch',
        icon: 'photoStitch',
        label: 'app.newProjectGroups.photoStitchLabel',
        blurb: 'app.newProjectGroups.photoStitchBlurb',
      },
      {
        action: 'newProjectTrace',
        icon: 'traceImage',
        label: 'app.newProjectGroups.traceLabel',
        blurb: 'app.newProjectGroups.traceBlurb',
      },
      {
        action: 'newProjectSvg',
        icon: 'vectorArtwork',
        label: 'app.newProjectGroups.svgLabel',
        blurb: 'app.newProjectGroups.svgBlurb',
      },
      {
        action: 'newProjectStitchFile',
        icon: 'stitchFile',
        label: 'app.newProjectGroups.stitchFileLabel',
        blurb: 'app.newProjectGroups.stitchFileBlurb',
      },
      {
        action: 'newProjectTemplate',
        icon: 'template',
        label: 'app.newProjectGroups.templateLabel',
        blurb: 'app.newProjectGroups.templateBlurb',
      },
    ],
  },
]
