// The tools that find a good sewing order.

export const sewPath = {
  tools: {
    smartPath: 'Auto-Path',
    autoBranch: 'Auto-Branch',
    optimizeColours: 'Optimize Colours',
  },
  tips: {
    smartPath:
      'Auto-Path. Sews each colour of the whole design together, and its objects in such an order, and from such a start to such an end, that the fewest trims and the shortest jumps are left. Travels are hidden under thread still to come. The result is never worse than that of Optimize Colours. Branches stay whole. Ctrl+{{key.undo}} undoes it.',
    autoBranch:
      'Auto-Branch. Objects of one colour that touch (or that a hidden travel can reach) become a branch: they sew in such an order, and start and end so, that the thread runs under what is still to come, without a trim between them. This is done for the selected objects; with none selected, for the whole design. Ctrl+{{key.undo}} undoes it.',
    optimizeColours:
      'Optimize Colours. Sews each colour together, for the fewest colour changes, and its objects in the order that needs the fewest trims. Branches stay whole. Ctrl+{{key.undo}} undoes it.',
  },
  states: {
    working: '{{tool}} is working…',
    needTwo: 'Needs at least two finished objects.',
    selectTwo:
      'Select two or more objects of one colour to branch them (or select nothing for the whole design).',
    needsTwoColour:
      'Needs two or more objects of one colour (a group made by hand, an appliqué and an object pinned by hand are left out).',
  },
  // beside the tools in the menu of the objects list
  hints: {
    twoOfColour: 'needs 2+ of a colour',
    twoObjects: 'needs 2 objects',
    selection: 'the selection',
    wholeDesign: 'whole design',
    fewestTrims: 'whole design, fewest trims',
  },
  // ends a tool that is working
  stop: 'Stop',
  mm: '{{value}} mm',
  readout: {
    // done: one of the texts below, when the machine needs another time than before
    withTime: '{{done}} · time {{before}} → {{after}}',
    nothingToBranch:
      '{{name}} · no objects to branch here: none of one colour touch, or a hidden travel cannot reach them',
    unchanged:
      '{{name}} · already the best order it finds; nothing changed (trims {{trims}}, colour changes {{colourChanges}})',
    optimizeColours:
      '{{name}} · colour changes {{colourBefore}} → {{colourAfter}} · trims {{trimsBefore}} → {{trimsAfter}}',
    branchCount: '{{count}} branches',
    branchCount_one: '{{count}} branch',
    branchCount_other: '{{count}} branches',
    objectCount: '{{count}} objects',
    objectCount_one: '{{count}} object',
    objectCount_other: '{{count}} objects',
    autoBranch: '{{name}} · {{branches}}, {{objects}} · trims {{trimsBefore}} → {{trimsAfter}}',
    smartPath:
      '{{name}} · colour changes {{colourBefore}} → {{colourAfter}} · trims {{trimsBefore}} → {{trimsAfter}} · jumps {{jumpBefore}} → {{jumpAfter}} · travel {{travelBefore}} → {{travelAfter}} · stitches {{stitchBefore}} → {{stitchAfter}}',
  },
}
