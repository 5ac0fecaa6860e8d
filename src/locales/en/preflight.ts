// The checks of a design, and Resolve, which repairs what they find.

export const preflight = {
  issues: {
    'stitch-generation-failed_one': '{{count}} object could not be stitched and is missing from the file',
    'stitch-generation-failed_other': '{{count}} objects could not be stitched and are missing from the file',
    'long-stitch_one': 'a stitch is longer than the machine can make',
    'long-stitch_other': 'stitches are longer than the machine can make',
    'coincident-stitches': 'stitches land in the same hole',
    'short-stitch-clusters': 'the needle stitches on the spot',
    'short-stitches': 'more short stitches than a professional design',
    'density-overload': 'denser than a professional design',
    'sewn-twice': 'objects are sewn twice in one place',
    'excess-trims': 'more trims than a professional design',
    'unclosed-region_one': '{{count}} unclosed region will not stitch',
    'unclosed-region_other': '{{count}} unclosed regions will not stitch',
    'unclosed-line_one': '{{count}} unfinished line will not stitch',
    'unclosed-line_other': '{{count}} unfinished lines will not stitch',
    'degenerate-region_one': '{{count}} region too small to hold a stitch',
    'degenerate-region_other': '{{count}} regions too small to hold a stitch',
    'fill-cannot-cover_one': '{{count}} fill too open to cover the cloth',
    'fill-cannot-cover_other': '{{count}} fills too open to cover the cloth',
    'satin-split_one': '{{count}} satin area wide enough that its stitches are split',
    'satin-split_other': '{{count}} satin areas wide enough that their stitches are split',
    'lettering-too-dense_one': '{{count}} lettering column denser than professional lettering',
    'lettering-too-dense_other': '{{count}} lettering columns denser than professional lettering',
    'fill-rows-too-short_one': '{{count}} region too small for a tatami fill',
    'fill-rows-too-short_other': '{{count}} regions too small for a tatami fill',
    'long-satin_one': '{{count}} satin stitch long enough to snag',
    'long-satin_other': '{{count}} satin stitches long enough to snag',
    'satin-too-narrow_one': '{{count}} satin column too narrow to hold thread',
    'satin-too-narrow_other': '{{count}} satin columns too narrow to hold thread',
    'out-of-hoop': 'objects outside the hoop',
    'flat-after-puff_one': 'a flat object sews through the puff foam',
    'flat-after-puff_other': 'flat objects sew through the puff foam',
    'applique-incomplete_one': 'an appliqué that lacks its fabric, its cut, or what is sewn on it',
    'applique-incomplete_other': 'appliqués that lack their fabric, their cut, or what is sewn on them',
    'outgrown-outline_one': 'an outline that no longer fits what it was made for',
    'outgrown-outline_other': 'outlines that no longer fit what they were made for',
    'stitches-scaled': 'stitches that were made for another size',
    'pattern-left-out_one': 'an object too narrow for its pattern',
    'pattern-left-out_other': 'objects too narrow for their pattern',
    'puff-open-ends_one': '{{count}} puffed column whose ends let the foam show',
    'puff-open-ends_other': '{{count}} puffed columns whose ends let the foam show',
    'lettering-letters-touch_one': '{{count}} piece of lettering is bent so letters touch',
    'lettering-letters-touch_other': '{{count}} pieces of lettering are bent so letters touch',
    'lettering-incomplete_one': '{{count}} piece of lettering lacks letters',
    'lettering-incomplete_other': '{{count}} pieces of lettering lack letters',
    'hidden-sewn_one': '{{count}} hidden object that is sewn',
    'hidden-sewn_other': '{{count}} hidden objects that are sewn',
    'wording-refused_one': '{{count}} typed text is not in the design',
    'wording-refused_other': '{{count}} typed texts are not in the design',
    'lettering-too-small_one': '{{count}} piece of lettering too small to read',
    'lettering-too-small_other': '{{count}} pieces of lettering too small to read',
    'hooping-out-of-field_one': "{{count}} hooping sews outside the hoop's field",
    'hooping-out-of-field_other': "{{count}} hoopings sew outside the hoop's field",
    'clustered-needle-holes_one': '{{count}} object piles needle holes in one spot',
    'clustered-needle-holes_other': '{{count}} objects pile needle holes in one spot',
  },
  clause: {
    density: '{{density}} ({{mm}} mm apart)',
    letteringJudged: ' (satin lettering judged on its own, except where it lies on other thread)',
    denserThan95: ', and denser than 95% of them ({{p95}}).',
    forcedTrims:
      ' (not counting {{forced}} where a travel would show, on bare cloth or across finished rows).',
  },
  msg: {
    stitchFailed: '{{name}} could not be stitched, so it is missing from the exported file.',
    longStitch_one:
      '{{count, number}} stitch is longer than {{max}} mm (longest {{longest}} mm). Longer than a machine can move the frame in one needle cycle.',
    longStitch_other:
      '{{count, number}} stitches are longer than {{max}} mm (longest {{longest}} mm). Longer than a machine can move the frame in one needle cycle.',
    coincidentStitches_one:
      '{{count, number}} stitch lands on top of another (under {{mm}} mm apart). The needle enters the same hole twice.',
    coincidentStitches_other:
      '{{count, number}} stitches land on top of another (under {{mm}} mm apart). The needle enters the same hole twice.',
    shortStitchClusters:
      '{{pct}}% of stitches ({{n, number}}) occur in RUNS of 3 or more consecutive sub-{{mm}} mm stitches. More than any of the 178 professional design families (worst case {{worst}}%). The needle is stitching on the spot.',
    shortStitches:
      '{{pct}}% of stitches are under {{mm}} mm ({{n, number}} of {{total, number}}); more than 90% of the 178 professional design families in the reference corpus (p90 {{p90}}%, median {{median}}%); and {{run}} of them fall CONSECUTIVELY in one place.',
    // lettering, tail: texts of clause; lettering may be empty, tail a full stop
    densityOverload:
      '{{density}} stitches per mm² of stitched area{{lettering}}. Heavier than 75% of professionally digitized production designs ({{p75}}){{tail}}',
    threadPile:
      'Thread lies {{layers}} layers thick in one place, where objects are sewn on top of one another.',
    tooDense: '{{name}} is set to a density of {{density}}, where {{usual}} covers the cloth.',
    sewnTwice_one: 'An object lies exactly on one just like it, so the same is sewn twice.',
    sewnTwice_other:
      '{{count}} objects lie exactly on others just like them, so the same is sewn more than once.',
    // tail: the text of clause.forcedTrims, or a full stop
    excessTrims_one:
      '{{trims}} trims across {{count}} colour ({{ratio}} per colour); the median professional design uses {{median}} per colour, and 75% stay under {{p75}}{{tail}}',
    excessTrims_other:
      '{{trims}} trims across {{count}} colours ({{ratio}} per colour); the median professional design uses {{median}} per colour, and 75% stay under {{p75}}{{tail}}',
    unclosedRegion: '{{name}} is not closed, so it will not be stitched or exported.',
    unclosedLine: '{{name}} was left half-drawn, so it will not be stitched or exported.',
    degenerateRegion: '{{name}} is only {{area}} mm². Too small to hold a stitch.',
    fillCannotCoverColumn:
      'The satin density of {{name}}, {{density}}, leaves {{pitch}} mm between crossings. Wider than the ~0.38 mm thread, so it cannot cover the fabric.',
    fillCannotCoverRegion:
      'The {{sewType}} density of {{name}}, {{density}}, leaves {{pitch}} mm between rows. Wider than the thread that covers it, so the cloth shows through.',
    letteringTooDense:
      'The satin density of {{name}}, {{density}}, is higher than in professional lettering: at a width of {{width}} mm, the median of 423 designs is {{pro}}.',
    fillRowsTooShort:
      '{{pct}}% of the fill rows of {{name}} are shorter than {{rows}} stitch ({{mm}} mm). The region is too small for a tatami fill.',
    satinSplit:
      '{{name}} is {{widest}} mm across its satin stitches, wider than its {{cap}} mm Max stitch, so each stitch is split in two, leaving a line of needle points down its middle.',
    longSatin: '{{name}} sews satin stitches up to {{longest}} mm long. Long enough to snag and catch.',
    satinTooNarrowColumn:
      '{{name}} is under {{min}} mm wide for {{pct}}% of its length. Too narrow for the cloth to hold the thread.',
    satinTooNarrowRegion:
      '{{name}} is sewn as satin with stitches under {{min}} mm across {{pct}}% of its rows. Too narrow for the cloth to hold the thread.',
    flatAfterPuff_one: '{{name}} sews after the puff foam is laid, so it sews through the foam.',
    flatAfterPuff_other:
      '{{count}} flat objects sew after the puff foam is laid, so they sew through the foam.',
    fabricNotLaid:
      '{{name}} belongs to an appliqué whose fabric is never laid: the line that shows its place is missing, or the stop behind it.',
    fabricNotCut:
      "The fabric that is laid on {{name}} isn't cut back before its border: the cut-line is missing or sews too late, or it has no stop.",
    sewnUnderFabric: '{{name}} is sewn before fabric is laid over it: nobody will see it.',
    outgrownOutline_one: '{{name}} was made to fit the design as it was. Now an object lies across its edge.',
    outgrownOutline_other:
      '{{count}} outlines were made to fit the design as it was. Now an object lies across their edges.',
    stitchesScaled:
      'Stitches of a machine file or a photo were scaled by {{percent}}%. They are never made anew, so they sew looser or denser.',
    patternLeftOut_one: '{{name}} is too small for its pattern, so it is sewn as a plain line.',
    patternLeftOut_other:
      '{{count}} objects are too small for their pattern, so they are sewn as plain lines.',
    puffOpenEnds: '{{name}} is sewn over foam without caps, so the foam can show at its ends.',
    // pairs: "A and V, o and k"
    lettersTouch: 'The transform on "{{text}}" bends its letters into each other: {{pairs}} touch.',
    missingLetters: '"{{text}}" is sewn without {{chars}}, which {{font}} does not have.',
    hiddenSewn_one: 'One object is hidden on the canvas, but sewn all the same.',
    hiddenSewn_other: '{{count}} objects are hidden on the canvas, but sewn all the same.',
    newWording: '"{{wording}}" is not in the design.',
    refusedWording: '"{{wording}}" is not in the design, which still sews "{{text}}".',
    smallLettering:
      '"{{text}}" is lettering only {{height}} mm high. Its strokes run together, so that nobody can read it.',
    outOfHoop_one: 'One object extends outside the hoop and will not stitch.',
    outOfHoop_other: '{{count}} objects extend outside the {{hoop}} hoop and will not stitch.',
    outOfHoopMulti_one: 'One object extends outside every hooping and will not stitch.',
    outOfHoopMulti_other: '{{count}} objects extend outside every hooping ({{layout}}) and will not stitch.',
    hoopingOutOfField_one:
      "Hooping {{number}} would sew {{count}} stitch outside the {{field}} hoop's field.",
    hoopingOutOfField_other:
      "Hooping {{number}} would sew {{count, number}} stitches outside the {{field}} hoop's field.",
    clusteredHoles:
      '{{name}} puts {{n}} needle points inside a {{mm}} mm circle (its top stitches, away from the edge). With a ~0.3 mm needle and thread, that many holes in one spot punch the cloth.',
    wornHole: 'The needle goes through the same hole {{n}} times, which cuts the cloth there.',
  },
  rem: {
    // detail: what the stitch engine said
    stitchFailed: 'Redraw or simplify it, or delete it. The stitch engine reported: {{detail}}',
    longStitch:
      'The engine and the exporter both clamp to this length, so seeing it here means one of them was bypassed. Please report it.',
    coincidentStitches:
      'This is an engine defect, not a design problem: professional files have essentially none. Please report it.',
    longStitchImported:
      'These stitches came with a machine file, and they grow with the design. Bring the design nearer to the size it was made for, or delete them and draw that part again.',
    coincidentStitchesImported:
      'These stitches came with a machine file and are sewn as they are. A few of them do no harm; where there are many, draw that part again.',
    shortStitchClusters:
      'A single short stitch bounded by normal ones is fine: a turn, or a step around a corner. A run of them means the generator is stuttering in one place, which breaks thread and perforates the cloth.',
    shortStitches:
      "The engine folds a fill's row turn into the row rather than emitting it, so these are regions too narrow to fold. Their rows are a single stitch long. A region that small usually wants a satin column, not a tatami fill.",
    densityOverload:
      'Stitches this dense pucker light fabric, perforate it and break thread, and nothing mends that afterwards. Reduce the fill density, or check for regions stacked on top of each other.',
    densityOverloadImported:
      'These stitches came with a machine file, and every one is kept when the size changes: smaller means denser. Bring the design nearer to the size it was made for, or draw it again.',
    threadPile:
      'So much thread bends needles and makes the cloth as stiff as a board. Switch on Auto-remove overlap, so that what lies hidden is not sewn, or delete what nobody sees.',
    threadPileCrossing:
      'So much thread bends needles and makes the cloth as stiff as a board. None of it is left out by itself: move one of these objects aside, make it smaller, or delete it.',
    sewnTwice:
      'So much thread makes the cloth stiff and can break needles. Delete the copies, or move them aside.',
    excessTrims:
      'Every trim takes time, and is a place where the machine can fail. Run Optimize Colours, which orders same-colour objects so the gaps between them become travel runs instead of trims. If you have already run it and trims remain, no colour order could avoid them: a travel would show on the cloth.',
    excessTrimsNoTravel:
      'Travel runs are switched off, so every join between objects trims, however the colours are ordered. Turn Travel runs on under Ties & Travels, then run Optimize Colours, which orders same-colour objects so the gaps between them become travel runs instead of trims.',
    unclosedRegion:
      'Complete it with Close Shape on the canvas toolbar, or delete it if it was left half-drawn.',
    unclosedLine: 'Finish it with Close Shape on the canvas toolbar, or delete it.',
    degenerateRegion:
      'Usually a speck left over from segmentation. Delete it, or merge it into the region it borders.',
    fillCannotCover:
      'Raise the density to at least {{floor}} (a {{pitchFloor}} mm pitch). This is a coverage floor. No stitch count makes a gappy fill cover.',
    tooDense: 'So much thread makes the cloth stiff and can cut it. Lower the density towards {{usual}}.',
    letteringTooDense:
      'Too dense a satin piles thread on thread, stiffens the letter and can cut the fabric. Lower the density towards {{pro}}.',
    fillRowsTooShort:
      'A fill row that short cannot fold its turn into the row, so it emits the turn as a stitch on the spot. A region this size wants a satin column (or the Satin stitch type), which spans it in one stitch instead of scanning it.',
    satinSplit: 'A region this wide sews better as a Fill.',
    longSatin:
      'Above about {{max}} mm a satin stitch has nothing holding its middle down. Use a fill for this region, or split the column.',
    satinTooNarrow:
      'Below about {{min}} mm a satin column has nowhere to anchor: the two rails land in the same holes and the thread pulls straight out. Widen it, or (if it came from a traced image) delete it; at that width it is almost certainly a tracing artifact, not part of the artwork.',
    letteringTooSmall:
      'So small a part of a letter cannot hold its thread. Make the lettering larger, or choose a bolder font.',
    flatAfterPuff:
      'Sew the puff last: "Sew puff last" in the Puff tool moves every puffed object to the end of the sew order.',
    appliqueIncomplete:
      'Undo what took it away. Or delete the other outlines of this appliqué as well, and make it again.',
    sewnUnderFabric: 'Sew it after the fabric is laid, or delete it.',
    outgrownOutline:
      "Delete what no longer fits and make it again. Borders, echo rings, basting boxes and meshes don't follow when the wording or the place changes.",
    stitchesScaled:
      'Change their size by 10% at most. A photo can be stitched anew at any size: right-click it › Edit Photo Stitch…',
    patternLeftOut: 'Make the design larger, or choose another stitch for such small parts.',
    puffOpenEnds:
      'Switch on “Cap the column ends” in the Puff tool, unless another column covers these ends.',
    lettersTouch:
      'Lower the Intensity, open the letter spacing, or narrow the width, until the letters stand apart.',
    missingLetters: 'Pick a font that has every letter of it, or change the wording.',
    hiddenSewn:
      'Delete what is not to be sewn, or show everything again: right-click the canvas › Show All Hidden.',
    refusedWording: '{{reason}}',
    smallLettering:
      'Make it at least {{least}} mm high, or choose a font that is sewn in single lines, such as Run.',
    outOfHoop:
      'Resize the design to fit, choose a larger hoop, or split it across several hoopings (Multi-Hoop).',
    besideHoop: 'The design fits, but lies beside the hoop. Move it inside, or let Resolve centre it.',
    outOfHoopMulti: 'Move it inside the hoopings, or lay the hoopings out again on the Multi-Hoop screen.',
    hoopingOutOfField:
      'Usually lettering or an appliqué too big for one hooping: those are never cut. Make it smaller or move it, or lay the hoopings out again on the Multi-Hoop screen.',
    clusteredHoles:
      'Radial, Spiral and programmable fills meet their rows in a point, and on a small or narrow part they pile their needle points there. Sew a part this size as Fill or Satin, or make it larger.',
    wornHole:
      'Lines and points that meet in one place are the usual cause. Let some of them end a little before it.',
  },
  resolve: {
    label_one: 'Resolve Preflight issue',
    label_other: 'Resolve Preflight issues',
    rules: {
      'clustered-needle-holes':
        'The stitch type is yours to choose: Fill or Satin spreads the needle points of a part this size.',
      'flat-after-puff':
        'The sew order is yours to change: "Sew puff last" in the Puff tool moves every puffed object to the end in one step.',
      'satin-too-narrow':
        'Widens each satin to 0.9 mm where it is narrower. The width the lettering engine holds its own thin strokes at.',
      'degenerate-region':
        'If it is the dot of an i or a full stop, it is sewn in satin, as small as possible. A stray speck is removed.',
      'fill-cannot-cover': 'Raises the density to the coverage floor. The least that covers the cloth.',
      'lettering-too-dense': 'Lowers the density to the most that professional lettering of that width uses.',
      'long-satin': "Splits the satin at {{mm}} mm, the app's default.",
      'unclosed-region': 'Closes the shape as it was drawn.',
      'unclosed-line': 'Finishes the line as it was drawn.',
      'fill-rows-too-short':
        'Sews each small fill as satin where Digitize an Image would choose satin for it; a ring or a curved stroke is left for you.',
      'sewn-twice': 'Deletes the copies. One of each stays.',
      'excess-trims': 'Runs Optimize Colours, which never moves an object above one it covers.',
      'short-stitch-clusters': 'Runs Lengthen Micro-Stitches on the objects that stitch on the spot.',
      'short-stitches': 'Runs Lengthen Micro-Stitches on the objects that stitch on the spot.',
      'density-overload': 'Brings objects that are too dense back to the usual density, never below it.',
      'stitch-generation-failed': 'Simplifies the outline so the stitch engine can sew it.',
      'out-of-hoop':
        'Centres the design in the hoop if it fits; a design bigger than the hoop is left for you to resize or split across hoopings.',
      'hooping-out-of-field':
        'Change the layout on the Multi-Hoop screen: move a join, or let Fewest hoopings lay it out again.',
      'long-stitch': 'An engine fault, not a setting. Resolve cannot change it. Please report it.',
      'coincident-stitches': 'An engine fault, not a setting. Resolve cannot change it. Please report it.',
    },
    done: {
      closedShapes_one: 'Closed {{count}} shape as drawn.',
      closedShapes_other: 'Closed {{count}} shapes as drawn.',
      deletedSmallShapes_one: 'Deleted {{count}} shape of fewer than three points.',
      deletedSmallShapes_other: 'Deleted {{count}} shapes of fewer than three points.',
      finishedLines_one: 'Finished {{count}} line as drawn.',
      finishedLines_other: 'Finished {{count}} lines as drawn.',
      deletedOnePointLines_one: 'Deleted {{count}} line of a single point.',
      deletedOnePointLines_other: 'Deleted {{count}} lines of a single point.',
      madeDots_one: 'Enlarged {{count}} dot of lettering to the smallest satin dot that can be sewn.',
      madeDots_other: 'Enlarged {{count}} dots of lettering to the smallest satin dot that can be sewn.',
      deletedSpecks_one: 'Deleted {{count}} speck that belonged to no object or word.',
      deletedSpecks_other: 'Deleted {{count}} specks that belonged to no object or word.',
      deletedCopies_one: 'Deleted {{count}} object that lay on one just like it.',
      deletedCopies_other: 'Deleted {{count}} objects that lay on others just like them.',
      widenedColumns_one: 'Widened {{count}} satin column to 0.9 mm where it was narrower.',
      widenedColumns_other: 'Widened {{count}} satin columns to 0.9 mm where they were narrower.',
      widenedRegions_one: 'Widened {{count}} satin area to 0.9 mm.',
      widenedRegions_other: 'Widened {{count}} satin areas to 0.9 mm.',
      textStrokesBack: 'Editing the text again brings its thin strokes back.',
      raisedToFloor_one: 'Raised {{count}} object to the coverage floor.',
      raisedToFloor_other: 'Raised {{count}} objects to the coverage floor.',
      loweredLettering_one: 'Lowered {{count}} lettering column to the professional bar.',
      loweredLettering_other: 'Lowered {{count}} lettering columns to the professional bar.',
      splitSatins_one: 'Split {{count}} satin at {{mm}} mm.',
      splitSatins_other: 'Split {{count}} satins at {{mm}} mm.',
      simplifiedOutlines_one: 'Simplified {{count}} outline.',
      simplifiedOutlines_other: 'Simplified {{count}} outlines.',
      turnedRows_one: 'Turned the rows of {{count}} fill, so that they are longer.',
      turnedRows_other: 'Turned the rows of {{count}} fills, so that they are longer.',
      sewedSmallFills_one: 'Sewed {{count}} small fill as satin.',
      sewedSmallFills_other: 'Sewed {{count}} small fills as satin.',
      broughtBack_one: '{{count}} object was too dense: its density is back at the usual value.',
      broughtBack_other: '{{count}} objects were too dense: their density is back at the usual value.',
      leftOutHidden: 'Switched on Auto-remove overlap, so that what lies hidden is not sewn.',
      reorderedSewing: 'Re-ordered the sewing to travel instead of trim where it can.',
      centred: 'Centred the design in the hoop.',
      centredMulti: 'Centred the design in its hoopings.',
    },
    left: {
      keptSmallShapes_one:
        '{{count}} small shape left as it is (sewn by a border, imported stitches, or too small to grow).',
      keptSmallShapes_other:
        '{{count}} small shapes left as they are (sewn by a border, imported stitches, or too small to grow).',
      couldNotWiden_one: '{{count}} satin could not be widened without raising a new problem.',
      couldNotWiden_other: '{{count}} satins could not be widened without raising a new problem.',
      wouldRaiseAtFloor_one: '{{count}} object would raise a new problem at the floor.',
      wouldRaiseAtFloor_other: '{{count}} objects would raise a new problem at the floor.',
      leftAsFill_one:
        '{{count}} region left as fill: it is not small enough to be satin (a long row somewhere, or a ring or curved stroke. Convert to Satin Column makes a stroke a column).',
      leftAsFill_other:
        '{{count}} regions left as fill: they are not small enough to be satin (a long row somewhere, or a ring or curved stroke. Convert to Satin Column makes a stroke a column).',
      densityLeft:
        'What is left comes from the design itself. Objects stacked on each other, borders on every object, or many narrow satins. Not from a setting; lowering densities below the default would leave the cloth showing.',
      denseAsLaid:
        'A machine file keeps the same stitches at every size: the smaller it is, the closer they lie. Make it larger, or open the file once more and choose “Rebuild Design”.',
      trimsForced:
        'What is left is forced: objects that cover others must sew after them, and a travel that would show is trimmed.',
      tooBigMulti:
        'The design is {{w}} × {{h}} mm, more than its hoopings cover. Lay them out again on the Multi-Hoop screen.',
      tooBigHoop:
        'The design is {{w}} × {{h}} mm, bigger than the {{hoop}} hoop. Choose a larger hoop, resize it (Fit to Hoop), or split it across several hoopings (Multi-Hoop).',
      shortStitchesRemedy:
        'These come from fills too narrow to fold their row turns, spread over many objects rather than bunched in one Resolve could open. A narrow fill sewn as a satin column has none (Convert to Satin Column).',
      nothingToChange: 'Resolve found nothing it could change for this without raising a new problem.',
      stillThere: 'Still there after the change.',
      yours: 'Left for you to decide.',
    },
    rolledBack: {
      raisedNew: 'Resolve tried this, but it raised a new problem ({{labels}}), so it was not done.',
      noClear: 'Resolve tried this, but it would not clear the issue, so your design was left as it was.',
    },
  },
}
