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
