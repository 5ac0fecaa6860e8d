// Which learning guide helps with what: a screen or a panel by its topic. For a tool, its row in the tool table says it.
import { t } from '../localisation'

const GUIDE_TOPICS = {
  'getting-started': ['newProject', 'tour'],
  'the-workspace': ['settings'],
  'manual-digitizing': [],
  applique: [],
  'shape-library': ['shapeLibrary'],
  'lettering-and-fonts': ['textPanel'],
  'auto-digitize-image': ['import', 'importChooser', 'batch'],
  'photo-stitch': ['photoStitch'],
  monograms: ['monogram'],
  'multi-hoop': ['multiHoop'],
  'hoops-and-layout': ['frames'],
  'thread-charts': ['colourCharts'],
  'importing-designs': ['stitchFile'],
  'converting-files': ['convert'],
  'save-and-export': ['exportDesign', 'exportSet', 'exportPdf'],
  'design-library': ['library'],
  preflight: ['preflight'],
  'auto-fix-tools': ['autoFix'],
  'fabric-presets': ['fabrics'],
  'sew-order': ['sewPath'],
} as const

export type GuideId = keyof typeof GUIDE_TOPICS
export type HelpTopic = (typeof GUIDE_TOPICS)[GuideId][number]

export const guideOf = (topic: HelpTopic): GuideId | null =>
  (Object.keys(GUIDE_TOPICS) as GuideId[]).find((guide) =>
    (GUIDE_TOPICS[guide] as readonly (string | null)[]).includes(topic),
  ) ?? null

export const guideTitle = (guide: GuideId): string => t(`helpLinks.guides.${guide}`)
