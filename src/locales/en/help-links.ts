// The titles of the learning guides.

export const helpLinks = {
  guides: {
    'manual-digitizing': 'Manual digitizing basics',
    'the-workspace': 'The workspace',
    'lettering-and-fonts': 'Lettering and fonts',
    'shape-library': 'Design Elements',
    applique: 'Appliqué',
    'getting-started': 'Getting started',
    'auto-digitize-image': 'Digitizing an image',
    'design-library': 'My Designs and My Templates',
    'save-and-export': 'Saving and exporting',
    'converting-files': 'Converting files',
    'multi-hoop': 'Multi-hoop designs',
    monograms: 'Monograms',
    'photo-stitch': 'Photo Stitch',
    preflight: 'Preflight checks',
    'importing-designs': 'Opening stitch files',
    'auto-fix-tools': 'The Auto-Fix tools',
    'thread-charts': 'Thread charts',
    'hoops-and-layout': 'Hoops and layout',
    'fabric-presets': 'Fabric presets',
    'sew-order': 'Sew order and the path tools',
  },
}
