// The auto-fix tools, and the reports of those that the window carries out itself. In a report, {{detail}} lists what
// was changed. What else there is to say follows as sentences of its own, with a blank between them.

export const autofixPanel = {
  tools: {
    mergeSplitFills: {
      label: 'Merge Split Fills',
      desc: 'Same-colour pieces the digitizer sliced apart become one fill',
    },
    borderSnap: {
      label: 'Border Snap',
      desc: 'An outline that has drifted off its fill is laid back along its edge',
    },
    bridgeGaps: {
      label: 'Bridge Gaps',
      desc: 'A fill grows slightly under its border so no cloth shows at the seam',
    },
    sealMicroHoles: {
      label: 'Seal Micro-Holes',
      desc: 'Pinholes too small to sew are filled in (letters are left to Open Letter Loops)',
    },
    refillShape: {
      label: 'Refill Shape',
      desc: 'A holey or patchy fill is rebuilt as one clean solid fill; the outline is untouched',
    },
    edgeExtender: {
      label: 'Edge Extender',
      desc: "A line that stops just short of another line or a shape's edge is extended to meet it",
    },
    satinJoinExtender: {
      label: 'Satin Join Extender',
      desc: "A satin column's end that meets another object is run into it, so the join cannot open",
    },
    seamTrap: {
      label: 'Seam Trap',
      desc: 'Where two colours meet, the one sewn first is tucked under the other, so no cloth shows',
    },
    dustAndSpeckPurge: {
      label: 'Dust & Speck Purge',
      desc: 'Microscopic flecks and shapes too small to stitch are deleted',
    },
    flattenOverlaps: {
      label: 'Flatten Overlaps',
      desc: 'Thread buried under later shapes is cut away for good',
    },
    nodeSimplifier: {
      label: 'Node Simplifier',
      desc: 'A path with hundreds of anchors becomes the fewest nodes that sew the same outline',
    },
    eraseStrayStitches: {
      label: 'Erase Stray Stitches',
      desc: 'Orphan stitches left floating outside the design are removed',
    },
    invisibleConnector: {
      label: 'Invisible Connector',
      desc: 'A visible travel run is re-routed underneath a shape that will sew over it',
    },
    untangleCrossings: {
      label: 'Untangle Crossings',
      desc: 'A path or outline that crosses itself is untangled',
    },
    ironOutLines: {
      label: 'Iron Out Lines',
      desc: 'A line that should be straight is made straight',
    },
    parallelStitchAligner: {
      label: 'Parallel Stitch Aligner',
      desc: 'Chaotic stitch angles inside a fill run in one uniform direction',
    },
    cornerSharpener: {
      label: 'Corner Sharpener',
      desc: 'Blunt, rounded-off corners become crisp points',
    },
    perfectShapeSnap: {
      label: 'Perfect Shape Snap',
      desc: 'A nearly-circular or nearly-rectangular outline snaps to the real shape',
    },
    curveHarmoniser: {
      label: 'Curve Harmonizer',
      desc: 'A lumpy curve becomes one smooth sweep',
    },
    outlineLeveler: {
      label: 'Outline Leveller',
      desc: 'Running-stitch outlines are levelled to one consistent weight',
    },
    stitchDirectionTuner: {
      label: 'Stitch Direction Tuner',
      desc: 'The fill grain turns 15° clockwise each time the button is clicked',
    },
    followShapeGrain: {
      label: 'Follow-the-Shape Grain',
      desc: "The fill's rows turn to follow the shape instead of running straight across it",
    },
    smoothJaggedEdges: {
      label: 'Smooth Jagged Edges',
      desc: 'A stair-stepped traced edge becomes a clean line',
    },
    autoReshape: {
      label: 'Auto-Reshape',
      desc: 'Bulges and dents in an outline are evened out',
    },
    symmetryMirror: {
      label: 'Symmetry Mirror',
      desc: 'A shape that should be symmetrical is mirrored from its better half',
    },
    satinLeveler: {
      label: 'Satin Leveller',
      desc: 'A satin column of uneven width is levelled',
    },
    autoBluntTips: {
      label: 'Auto-Blunt Tips',
      desc: 'A needle-sharp point is squared off to a tiny flat the machine can sew',
    },
    thinFillToSatin: {
      label: 'Thin Fill to Satin',
      desc: 'A fill that is really a stroke becomes a satin column along its own centreline',
    },
    smartEdgeTrim: {
      label: 'Smart Edge Trim',
      desc: 'A fringe of thread hanging past the edge is trimmed back',
    },
    unBunchEdges: {
      label: 'Un-Bunch Edges',
      desc: 'Stitches that pile up on the inside of a tight curve or at a point are spaced out',
    },
    softenBulletproofFills: {
      label: 'Soften Bulletproof Fills',
      desc: 'An over-dense fill or satin comes back to a normal density',
    },
    deCrowdCenters: {
      label: 'De-Crowd Centres',
      desc: 'The centre of a starburst, where every ray pierces one hole, is opened into staggered rings',
    },
    densityMatcher: {
      label: 'Density Matcher',
      desc: 'Same-colour shapes sewn at different densities are set to one',
    },
    lengthenMicroStitches: {
      label: 'Lengthen Micro-Stitches',
      desc: 'Runs of stitches too short to sew are opened up, so the needle stops stitching on the spot',
    },
    relaxStitchTension: {
      label: 'Relax Stitch Tension',
      desc: 'Stitches too long or too tight for a garment are eased, so the thread stops pulling',
    },
    trimThreadTails: {
      label: 'Trim Thread Tails',
      desc: 'A long travel run becomes a clean, locked trim',
    },
    tieOffGuard: {
      label: 'Tie-Off Guard',
      desc: "Objects' ends get lock stitches, and loose travels between selected letters get trims",
    },
    capFrameCenterer: {
      label: 'Cap-Frame Centring',
      desc: 'For caps: the design sews from the centre out and the bottom up, so it does not buckle',
    },
    threadColourConsolidator: {
      label: 'Thread Colour Consolidator',
      desc: 'Colours too close to tell apart become one thread, so the machine stops fewer times',
    },
    underlayAnchor: {
      label: 'Underlay Anchor',
      desc: 'A fill or satin with no foundation gets an underlay that fits its width',
    },
    fleeceMeshCover: {
      label: 'Fleece Mesh Cover',
      desc: 'A light mesh flattens towel pile under the design (set its colour to match the towel)',
    },
    knitStabilizer: {
      label: 'Knit Stabilizer',
      desc: 'A cross-hatch foundation and pull compensation for stretchy fabric',
    },
    leatherPerforationShield: {
      label: 'Leather Perforation Shield',
      desc: 'Fewer, longer stitches and a lighter underlay, so that the holes do not tear the leather or vinyl',
    },
    sheerFabricLightener: {
      label: 'Sheer Fabric Lightener',
      desc: '30% less thread for organza, silk and voile',
    },
    puffyFoamLoft: {
      label: 'Puffy Foam Loft',
      desc: 'Satin is widened, tightened and left unsplit so it cuts cleanly through 3D foam',
    },
    autoApplique: {
      label: 'Auto-Appliqué',
      desc: 'A large flat fill becomes an appliqué: a fabric patch edged in satin, which saves most of the fill’s stitches',
    },
    openLetterLoops: {
      label: 'Open Letter Loops',
      desc: 'Closed-up counters in small letters are opened so the letter reads',
    },
    textBaselineSnap: {
      label: 'Text Baseline Snap',
      desc: 'Letters that have drifted off the line are set back on it',
    },
    fontWeightMatcher: {
      label: 'Font Weight Matcher',
      desc: 'Letters of uneven stroke weight are matched to each other',
    },
  },
  tip: {
    whole: '{{label}}. {{desc}}. {{scope}}.',
    scopeSweep: 'Acts on the selection, or the whole design when nothing is selected',
    scopeDesign: 'Acts on the whole design, whatever is selected',
    scopeSelection: 'Acts on the selection',
    disabledStitchFile: 'Not available while viewing a stitch file',
    disabledBusy: 'Another fix is running',
    disabledEmpty: 'Needs a design on the canvas',
    disabledSelect: 'Select an object first',
    disabledDesign: 'Nothing in the design it applies to',
    disabledSelection: 'Nothing in the selection it applies to',
  },
  // what: the text of kinds
  densityMove_one: '{{count}} {{what}} from density {{from}} to {{to}}',
  densityMove_other: '{{count}} {{what}} from density {{from}} to {{to}}',
  // a, b: texts of n
  untouchedBoth: '{{a}} and {{b}} left as they are.',
  // what: a text of n
  untouched_one: '{{what}} left as it is.',
  untouched_other: '{{what}} left as they are.',
  noBody:
    'Select a fill or satin. Lines, unsewn outlines, decorative stitch types, appliqués, satin over foam and imported stitches are left as they are.',
  exposed: '{{pct}}% left uncovered',
  colourChanges: 'colour changes {{before}} → {{after}}',
  n: {
    line_one: '{{count}} line',
    line_other: '{{count}} lines',
    otherObject_one: '{{count}} other object',
    otherObject_other: '{{count}} other objects',
    object_one: '{{count}} object',
    object_other: '{{count}} objects',
    colourChange_one: '{{count}} colour change',
    colourChange_other: '{{count}} colour changes',
    colourRun_one: '{{count}} colour run',
    colourRun_other: '{{count}} colour runs',
  },
  kinds: {
    fill_one: 'fill',
    fill_other: 'fills',
    satin_one: 'satin area',
    satin_other: 'satin areas',
    column_one: 'column',
    column_other: 'columns',
  },
  baseline: {
    selectLettering:
      'Select some lettering. If you drew the letters yourself, group them first. That is how this tool knows which shapes make up one word.',
    followCurve: 'Those letters follow a curve, and that looks deliberate. Straightening them would undo it.',
    allOnLine_one:
      'Every letter is already on the line. {{count}} sitting well off it was left alone. A descender or an accent belongs off the baseline.',
    allOnLine_other:
      'Every letter is already on the line. {{count}} sitting well off it were left alone. A descender or an accent belongs off the baseline.',
    already: 'Every letter is already on the baseline.',
    curvedTail_one: '{{count}} line that is arched or rotated was left alone.',
    curvedTail_other: '{{count}} lines that are arched or rotated were left alone.',
    set_one: 'Set {{count}} letter back on the baseline (up to {{max}} mm).',
    set_other: 'Set {{count}} letters back on the baseline (up to {{max}} mm).',
  },
  flatten: {
    done_one: 'Cut what later objects cover out of {{count}} shape.',
    done_other: 'Cut what later objects cover out of {{count}} shapes.',
    deleted_one: 'Deleted {{count}} shape that nothing showed of.',
    deleted_other: 'Deleted {{count}} shapes that nothing showed of.',
  },
  purge: {
    nothingLettering_one:
      'Nothing to remove. {{count}} shape of lettering is left as it is, so that dots and accents stay.',
    nothingLettering_other:
      'Nothing to remove. {{count}} shapes of lettering are left as they are, so that dots and accents stay.',
    nothing: 'Nothing to remove. No shape is under {{area}} mm² or thinner than {{thin}} mm.',
    removedArea_one: 'Removed {{count}} speck ({{area}} mm² in total)',
    removedArea_other: 'Removed {{count}} specks ({{area}} mm² in total)',
    removed_one: 'Removed {{count}} speck',
    removed_other: 'Removed {{count}} specks',
  },
  refill: {
    alreadySolid: 'That shape is already one solid fill with no holes in it.',
    selectFilled: 'Select a filled area. An outline or a satin column has no inside to fill.',
    nothing: 'Nothing there to refill.',
    part_one: 'Refilled {{count}} shape solidly',
    part_other: 'Refilled {{count}} shapes solidly',
    holes_one: 'removed {{count}} hole',
    holes_other: 'removed {{count}} holes',
    guides_one: 'cleared {{count}} angle guide',
    guides_other: 'cleared {{count}} angle guides',
  },
  connector: {
    gone: 'That object is no longer in the design.',
    noBoundary: 'That object has no nodes to move its entry and exit to.',
    onlyObject: 'That is the only object in the design. There is no travel to hide.',
    nothingAfter: 'Nothing is sewn after this object, so there is nothing to hide the travel under.',
    trimAnswer: 'A trim is the honest answer.',
    noCover: 'No fill covers this route.',
    movedEntry: 'entry {{pct}}% hidden',
    movedExit: 'exit {{pct}}% hidden',
    alreadyRouted: 'The entry and exit are already routed under a later shape.',
    // detail: the texts of movedEntry and movedExit
    rerouted: 'Travel re-routed under a later shape ({{detail}})',
    tooLong: {
      entry: 'The entry run is longer than {{max}} mm, so it is a trim already.',
      exit: 'The exit run is longer than {{max}} mm, so it is a trim already.',
    },
  },
  sheer: {
    already:
      'Already light enough for sheer fabric. No fill is denser than {{fill}}, no satin denser than {{satin}}, and no underlay is heavier than a single run.',
    underlays_one: '{{count}} underlay lightened to a single run',
    underlays_other: '{{count}} underlays lightened to a single run',
    done_one: 'Lightened {{count}} shape for sheer fabric: {{detail}}.',
    done_other: 'Lightened {{count}} shapes for sheer fabric: {{detail}}.',
  },
  soften: {
    stacked_one: 'two fills are stacked on each other (Flatten Overlaps cuts the lower one away)',
    stacked_other:
      '{{count}} pairs of fills are stacked on each other (Flatten Overlaps cuts the lower one away)',
    bound: 'no fill is denser than {{fill}} and no satin denser than {{satin}}',
    // note: the text of stacked
    butStacked: 'But {{note}}.',
    nothing: 'Nothing is over-dense: {{bound}}.',
    grids_one: '{{count}} grid underlay → zigzag',
    grids_other: '{{count}} grid underlays → zigzag',
    done_one: 'Softened {{count}} shape to a normal density: {{detail}}.',
    done_other: 'Softened {{count}} shapes to a normal density: {{detail}}.',
  },
  match: {
    aside_one: '{{count}} gradation, mesh or appliqué was left as it is.',
    aside_other: '{{count}} gradations, meshes or appliqués were left as they are.',
    // what: the text of kinds; span: the densities
    agree: 'your {{what}} already agree at a density of {{span}}',
    agreeSame: 'your {{what}} of each colour already sew at one density ({{span}})',
    // span: how far they lie apart
    agreeWidest: 'your {{what}} of each colour already agree in density (the most different ones: {{span}})',
    // what: the texts above
    nothingAgree: 'Nothing to match: {{what}}.',
    nothingShared:
      'Nothing to match. No two fills (or satins, or columns) share a colour, and only one colour sewn two ways side by side reads as patchy: a different colour can rightly sew at a different density.',
    select:
      'Select two or more fills (or satins, or columns) of one colour to match their densities. Lines, unsewn outlines, decorative stitch types, gradations, meshes, appliqués and imported stitches are left as they are.',
    done_one:
      "Matched {{count}} shape to its siblings: {{detail}}, the density most of that colour's area already sews at.",
    done_other:
      "Matched {{count}} shapes to their siblings: {{detail}}, the density most of that colour's area already sews at.",
  },
  knit: {
    already:
      'Already stabilized for knits. A cross-hatch foundation and at least {{pull}} mm of pull compensation on everything selected.',
    mesh_one: 'cross-hatch foundation on {{count}} area',
    mesh_other: 'cross-hatch foundation on {{count}} areas',
    zigzag_one: 'zigzag foundation on {{count}} column',
    zigzag_other: 'zigzag foundation on {{count}} columns',
    pull_one: 'pull compensation up to {{mm}} mm on {{count}}',
    pull_other: 'pull compensation up to {{mm}} mm on {{count}}',
    done_one: 'Stabilized {{count}} shape for knit fabric: {{detail}}.',
    done_other: 'Stabilized {{count}} shapes for knit fabric: {{detail}}.',
  },
  relax: {
    select: 'Select a region or satin column. Lines and imported stitches are left as they are.',
    dense_one: 'a satin is over-dense (Soften Bulletproof Fills brings it back)',
    dense_other: '{{count}} satins are over-dense (Soften Bulletproof Fills brings them back)',
    unmeasured_one: '{{count}} shape could not be measured',
    unmeasured_other: '{{count}} shapes could not be measured',
    unmeasuredAll_one:
      'The stitches for this shape could not be measured, and Preflight tells why. The {{max}} mm check could not run, and no pull compensation is over {{pull}} mm.',
    unmeasuredAll_other:
      'The stitches for these shapes could not be measured, and Preflight tells why. The {{max}} mm check could not run, and no pull compensation is over {{pull}} mm.',
    // notes: the texts above
    butNotes: 'But {{notes}}.',
    nothing:
      'Nothing too long or too tight. No stitch over {{max}} mm and no pull compensation over {{pull}} mm.',
    capped_one: 'stitches capped at {{mm}} mm on {{count}} shape (the longest was {{longest}} mm)',
    capped_other: 'stitches capped at {{mm}} mm on {{count}} shapes (the longest was {{longest}} mm)',
    pulls_one: 'pull compensation {{from}} → {{to}} mm on {{count}}',
    pulls_other: 'pull compensation {{from}} → {{to}} mm on {{count}}',
    done_one: 'Eased {{count}} shape for a garment: {{detail}}.',
    done_other: 'Eased {{count}} shapes for a garment: {{detail}}.',
  },
  leather: {
    select:
      'Select a fill, a satin or a running line. Decorative stitch types, textures and imported stitches are left as they are.',
    already:
      'Already shielded for leather. Fills no denser than {{density}}, with {{fillStitch}} mm stitches, satin stitches allowed to {{satinCap}} mm, no underlay heavier than a single run, pull compensation at most {{pull}} mm, and running lines at {{lineStitch}} mm stitches.',
    fillStitches_one: 'fill stitches {{from}} → {{to}} mm on {{count}}',
    fillStitches_other: 'fill stitches {{from}} → {{to}} mm on {{count}}',
    satinCap_one: 'satin stitches allowed {{from}} → {{to}} mm before a split on {{count}}',
    satinCap_other: 'satin stitches allowed {{from}} → {{to}} mm before a split on {{count}}',
    underlays_one: '{{count}} underlay → a single run',
    underlays_other: '{{count}} underlays → a single run',
    pulls_one: 'pull compensation {{from}} → {{to}} mm on {{count}}',
    pulls_other: 'pull compensation {{from}} → {{to}} mm on {{count}}',
    lines_one: '{{count}} running line {{from}} → {{to}} mm stitches',
    lines_other: '{{count}} running lines {{from}} → {{to}} mm stitches',
    othersNote_one: '{{count}} other object was left as it is.',
    othersNote_other: '{{count}} other objects were left as they are.',
    done_one: 'Shielded {{count}} shape for leather: {{detail}}.',
    done_other: 'Shielded {{count}} shapes for leather: {{detail}}.',
  },
  trails: {
    unmeasured_one:
      'The stitches for {{count}} object could not be measured, so the connections between objects cannot be planned. Preflight tells why.',
    unmeasured_other:
      'The stitches for {{count}} objects could not be measured, so the connections between objects cannot be planned. Preflight tells why.',
    imported_one: '{{count}} travel run into an imported object was left as its file has it',
    imported_other: '{{count}} travel runs into imported objects were left as their files have them',
    unlocked_one:
      '{{count}} jump left where the stitching before it has no lock. A cut there would let it unravel',
    unlocked_other:
      '{{count}} jumps left where the stitching before them have no lock. A cut there would let it unravel',
    allTrim: 'Every connection is already a trim. Travel runs are switched off in Ties & Travels.',
    none: 'No connection is both {{min}} mm or longer and left uncovered. Every travel run is short, hidden under later stitching, or already a trim.',
    jumpsOne: 'It was a jump in an imported design.',
    jumpsAll: 'All of them were jumps in an imported design.',
    jumpsSome_one: '{{count}} of them were jumps in an imported design.',
    jumpsSome_other: '{{count}} of them were jumps in an imported design.',
    done_one:
      'Trimmed {{count}} connection that would lie on the fabric ({{range}}, {{exposed}}): trims {{trims}}, for the current sew order.',
    done_other:
      'Trimmed {{count}} connections that would lie on the fabric ({{range}}, {{exposed}}): trims {{trims}}, for the current sew order.',
  },
  tie: {
    // extra: the text of stitchesEach, or empty
    locksOn: '{{which}} locks switched on for the whole design',
    locksOnEach_one: '{{which}} locks of {{count}} stitch switched on for the whole design',
    locksOnEach_other: '{{which}} locks of {{count}} stitches switched on for the whole design',
    lengthened_one: 'locks lengthened to {{count}} stitches for the whole design',
    lengthened_other: 'locks lengthened to {{count}} stitches for the whole design',
    hops_one:
      '{{count}} travel between letters → locked trim ({{range}}, {{exposed}}), for the current sew order',
    hops_other:
      '{{count}} travels between letters → locked trims ({{range}}, {{exposed}}), for the current sew order',
    unmeasured_one:
      'the stitches for {{count}} object could not be measured, so the travels between letters were not checked',
    unmeasured_other:
      'the stitches for {{count}} objects could not be measured, so the travels between letters were not checked',
    alreadySelect:
      "Lock stitches are already on at every object's end. Select letters to guard the travels between them.",
    // note: the text of unmeasured
    alreadyBut: "Lock stitches are already on at every object's end, but {{note}}. Preflight tells why.",
    alreadyNone:
      "Lock stitches are already on at every object's end, and no travel between the selected letters is left uncovered: none is as long as a travel stitch ({{mm}} mm), and a shorter one is a single stitch, nothing to snip.",
    done: 'Guarded the thread: {{detail}}.',
    which: {
      both: 'tie-in and tie-off',
      tieIn: 'tie-in',
      tieOff: 'tie-off',
    },
  },
  cap: {
    already:
      'Already sewn centre-out. From the middle of the design outward and from the bottom up ({{objects}}, {{changes}}).',
    coloursSame_one: 'colour changes unchanged ({{count}})',
    coloursSame_other: 'colour changes unchanged ({{count}})',
    done: 'Re-sequenced the design centre-out for a cap: {{moved}} of {{objects}} moved, in {{runs}}; {{colours}}. Optimize Colours puts the fewest trims first instead.',
  },
  consol: {
    select: 'Nothing selected sews any thread. Select objects to compare their colours.',
    oneColour: 'Everything here is one colour already. There is nothing to consolidate.',
    // a, b: the nearest two colours; delta: how far they lie apart
    none: 'No two colours are within ΔE {{tol}} of each other, so every one is a thread you would see. The nearest pair is {{a}} and {{b}} at ΔE {{delta}}.',
    thread: '{{color}} ({{name}} {{code}})',
    // color: the colour that stays; thread: its text, or empty
    phrase_one: '{{count}} colour → {{color}}, none moved more than ΔE {{delta}}',
    phrase_other: '{{count}} colours → {{color}}, none moved more than ΔE {{delta}}',
    stops: 'colour changes {{before}} → {{after}}',
    stopsSame_one:
      'colour changes unchanged at {{count}}. The merged colours do not sew one after another yet (Optimize Colours can now put them together)',
    stopsSame_other:
      'colour changes unchanged at {{count}}. The merged colours do not sew one after another yet (Optimize Colours can now put them together)',
    done: 'Consolidated {{detail}}; {{stops}}.',
  },
  level: {
    select: 'Select the outlines to level. Running, triple-stitch or zigzag lines, or shapes with a border.',
    onlyOne: 'Only one outline of each kind here. Select two or more of the same kind to level them.',
    already:
      "Your outlines already match. Every stitch length is within {{tol}}% of its set's, and every band border within {{width}} mm of the same width.",
    moveStitches: '{{noun}} from {{from}} to {{to}} mm stitches',
    move: '{{noun}} from density {{from}} to {{to}}',
    width: '{{noun}} {{mm}} mm wide',
    converted: '1 {{from}} outline among {{among}} ones sews as {{to}} now',
    others_one: '{{count}} decorative outline was left as it is.',
    others_other: '{{count}} decorative outlines were left as they are.',
    done_one: 'Levelled {{count}} outline to one weight: {{detail}}.',
    done_other: 'Levelled {{count}} outlines to one weight: {{detail}}.',
    noun: {
      runningLine: 'running lines',
      beanStitchLine: 'triple-stitch lines',
      zigzagLine: 'zigzag lines',
      runningBorder: 'running borders',
      beanStitchBorder: 'triple-stitch borders',
      zigzagBorder: 'zigzag borders',
      satinBorder: 'satin borders',
    },
    typeAdj: {
      running: 'running',
      triple: 'triple-stitch',
    },
    typePred: {
      running: 'running',
      triple: 'triple stitch',
    },
  },
}
