// In den Berichten zählt {{detail}} auf, was geändert wurde.

export const autofixPanel = {
  tools: {
    mergeSplitFills: {
      label: 'Füllungen vereinen',
      desc: 'Gleichfarbige Stücke, die beim Digitalisieren getrennt wurden, werden zu einer Füllung',
    },
    borderSnap: {
      label: 'Rand ausrichten',
      desc: 'Eine von ihrer Füllung abgerückte Kontur wird wieder an deren Kante gelegt',
    },
    bridgeGaps: {
      label: 'Lücken schließen',
      desc: 'Eine Füllung wächst ein wenig unter ihren Rand, damit an der Kante kein Stoff durchscheint',
    },
    sealMicroHoles: {
      label: 'Kleinstlöcher schließen',
      desc: 'Löcher, zu klein zum Sticken, werden gefüllt (für Buchstaben gibt es „Buchstabenlöcher öffnen“)',
    },
    refillShape: {
      label: 'Form neu füllen',
      desc: 'Eine löchrige oder fleckige Füllung wird neu und lückenlos gefüllt; die Kontur bleibt gleich',
    },
    edgeExtender: {
      label: 'Linien verlängern',
      desc: 'Eine Linie, die kurz vor einer anderen Linie oder der Kante einer Form endet, wird bis dorthin verlängert',
    },
    satinJoinExtender: {
      label: 'Satinanschluss verlängern',
      desc: 'Das Ende eines Satinstreifens, das auf ein anderes Objekt trifft, wird ein Stück hineingeführt, damit dort keine Lücke entsteht',
    },
    seamTrap: {
      label: 'Farbkanten überlappen',
      desc: 'Wo zwei Farben aneinanderstoßen, wird die zuerst gestickte unter die andere geschoben, damit kein Stoff durchscheint',
    },
    dustAndSpeckPurge: {
      label: 'Staub & Flecken entfernen',
      desc: 'Winzige Flecken und Formen, zu klein zum Sticken, werden gelöscht',
    },
    flattenOverlaps: {
      label: 'Verdecktes wegschneiden',
      desc: 'Garn, das unter späteren Formen begraben liegt, wird endgültig weggeschnitten',
    },
    nodeSimplifier: {
      label: 'Knoten reduzieren',
      desc: 'Eine Kontur mit Hunderten von Knoten behält nur so viele, wie ihre Form braucht',
    },
    eraseStrayStitches: {
      label: 'Streustiche löschen',
      desc: 'Einzelne Stiche weit neben dem Design werden gelöscht',
    },
    invisibleConnector: {
      label: 'Verbindungsstich verstecken',
      desc: 'Ein sichtbarer Verbindungsstich wird unter einer Form hindurchgeführt, die ihn später überstickt',
    },
    untangleCrossings: {
      label: 'Kreuzungen entwirren',
      desc: 'Eine Linie oder Kontur, die sich selbst kreuzt, wird entwirrt',
    },
    ironOutLines: {
      label: 'Linien begradigen',
      desc: 'Eine Linie, die gerade sein sollte, wird gerade',
    },
    parallelStitchAligner: {
      label: 'Stiche parallel ausrichten',
      desc: 'Durcheinanderlaufende Stichwinkel in einer Füllung erhalten eine einheitliche Richtung',
    },
    cornerSharpener: {
      label: 'Ecken schärfen',
      desc: 'Stumpfe, abgerundete Ecken werden zu klaren Spitzen',
    },
    perfectShapeSnap: {
      label: 'Perfekte Form',
      desc: 'Eine fast kreisrunde oder fast rechteckige Kontur wird zur echten Form',
    },
    curveHarmoniser: {
      label: 'Kurven glätten',
      desc: 'Eine wellige Kurve wird glatt und gleichmäßig',
    },
    outlineLeveler: {
      label: 'Konturen angleichen',
      desc: 'Laufstichkonturen erhalten eine einheitliche Stärke',
    },
    stitchDirectionTuner: {
      label: 'Stichrichtung drehen',
      desc: 'Jeder Klick dreht die Stiche der Füllung um 15° im Uhrzeigersinn',
    },
    followShapeGrain: {
      label: 'Stiche der Form anpassen',
      desc: 'Die Reihen der Füllung folgen der Form, statt gerade hindurchzulaufen',
    },
    smoothJaggedEdges: {
      label: 'Treppenkanten glätten',
      desc: 'Eine nachgezeichnete Kante mit Stufen wird zu einer sauberen Linie',
    },
    autoReshape: {
      label: 'Kontur ausgleichen',
      desc: 'Beulen und Dellen in einer Kontur werden ausgeglichen',
    },
    symmetryMirror: {
      label: 'Symmetrie herstellen',
      desc: 'Eine fast symmetrische Form wird genau symmetrisch: Ihre saubere Hälfte wird gespiegelt',
    },
    satinLeveler: {
      label: 'Satinbreite angleichen',
      desc: 'Ein ungleichmäßig breiter Satinstreifen wird ausgeglichen',
    },
    autoBluntTips: {
      label: 'Spitzen abstumpfen',
      desc: 'Eine nadelscharfe Spitze wird ein winziges Stück abgeflacht, damit die Maschine sie sticken kann',
    },
    thinFillToSatin: {
      label: 'Schmale Füllung zu Satin',
      desc: 'Eine Füllung, die eigentlich ein Strich ist, wird zum Satinstreifen entlang ihrer Mittellinie',
    },
    smartEdgeTrim: {
      label: 'Fransen stutzen',
      desc: 'Stiche, die über die Kante hinausragen, werden gekürzt',
    },
    unBunchEdges: {
      label: 'Stichstau auflösen',
      desc: 'Stiche, die sich innen in einer engen Kurve oder an einer Spitze häufen, werden verteilt',
    },
    softenBulletproofFills: {
      label: 'Harte Füllungen lockern',
      desc: 'Zu dichte Füllungen und zu dichter Satin erhalten wieder eine normale Dichte',
    },
    deCrowdCenters: {
      label: 'Strahlenmitte entzerren',
      desc: 'Wo alle Strahlen eines Sterns in dasselbe Loch stechen, enden sie danach versetzt um die Mitte',
    },
    densityMatcher: {
      label: 'Dichte angleichen',
      desc: 'Gleichfarbige Formen mit verschiedener Dichte erhalten dieselbe',
    },
    lengthenMicroStitches: {
      label: 'Kleinststiche verlängern',
      desc: 'Viele zu kurze Stiche hintereinander werden verlängert, damit die Nadel nicht mehr an derselben Stelle einsticht',
    },
    relaxStitchTension: {
      label: 'Stichspannung lockern',
      desc: 'Stiche, die für Kleidung zu lang oder zu straff sind, werden gelockert, damit das Garn nicht mehr zieht',
    },
    trimThreadTails: {
      label: 'Lange Fäden abschneiden',
      desc: 'Ein langer Verbindungsstich wird abgeschnitten, und seine Enden werden vernäht',
    },
    tieOffGuard: {
      label: 'Fadenenden sichern',
      desc: 'Die Enden der Objekte werden vernäht, und lose Verbindungsstiche zwischen ausgewählten Buchstaben werden abgeschnitten',
    },
    capFrameCenterer: {
      label: 'Kappen-Reihenfolge',
      desc: 'Für Kappen: Das Design wird von der Mitte nach außen und von unten nach oben gestickt, damit es sich nicht wellt',
    },
    threadColourConsolidator: {
      label: 'Garnfarben zusammenfassen',
      desc: 'Kaum unterscheidbare Farben werden zu einem Garn, damit die Maschine seltener anhält',
    },
    underlayAnchor: {
      label: 'Unterlage ergänzen',
      desc: 'Füllungen und Satin ohne Unterlage erhalten eine, die zur Breite passt',
    },
    fleeceMeshCover: {
      label: 'Flor niederhalten',
      desc: 'Ein leichtes Netz drückt den Flor von Frottee unter dem Design flach (sticken Sie das Netz in der Farbe des Handtuchs)',
    },
    knitStabilizer: {
      label: 'Maschenware stabilisieren',
      desc: 'Eine Raster-Unterlage und Zugausgleich für dehnbare Stoffe',
    },
    leatherPerforationShield: {
      label: 'Leder schonen',
      desc: 'Weniger und längere Stiche und eine leichtere Unterlage, damit Leder oder Kunstleder an den Nadellöchern nicht einreißt',
    },
    sheerFabricLightener: {
      label: 'Feine Stoffe entlasten',
      desc: '30 % weniger Garn für Organza, Seide und Voile',
    },
    puffyFoamLoft: {
      label: 'Satin für Schaumstoff',
      desc: 'Satin wird breiter, dichter und bleibt ungeteilt, damit er den 3D-Schaumstoff sauber durchtrennt',
    },
    autoApplique: {
      label: 'Auto-Applikation',
      desc: 'Eine große flache Füllung wird zur Applikation: ein Stück Stoff mit Satinrand, das die meisten ihrer Stiche spart',
    },
    openLetterLoops: {
      label: 'Buchstabenlöcher öffnen',
      desc: 'Zugelaufene Löcher in kleinen Buchstaben wie a, e und o werden geöffnet, damit man sie lesen kann',
    },
    textBaselineSnap: {
      label: 'Auf Grundlinie setzen',
      desc: 'Verrutschte Buchstaben werden zurück auf die Linie gesetzt',
    },
    fontWeightMatcher: {
      label: 'Strichstärke angleichen',
      desc: 'Buchstaben mit ungleicher Strichstärke werden einander angeglichen',
    },
  },
  tip: {
    whole: '{{label}}. {{desc}}. {{scope}}.',
    scopeSweep: 'Wirkt auf die Auswahl oder, ohne Auswahl, auf das gesamte Design',
    scopeDesign: 'Wirkt immer auf das gesamte Design',
    scopeSelection: 'Wirkt auf die Auswahl',
    disabledStitchFile: 'Nicht verfügbar, solange eine Stickdatei angesehen wird',
    disabledBusy: 'Ein anderes Werkzeug arbeitet noch',
    disabledEmpty: 'Braucht ein Design auf der Arbeitsfläche',
    disabledSelect: 'Wählen Sie zuerst ein Objekt aus',
    disabledDesign: 'Im Design gibt es nichts dafür',
    disabledSelection: 'In der Auswahl gibt es nichts dafür',
  },
  densityMove_one: '{{count}} {{what}} von Dichte {{from}} auf {{to}}',
  densityMove_other: '{{count}} {{what}} von Dichte {{from}} auf {{to}}',
  untouchedBoth: '{{a}} und {{b}} blieben unverändert.',
  untouched_one: '{{what}} blieb unverändert.',
  untouched_other: '{{what}} blieben unverändert.',
  noBody:
    'Wählen Sie eine Füllung oder ein Satinobjekt aus. Linien, nicht gestickte Konturen, dekorative Sticharten, Applikationen, Satin über Schaumstoff und importierte Stiche bleiben unverändert.',
  exposed: '{{pct}} % unbedeckt',
  colourChanges: 'Farbwechsel {{before}} → {{after}}',
  n: {
    line_one: '{{count}} Linie',
    line_other: '{{count}} Linien',
    otherObject_one: '{{count}} weiteres Objekt',
    otherObject_other: '{{count}} weitere Objekte',
    object_one: '{{count}} Objekt',
    object_other: '{{count}} Objekte',
    colourChange_one: '{{count}} Farbwechsel',
    colourChange_other: '{{count}} Farbwechsel',
    colourRun_one: '{{count}} Farbblock',
    colourRun_other: '{{count}} Farbblöcke',
  },
  kinds: {
    fill_one: 'Füllung',
    fill_other: 'Füllungen',
    satin_one: 'Satinbereich',
    satin_other: 'Satinbereiche',
    column_one: 'Satinstreifen',
    column_other: 'Satinstreifen',
  },
  baseline: {
    selectLettering:
      'Wählen Sie einen Schriftzug aus. Haben Sie die Buchstaben selbst gezeichnet, gruppieren Sie sie zuerst: Daran erkennt dieses Werkzeug, welche Formen ein Wort bilden.',
    followCurve:
      'Diese Buchstaben folgen einer Kurve, und das sieht gewollt aus. Begradigen würde sie zunichtemachen.',
    allOnLine_one:
      'Alle Buchstaben stehen schon auf der Linie. {{count}} Zeichen weit daneben blieb unverändert: Eine Unterlänge oder ein Akzent gehört nicht auf die Grundlinie.',
    allOnLine_other:
      'Alle Buchstaben stehen schon auf der Linie. {{count}} Zeichen weit daneben blieben unverändert: Eine Unterlänge oder ein Akzent gehört nicht auf die Grundlinie.',
    already: 'Alle Buchstaben stehen schon auf der Grundlinie.',
    curvedTail_one: '{{count}} gebogene oder gedrehte Zeile blieb unverändert.',
    curvedTail_other: '{{count}} gebogene oder gedrehte Zeilen blieben unverändert.',
    set_one: '{{count}} Buchstabe wurde zurück auf die Grundlinie gesetzt (um bis zu {{max}} mm).',
    set_other: '{{count}} Buchstaben wurden zurück auf die Grundlinie gesetzt (um bis zu {{max}} mm).',
  },
  flatten: {
    done_one: 'Aus {{count}} Form wurde herausgeschnitten, was spätere Objekte verdecken.',
    done_other: 'Aus {{count}} Formen wurde herausgeschnitten, was spätere Objekte verdecken.',
    deleted_one: '{{count}} Form, von der nichts zu sehen war, wurde gelöscht.',
    deleted_other: '{{count}} Formen, von denen nichts zu sehen war, wurden gelöscht.',
  },
  purge: {
    nothingLettering_one:
      'Nichts zu entfernen. Schriftzüge ({{count}} Form) bleiben, wie sie sind, damit ihre Punkte und Akzente erhalten bleiben.',
    nothingLettering_other:
      'Nichts zu entfernen. Schriftzüge ({{count}} Formen) bleiben, wie sie sind, damit ihre Punkte und Akzente erhalten bleiben.',
    nothing: 'Nichts zu entfernen. Keine Form ist kleiner als {{area}} mm² oder dünner als {{thin}} mm.',
    removedArea_one: '{{count}} Fleck entfernt (insgesamt {{area}} mm²)',
    removedArea_other: '{{count}} Flecken entfernt (insgesamt {{area}} mm²)',
    removed_one: '{{count}} Fleck entfernt',
    removed_other: '{{count}} Flecken entfernt',
  },
  refill: {
    alreadySolid: 'Diese Form ist schon eine volle Füllung ohne Löcher.',
    selectFilled:
      'Wählen Sie eine gefüllte Fläche aus. Eine Kontur oder ein Satinstreifen hat kein Inneres zum Füllen.',
    nothing: 'Hier gibt es nichts neu zu füllen.',
    part_one: '{{count}} Form voll gefüllt',
    part_other: '{{count}} Formen voll gefüllt',
    holes_one: '{{count}} Loch entfernt',
    holes_other: '{{count}} Löcher entfernt',
    guides_one: '{{count}} Richtungskurve gelöscht',
    guides_other: '{{count}} Richtungskurven gelöscht',
  },
  connector: {
    gone: 'Dieses Objekt ist nicht mehr im Design.',
    noBoundary: 'Dieses Objekt hat keine Knoten, auf die sich Anfang und Ende legen ließen.',
    onlyObject: 'Dies ist das einzige Objekt im Design. Es gibt keinen Verbindungsstich zu verstecken.',
    nothingAfter:
      'Nach diesem Objekt wird nichts mehr gestickt, unter dem sich der Verbindungsstich verstecken ließe.',
    trimAnswer: 'Hier hilft nur ein Fadenschnitt.',
    noCover: 'Keine Füllung bedeckt diesen Weg.',
    movedEntry: 'Anfang zu {{pct}} % verdeckt',
    movedExit: 'Ende zu {{pct}} % verdeckt',
    alreadyRouted: 'Anfang und Ende liegen schon unter einer späteren Form.',
    rerouted: 'Der Verbindungsstich läuft jetzt unter einer späteren Form ({{detail}})',
    tooLong: {
      entry: 'Der Weg zum Anfang ist länger als {{max}} mm und wird daher ohnehin abgeschnitten.',
      exit: 'Der Weg vom Ende ist länger als {{max}} mm und wird daher ohnehin abgeschnitten.',
    },
  },
  sheer: {
    already:
      'Schon leicht genug für feine Stoffe. Keine Füllung ist dichter als {{fill}}, kein Satin dichter als {{satin}}, und keine Unterlage ist schwerer als ein einfacher Lauf.',
    underlays_one: '{{count}} Unterlage auf einen einfachen Lauf verringert',
    underlays_other: '{{count}} Unterlagen auf einen einfachen Lauf verringert',
    done_one: '{{count}} Form für feine Stoffe entlastet: {{detail}}.',
    done_other: '{{count}} Formen für feine Stoffe entlastet: {{detail}}.',
  },
  soften: {
    stacked_one: 'zwei Füllungen liegen übereinander („Verdecktes wegschneiden“ entfernt die untere)',
    stacked_other:
      '{{count}} Paare von Füllungen liegen übereinander („Verdecktes wegschneiden“ entfernt die unteren)',
    bound: 'keine Füllung ist dichter als {{fill}}, kein Satin dichter als {{satin}}',
    butStacked: 'Aber {{note}}.',
    nothing: 'Nichts ist zu dicht: {{bound}}.',
    grids_one: '{{count}} Raster-Unterlage → Zickzack',
    grids_other: '{{count}} Raster-Unterlagen → Zickzack',
    done_one: '{{count}} Form auf normale Dichte gelockert: {{detail}}.',
    done_other: '{{count}} Formen auf normale Dichte gelockert: {{detail}}.',
  },
  match: {
    aside_one: '{{count}} Verlauf, Netz oder Applikation blieb unverändert.',
    aside_other: '{{count}} Verläufe, Netze oder Applikationen blieben unverändert.',
    // what steht in der Mehrzahl
    agree: 'Ihre {{what}} haben schon dieselbe Dichte ({{span}})',
    agreeSame: 'Ihre {{what}} jeder Farbe haben schon dieselbe Dichte ({{span}})',
    agreeWidest:
      'Ihre {{what}} jeder Farbe haben schon fast dieselbe Dichte (am weitesten auseinander: {{span}})',
    nothingAgree: 'Nichts anzugleichen: {{what}}.',
    nothingShared:
      'Nichts anzugleichen. Keine zwei Füllungen (oder Satinbereiche oder Satinstreifen) teilen sich eine Farbe, und nur eine Farbe, die nebeneinander verschieden dicht gestickt ist, wirkt fleckig: Eine andere Farbe darf eine andere Dichte haben.',
    select:
      'Wählen Sie zwei oder mehr Füllungen (oder Satinbereiche oder Satinstreifen) einer Farbe aus, um ihre Dichte anzugleichen. Linien, nicht gestickte Konturen, dekorative Sticharten, Verläufe, Netze, Applikationen und importierte Stiche bleiben unverändert.',
    done_one:
      '{{count}} Form an die übrigen angeglichen: {{detail}}. Mit dieser Dichte wird der größte Teil der Farbe schon gestickt.',
    done_other:
      '{{count}} Formen an die übrigen angeglichen: {{detail}}. Mit dieser Dichte wird der größte Teil der Farbe schon gestickt.',
  },
  knit: {
    already:
      'Schon für Maschenware stabilisiert. Alles Ausgewählte hat eine Raster-Unterlage und mindestens {{pull}} mm Zugausgleich.',
    mesh_one: 'Raster-Unterlage unter {{count}} Bereich',
    mesh_other: 'Raster-Unterlage unter {{count}} Bereichen',
    zigzag_one: 'Zickzack-Unterlage unter {{count}} Streifen',
    zigzag_other: 'Zickzack-Unterlage unter {{count}} Streifen',
    pull_one: 'Zugausgleich auf {{mm}} mm erhöht bei {{count}}',
    pull_other: 'Zugausgleich auf {{mm}} mm erhöht bei {{count}}',
    done_one: '{{count}} Form für Maschenware stabilisiert: {{detail}}.',
    done_other: '{{count}} Formen für Maschenware stabilisiert: {{detail}}.',
  },
  relax: {
    select:
      'Wählen Sie einen Bereich oder Satinstreifen aus. Linien und importierte Stiche bleiben unverändert.',
    dense_one: 'ein Satinobjekt ist zu dicht („Harte Füllungen lockern“ bringt es auf das normale Maß)',
    dense_other:
      '{{count}} Satinobjekte sind zu dicht („Harte Füllungen lockern“ bringt sie auf das normale Maß)',
    unmeasured_one: '{{count}} Form ließ sich nicht messen',
    unmeasured_other: '{{count}} Formen ließen sich nicht messen',
    unmeasuredAll_one:
      'Die Stiche dieser Form ließen sich nicht messen, und die Stickprüfung sagt, warum. Daher fehlt die Prüfung auf {{max}} mm. Kein Zugausgleich liegt über {{pull}} mm.',
    unmeasuredAll_other:
      'Die Stiche dieser Formen ließen sich nicht messen, und die Stickprüfung sagt, warum. Daher fehlt die Prüfung auf {{max}} mm. Kein Zugausgleich liegt über {{pull}} mm.',
    butNotes: 'Aber {{notes}}.',
    nothing:
      'Nichts ist zu lang oder zu straff. Kein Stich ist länger als {{max}} mm, kein Zugausgleich größer als {{pull}} mm.',
    capped_one: 'Stiche auf {{mm}} mm begrenzt bei {{count}} Form (der längste hatte {{longest}} mm)',
    capped_other: 'Stiche auf {{mm}} mm begrenzt bei {{count}} Formen (der längste hatte {{longest}} mm)',
    pulls_one: 'Zugausgleich {{from}} → {{to}} mm bei {{count}}',
    pulls_other: 'Zugausgleich {{from}} → {{to}} mm bei {{count}}',
    done_one: '{{count}} Form für Kleidung gelockert: {{detail}}.',
    done_other: '{{count}} Formen für Kleidung gelockert: {{detail}}.',
  },
  leather: {
    select:
      'Wählen Sie eine Füllung, ein Satinobjekt oder eine Laufstichlinie aus. Dekorative Sticharten, Strukturen und importierte Stiche bleiben unverändert.',
    already:
      'Schon für Leder eingerichtet. Füllungen mit einer Dichte von höchstens {{density}} und {{fillStitch}} mm langen Stichen, Satinstiche bis {{satinCap}} mm, keine flächige Unterlage, höchstens {{pull}} mm Zugausgleich und Laufstiche mit {{lineStitch}} mm.',
    fillStitches_one: 'Füllstiche {{from}} → {{to}} mm bei {{count}}',
    fillStitches_other: 'Füllstiche {{from}} → {{to}} mm bei {{count}}',
    satinCap_one: 'Satinstiche erst ab {{from}} → {{to}} mm geteilt bei {{count}}',
    satinCap_other: 'Satinstiche erst ab {{from}} → {{to}} mm geteilt bei {{count}}',
    underlays_one: '{{count}} Unterlage → ein einfacher Lauf',
    underlays_other: '{{count}} Unterlagen → ein einfacher Lauf',
    pulls_one: 'Zugausgleich {{from}} → {{to}} mm bei {{count}}',
    pulls_other: 'Zugausgleich {{from}} → {{to}} mm bei {{count}}',
    lines_one: '{{count}} Laufstichlinie {{from}} → {{to}} mm Stichlänge',
    lines_other: '{{count}} Laufstichlinien {{from}} → {{to}} mm Stichlänge',
    othersNote_one: '{{count}} weiteres Objekt blieb unverändert.',
    othersNote_other: '{{count}} weitere Objekte blieben unverändert.',
    done_one: '{{count}} Form für Leder eingerichtet: {{detail}}.',
    done_other: '{{count}} Formen für Leder eingerichtet: {{detail}}.',
  },
  trails: {
    unmeasured_one:
      'Die Stiche von {{count}} Objekt ließen sich nicht messen, daher lassen sich die Verbindungen zwischen den Objekten nicht planen. Die Stickprüfung sagt, warum.',
    unmeasured_other:
      'Die Stiche von {{count}} Objekten ließen sich nicht messen, daher lassen sich die Verbindungen zwischen den Objekten nicht planen. Die Stickprüfung sagt, warum.',
    imported_one:
      '{{count}} Verbindungsstich zu einem importierten Objekt blieb. Die Trennung gibt dessen Datei vor',
    imported_other:
      '{{count}} Verbindungsstiche zu importierten Objekten blieben. Die Trennung gibt deren Datei vor',
    unlocked_one:
      '{{count}} Sprung blieb, weil die Stiche davor nicht vernäht sind. Nach einem Schnitt würden sie sich auflösen',
    unlocked_other:
      '{{count}} Sprünge blieben, weil die Stiche davor nicht vernäht sind. Nach einem Schnitt würden sie sich auflösen',
    allTrim:
      'Jede Verbindung wird schon abgeschnitten. Unter „Übergänge“ sind die Verbindungsstiche ausgeschaltet.',
    none: 'Keine unbedeckte Verbindung ist {{min}} mm lang oder länger. Jeder Verbindungsstich ist kurz, unter späteren Stichen verborgen oder wird schon abgeschnitten.',
    jumpsOne: 'Es war ein Sprung in einem importierten Design.',
    jumpsAll: 'Es waren alles Sprünge in einem importierten Design.',
    jumpsSome_one: '{{count}} davon war ein Sprung in einem importierten Design.',
    jumpsSome_other: '{{count}} davon waren Sprünge in einem importierten Design.',
    done_one:
      '{{count}} Verbindung, die auf dem Stoff läge, wird abgeschnitten ({{range}}, {{exposed}}): Fadenschnitte {{trims}}, bei der jetzigen Stickreihenfolge.',
    done_other:
      '{{count}} Verbindungen, die auf dem Stoff lägen, werden abgeschnitten ({{range}}, {{exposed}}): Fadenschnitte {{trims}}, bei der jetzigen Stickreihenfolge.',
  },
  tie: {
    locksOn: 'Vernähen {{which}} für das gesamte Design eingeschaltet',
    locksOnEach_one: 'Vernähen {{which}} mit {{count}} Stich für das gesamte Design eingeschaltet',
    locksOnEach_other: 'Vernähen {{which}} mit {{count}} Stichen für das gesamte Design eingeschaltet',
    lengthened_one: 'Vernähen für das gesamte Design auf {{count}} Stich verlängert',
    lengthened_other: 'Vernähen für das gesamte Design auf {{count}} Stiche verlängert',
    hops_one:
      '{{count}} Verbindungsstich zwischen Buchstaben → vernähter Fadenschnitt ({{range}}, {{exposed}}), bei der jetzigen Stickreihenfolge',
    hops_other:
      '{{count}} Verbindungsstiche zwischen Buchstaben → vernähte Fadenschnitte ({{range}}, {{exposed}}), bei der jetzigen Stickreihenfolge',
    unmeasured_one:
      'die Stiche von {{count}} Objekt ließen sich nicht messen, daher wurden die Verbindungsstiche zwischen den Buchstaben nicht geprüft',
    unmeasured_other:
      'die Stiche von {{count}} Objekten ließen sich nicht messen, daher wurden die Verbindungsstiche zwischen den Buchstaben nicht geprüft',
    alreadySelect:
      'Die Enden aller Objekte werden schon vernäht. Wählen Sie Buchstaben aus, um die Verbindungsstiche zwischen ihnen zu sichern.',
    alreadyBut: 'Die Enden aller Objekte werden schon vernäht, aber {{note}}. Die Stickprüfung sagt, warum.',
    alreadyNone:
      'Die Enden aller Objekte werden schon vernäht, und kein Verbindungsstich zwischen den ausgewählten Buchstaben liegt offen: Alle sind kürzer als {{mm}} mm, da gibt es nichts abzuschneiden.',
    done: 'Der Faden ist gesichert: {{detail}}.',
    which: {
      both: 'am Anfang und am Ende',
      tieIn: 'am Anfang',
      tieOff: 'am Ende',
    },
  },
  cap: {
    already:
      'Wird schon von der Mitte aus gestickt, nach außen und von unten nach oben ({{objects}}, {{changes}}).',
    coloursSame_one: 'Farbwechsel unverändert ({{count}})',
    coloursSame_other: 'Farbwechsel unverändert ({{count}})',
    done: 'Das Design ist für eine Kappe von der Mitte aus geordnet: {{objects}}, davon {{moved}} verschoben; {{runs}}; {{colours}}. „Farbwechsel verringern“ ordnet stattdessen nach den wenigsten Fadenschnitten.',
  },
  consol: {
    select:
      'Nichts in der Auswahl wird mit Garn gestickt. Wählen Sie Objekte aus, um ihre Farben zu vergleichen.',
    oneColour: 'Hier ist schon alles in einer Farbe. Es gibt nichts zusammenzufassen.',
    none: 'Keine zwei Farben liegen näher als ΔE {{tol}} beieinander, man sähe also jede. Das ähnlichste Paar ist {{a}} und {{b}} mit ΔE {{delta}}.',
    thread: '{{color}} ({{name}} {{code}})',
    phrase_one: '{{count}} Farbe → {{color}}, keine um mehr als ΔE {{delta}} verändert',
    phrase_other: '{{count}} Farben → {{color}}, keine um mehr als ΔE {{delta}} verändert',
    stops: 'Farbwechsel {{before}} → {{after}}',
    stopsSame_one:
      'Farbwechsel unverändert bei {{count}}. Die zusammengefassten Farben werden noch nicht nacheinander gestickt („Farbwechsel verringern“ kann sie jetzt zusammenlegen)',
    stopsSame_other:
      'Farbwechsel unverändert bei {{count}}. Die zusammengefassten Farben werden noch nicht nacheinander gestickt („Farbwechsel verringern“ kann sie jetzt zusammenlegen)',
    done: 'Zusammengefasst: {{detail}}; {{stops}}.',
  },
  level: {
    select:
      'Wählen Sie die Konturen aus, die angeglichen werden sollen: Laufstich-, Dreifachstich- oder Zickzacklinien oder Formen mit einem Rand.',
    onlyOne:
      'Hier gibt es von jeder Art nur eine Kontur. Wählen Sie zwei oder mehr derselben Art aus, um sie anzugleichen.',
    already:
      'Ihre Konturen passen schon zusammen. Jede Stichlänge liegt innerhalb von {{tol}} % ihrer Gruppe, jeder breite Rand innerhalb von {{width}} mm derselben Breite.',
    moveStitches: '{{noun}} von {{from}} auf {{to}} mm lange Stiche',
    move: '{{noun}} von Dichte {{from}} auf {{to}}',
    width: '{{noun}} {{mm}} mm breit',
    converted: '1 {{from}}kontur unter {{among}}konturen wird jetzt als {{to}} gestickt',
    others_one: '{{count}} dekorative Kontur blieb unverändert.',
    others_other: '{{count}} dekorative Konturen blieben unverändert.',
    done_one: '{{count}} Kontur auf eine Stärke gebracht: {{detail}}.',
    done_other: '{{count}} Konturen auf eine Stärke gebracht: {{detail}}.',
    noun: {
      runningLine: 'Laufstichlinien',
      beanStitchLine: 'Dreifachstichlinien',
      zigzagLine: 'Zickzacklinien',
      runningBorder: 'Laufstichränder',
      beanStitchBorder: 'Dreifachstichränder',
      zigzagBorder: 'Zickzackränder',
      satinBorder: 'Satinränder',
    },
    typeAdj: {
      running: 'Laufstich',
      triple: 'Dreifachstich',
    },
    typePred: {
      running: 'Laufstich',
      triple: 'Dreifachstich',
    },
  },
}
