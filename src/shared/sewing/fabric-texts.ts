// What the fabric presets are called, and what is said of them. This is also their English catalogue.
import { sectionTexts } from '../localisation'

export const fabrics = {
  // What stands before a colon is the short name
  wovenLabel: 'Woven (standard): cotton, denim',
  knitLabel: 'Knit: T-shirt jersey, piqué, stretch',
  fleeceLabel: 'Fleece & sweatshirt',
  towelLabel: 'Towel & terry',
  capLabel: 'Caps: structured front',
  leatherLabel: 'Leather & vinyl',
  sheerLabel: 'Sheer: silk, organza, voile',

  // These stand after "for"
  wovenName: 'woven fabric',
  knitName: 'a knit',
  fleeceName: 'fleece',
  towelName: 'towelling',
  capName: 'a cap',
  leatherName: 'leather',
  sheerName: 'sheer fabric',

  // pull, cap, fillStitch and lineStitch: millimetres; percent: how far the density is from the standard
  wovenAdvice:
    "The app's standard settings: pull {{pull}} mm, a zigzag underlay, default stitch lengths. Tear-away stabilizer on firm cotton, twill and denim; cut-away on light shirting.",
  knitAdvice:
    'Pull {{pull}} mm and a cross-hatch underlay against the stretch; satin stitches split at {{cap}} mm at most so they do not snag. Always a cut-away stabilizer on a knit, and a water-soluble topping on piqué.',
  fleeceAdvice:
    'Pull {{pull}} mm, a cross-hatch underlay, satin split at {{cap}} mm at most. Cut-away stabilizer and a water-soluble topping so the stitches do not sink into the nap; Fleece Mesh Cover (Auto-Fix) lays a mesh that flattens it.',
  towelAdvice:
    'Fills and satin areas {{percent}}% heavier so the loops stay under, pull {{pull}} mm, a cross-hatch underlay. Always a water-soluble topping; Fleece Mesh Cover (Auto-Fix) knocks the pile down under lettering.',
  capAdvice:
    'Pull {{pull}} mm for the curve of the front, the standard underlay. Sew from the centre outwards. Cap-Frame Centring (Auto-Fix) puts the design in that order.',
  leatherAdvice:
    'Fewer, longer stitches, so that the holes do not tear it: fills {{percent}}% lighter with {{fillStitch}} mm stitches, satins split only past {{cap}} mm, a single-run underlay, pull {{pull}} mm, running lines at {{lineStitch}} mm. Leather needle, tear-away stabilizer.',
  sheerAdvice:
    '{{percent}}% less thread on fills and satins and a single-run underlay, so a light cloth is not dragged into puckers. Wash-away stabilizer.',

  undoStep: 'Fabric: {{label}}',
  setUp_one: 'Set up {{count}} object for {{name}}.',
  setUp_other: 'Set up {{count}} objects for {{name}}.',
  ready: 'Already set up for {{name}}.',
  othersReady_one: '{{count}} other already was.',
  othersReady_other: '{{count}} others already were.',
  // lengths: the limits in millimetres
  capsKept_one: 'Kept the Max stitch set on {{count}} satin ({{lengths}}).',
  capsKept_other: 'Kept the Max stitch set on {{count}} satins ({{lengths}}).',

  // What a preset leaves alone: items are the texts after it, one for each reason
  left_one: '{{count}} left as it is: {{items}}.',
  left_other: '{{count}} left as they are: {{items}}.',
  leftImported_one: 'imported stitches (sewn as they were made)',
  leftImported_other: '{{count}} imported stitch objects (sewn as they were made)',
  leftKnockdown_one: '{{count}} knockdown mesh (the foundation under the design)',
  leftKnockdown_other: '{{count}} knockdown meshes (the foundation under the design)',
  leftApplique_one: '{{count}} appliqué (keeps its own cover)',
  leftApplique_other: '{{count}} appliqués (keep their own cover)',
  leftLettering_one: '{{count}} lettering piece (keeps its own settings)',
  leftLettering_other: '{{count}} lettering pieces (keep their own settings)',
  leftLine_one: '{{count}} line (a fabric sets fills and satins)',
  leftLine_other: '{{count}} lines (a fabric sets fills and satins)',
  leftUnsewn_one: '{{count}} not sewn (nothing to set)',
  leftUnsewn_other: '{{count}} not sewn (nothing to set)',
  leftTexture_one: '{{name}} (a texture, not a row pitch)',
  leftTexture_other: '{{name}} ×{{count}} (a texture, not a row pitch)',

  // The table of all presets. The texts of one field follow one another with commas; the first begins with a capital
  standard: 'standard',
  fillsBy: 'fills {{change}}',
  satinsBy: 'satins {{change}}',
  millimetres: '{{mm}} mm',
  fillStitches: 'fill stitches {{mm}} mm',
  satinsSplit: 'satins split past {{mm}} mm',
  linesAtLeast: 'running lines at least {{mm}} mm',
}

export const fabricText = sectionTexts('fabrics', fabrics)
