// What the checks of texts let pass.

/** Texts that the code joins in a way that German, Spanish, Portuguese and French can say, too. Add none. */
export const JOINED = new Set([
  'app.chartImportNote.firstLine',
  'app.clickObjectTool.madeBlock',
  'app.clickObjectTool.withHoles_one',
  'app.clickObjectTool.withHoles_other',
  'multiHoop.realWorldPace',
  'multiHoop.rotatingClause',
  'multiHoop.sewTimeTitle',
  'multiHoop.zoomDragJoin',
  'multiHoop.zoomHint',
  'photoStitch.realWorldPace',
  'photoStitch.sewTimeTitle',
  'preflight.clause.denserThan95',
  'preflight.clause.forcedTrims',
  'preflight.clause.letteringJudged',
  'preflight.msg.densityOverload',
])

/** Files that write decimals for drawings, styles, the log and the printed sheets, which are English everywhere. */
export const PLAIN_DECIMALS = new Set([
  'src/main/export/spec-sheet.ts',
  'src/main/machine-files/open-stitch-file.ts',
  'src/renderer/artwork/traced-curves.ts',
  'src/renderer/design-sheet/sheet-facts.ts',
  'src/renderer/lettering/transform/preview-paths.ts',
  'src/renderer/settings/chart-strip.ts',
  'src/renderer/shape-icons/icon-path.ts',
  'src/shared/localisation/written.ts',
])

/** Said by code that the window starts with, but only about a machine file, after a dialog that brings its texts along. */
export const SAID_LATER = new Set(['app.stitchFileChoiceModal.*', 'app.rebuildFidelityModal.discard'])
