/**
 * Words stitch-check findings in German: issues gives short labels, msg the details, rem the
 * advice, and resolve the repair rules and their outcomes. Keys in resolve.rules repeat ids from
 * issues, so both must be renamed together. The suffixes _one and _other follow count: 1 gives "1
 * unfertige Linie wird nicht gestickt", 3 gives "3 unfertige Linien werden nicht gestickt".
 * Clauses are fragments carrying their own leading space or comma. densityOverload and excessTrims
 * stop at {{tail}} without a period, so the inserted text must end the sentence, as denserThan95
 * and forcedTrims do.
 */
export const preflight = {
  issues: {
    'stitch-generation-failed_one': '{{count}} Objekt konnte nicht gestickt werden und fehlt in der Datei',
    'stitch-generation-failed_other':
      '{{count}} Objekte konnten nicht gestickt werden und fehlen in der Datei',
    'long-stitch_one': 'ein Stich ist länger, als die Maschine ihn machen kann',
    'long-stitch_other': 'Stiche sind länger, als die Maschine sie machen kann',
    'coincident-stitches': 'Stiche landen im selben Loch',
    'short-stitch-clusters': 'die Nadel sticht immer wieder an derselben Stelle ein',
    'short-stitches': 'mehr kurze Stiche als ein professionelles Design',
    'density-overload': 'dichter als ein professionelles Design',
    'sewn-twice': 'Objekte werden an derselben Stelle doppelt gestickt',
    'excess-trims': 'mehr Fadenschnitte als ein professionelles Design',
    'unclosed-region_one': '{{count}} offener Bereich wird nicht gestickt',
    'unclosed-region_other': '{{count}} offene Bereiche werden nicht gestickt',
    'unclosed-line_one': '{{count}} unfertige Linie wird nicht gestickt',
    'unclosed-line_other': '{{count}} unfertige Linien werden nicht gestickt',
    'degenerate-region_one': '{{count}} Bereich ist zu klein für einen Stich',
    'degenerate-region_other': '{{count}} Bereiche sind zu klein für einen Stich',
    'fill-cannot-cover_one': '{{count}} Füllung ist zu offen, um den Stoff zu bedecken',
    'fill-cannot-cover_other': '{{count}} Füllungen sind zu offen, um den Stoff zu bedecken',
    'satin-split_one': '{{count}} Satinbereich ist so breit, dass seine Stiche geteilt werden',
    'satin-split_other': '{{count}} Satinbereiche sind so breit, dass ihre Stiche geteilt werden',
    'lettering-too-dense_one': '{{count}} Buchstabenstrich ist dichter als in professionellen Schriftzügen',
    'lettering-too-dense_other':
      '{{count}} Buchstabenstriche sind dichter als in professionellen Schriftzügen',
    'fill-rows-too-short_one': '{{count}} Bereich ist zu klein für eine Tatami-Füllung',
    'fill-rows-too-short_other': '{{count}} Bereiche sind zu klein für eine Tatami-Füllung',
    'long-satin_one': '{{count}} Satinstich ist so lang, dass man daran hängen bleibt',
    'long-satin_other': '{{count}} Satinstiche sind so lang, dass man daran hängen bleibt',
    'satin-too-narrow_one': '{{count}} Satinstreifen ist zu schmal, um das Garn zu halten',
    'satin-too-narrow_other': '{{count}} Satinstreifen sind zu schmal, um das Garn zu halten',
    'out-of-hoop': 'Objekte außerhalb des Stickrahmens',
    'flat-after-puff_one': 'ein flaches Objekt wird durch den Schaumstoff gestickt',
    'flat-after-puff_other': 'flache Objekte werden durch den Schaumstoff gestickt',
    'applique-incomplete_one': 'einer Applikation fehlt der Stoff, das Abschneiden oder das Motiv',
    'applique-incomplete_other': 'Applikationen fehlt der Stoff, das Abschneiden oder das Motiv',
    'outgrown-outline_one': 'eine Kontur passt nicht mehr um das Design',
    'outgrown-outline_other': 'Konturen passen nicht mehr um das Design',
    'stitches-scaled': 'Stiche für eine andere Größe',
    'pattern-left-out_one': 'ein Objekt ist zu schmal für sein Muster',
    'pattern-left-out_other': 'Objekte sind zu schmal für ihr Muster',
    'puff-open-ends_one': '{{count}} 3D-Puff-Streifen, an dessen Enden der Schaumstoff hervorschaut',
    'puff-open-ends_other': '{{count}} 3D-Puff-Streifen, an deren Enden der Schaumstoff hervorschaut',
    'lettering-letters-touch_one': '{{count}} Schriftzug ist so gebogen, dass sich Buchstaben berühren',
    'lettering-letters-touch_other': '{{count}} Schriftzüge sind so gebogen, dass sich Buchstaben berühren',
    'lettering-incomplete_one': '{{count}} Schriftzug ist unvollständig',
    'lettering-incomplete_other': '{{count}} Schriftzüge sind unvollständig',
    'hidden-sewn_one': '{{count}} ausgeblendetes Objekt wird gestickt',
    'hidden-sewn_other': '{{count}} ausgeblendete Objekte werden gestickt',
    'wording-refused_one': '{{count}} eingegebener Text ist nicht im Design',
    'wording-refused_other': '{{count}} eingegebene Texte sind nicht im Design',
    'lettering-too-small_one': '{{count}} Schriftzug ist zu klein zum Lesen',
    'lettering-too-small_other': '{{count}} Schriftzüge sind zu klein zum Lesen',
    'hooping-out-of-field_one': '{{count}} Einspannung hat Stiche außerhalb des Stickfelds',
    'hooping-out-of-field_other': '{{count}} Einspannungen haben Stiche außerhalb des Stickfelds',
    'clustered-needle-holes_one': '{{count}} Objekt häuft Nadellöcher an einer Stelle',
    'clustered-needle-holes_other': '{{count}} Objekte häufen Nadellöcher an einer Stelle',
  },
  // Diese stehen mitten in anderen Sätzen oder an deren Ende.
  clause: {
    density: '{{density}} ({{mm}} mm Abstand)',
    letteringJudged: ' (Schriftzüge aus Satin für sich beurteilt, außer wo sie auf anderem Garn liegen)',
    denserThan95: ', und dichter als 95 % von ihnen ({{p95}}).',
    forcedTrims:
      ' ({{forced}} nicht mitgezählt, bei denen man einen Verbindungsstich sähe, auf blankem Stoff oder quer über fertige Reihen).',
  },
  msg: {
    stitchFailed: '{{name}} konnte nicht gestickt werden und fehlt daher in der exportierten Datei.',
    longStitch_one:
      '{{count, number}} Stich ist länger als {{max}} mm (längster Stich: {{longest}} mm). So weit kann die Maschine den Rahmen zwischen zwei Stichen nicht bewegen.',
    longStitch_other:
      '{{count, number}} Stiche sind länger als {{max}} mm (längster Stich: {{longest}} mm). So weit kann die Maschine den Rahmen zwischen zwei Stichen nicht bewegen.',
    coincidentStitches_one:
      '{{count, number}} Stich landet auf einem anderen (weniger als {{mm}} mm entfernt). Die Nadel sticht zweimal in dasselbe Loch.',
    coincidentStitches_other:
      '{{count, number}} Stiche landen auf einem anderen (weniger als {{mm}} mm entfernt). Die Nadel sticht zweimal in dasselbe Loch.',
    shortStitchClusters:
      '{{pct}} % der Stiche ({{n, number}}) sind kürzer als {{mm}} mm und liegen zu dritt oder mehr direkt hintereinander. In professionellen Designs sind es höchstens {{worst}} %. Die Nadel sticht immer wieder an derselben Stelle ein.',
    shortStitches:
      '{{pct}} % der Stiche sind kürzer als {{mm}} mm ({{n, number}} von {{total, number}}); {{run}} davon liegen direkt hintereinander an einer Stelle. In professionellen Designs sind es meist um {{median}} % und selten mehr als {{p90}} %.',
    densityOverload:
      '{{density}} Stiche pro mm² gestickter Fläche{{lettering}}. Dichter als 75 % der professionell digitalisierten Designs ({{p75}}){{tail}}',
    threadPile:
      'An einer Stelle liegt das Garn {{layers}} Lagen dick, weil Objekte übereinander gestickt werden.',
    tooDense: '{{name}} hat die Dichte {{density}}, obwohl {{usual}} genügt, um den Stoff zu bedecken.',
    sewnTwice_one: 'Ein Objekt liegt genau auf einem gleichen, sodass dasselbe zweimal gestickt wird.',
    sewnTwice_other: '{{count}} Objekte liegen genau auf gleichen, sodass dasselbe mehrmals gestickt wird.',
    excessTrims_one:
      '{{trims}} Fadenschnitte bei {{count}} Farbe ({{ratio}} je Farbe); professionelle Designs haben meist um {{median}} je Farbe, und drei von vier bleiben unter {{p75}}{{tail}}',
    excessTrims_other:
      '{{trims}} Fadenschnitte bei {{count}} Farben ({{ratio}} je Farbe); professionelle Designs haben meist um {{median}} je Farbe, und drei von vier bleiben unter {{p75}}{{tail}}',
    unclosedRegion: '{{name}} ist nicht geschlossen und wird daher weder gestickt noch exportiert.',
    unclosedLine: '{{name}} ist nur halb gezeichnet und wird daher weder gestickt noch exportiert.',
    degenerateRegion: '{{name}} misst nur {{area}} mm². Zu klein für einen Stich.',
    fillCannotCoverColumn:
      '{{name}}: Bei einer Satindichte von {{density}} bleiben {{pitch}} mm zwischen den Stichen. Das ist breiter als das Garn (~0,38 mm), das den Stoff so nicht bedecken kann.',
    fillCannotCoverRegion:
      '{{name}} ({{sewType}}): Bei einer Dichte von {{density}} bleiben {{pitch}} mm zwischen den Reihen. Das ist breiter als das Garn, das sie bedecken soll, sodass der Stoff durchscheint.',
    letteringTooDense:
      '{{name}}: Die Satindichte {{density}} ist höher als in professionellen Schriftzügen. Bei {{width}} mm breiten Strichen ist dort {{pro}} üblich.',
    fillRowsTooShort:
      '{{name}}: {{pct}} % der Füllreihen sind kürzer als {{rows}} Stich ({{mm}} mm). Der Bereich ist zu klein für eine Tatami-Füllung.',
    satinSplit:
      'Die Satinstiche von {{name}} müssten {{widest}} mm lang sein, länger als der eingestellte „Max. Stich“ von {{cap}} mm. Daher wird jeder geteilt, und in der Mitte bleibt eine Linie von Nadelstichen zu sehen.',
    longSatin: '{{name}} hat Satinstiche von bis zu {{longest}} mm Länge. Daran bleibt man leicht hängen.',
    satinTooNarrowColumn:
      '{{name}} ist auf {{pct}} % der Länge schmaler als {{min}} mm. Zu schmal, als dass der Stoff das Garn halten könnte.',
    satinTooNarrowRegion:
      '{{name}} wird als Satin gestickt, und auf {{pct}} % der Reihen sind die Stiche kürzer als {{min}} mm. Zu schmal, als dass der Stoff das Garn halten könnte.',
    flatAfterPuff_one:
      '{{name}} wird erst gestickt, wenn der Schaumstoff liegt, und sticht daher durch ihn hindurch.',
    flatAfterPuff_other:
      '{{count}} flache Objekte werden erst gestickt, wenn der Schaumstoff liegt, und stechen daher durch ihn hindurch.',
    fabricNotLaid:
      '{{name}} gehört zu einer Applikation, deren Stoff nie aufgelegt wird: Es fehlt die Linie, die seinen Platz zeigt, oder der Stopp danach.',
    fabricNotCut:
      'Der Stoff, der auf {{name}} gelegt wird, wird vor dem Rand nicht abgeschnitten: Die Schnittlinie fehlt, kommt zu spät oder hat keinen Stopp.',
    sewnUnderFabric: '{{name}} wird gestickt, bevor Stoff darüber gelegt wird: Davon sieht niemand etwas.',
    outgrownOutline_one:
      '{{name}} wurde um das Design gelegt, wie es vorher war. Jetzt liegt ein Objekt quer über der Kontur.',
    outgrownOutline_other:
      '{{count}} Konturen wurden um das Design gelegt, wie es vorher war. Jetzt liegt ein Objekt quer darüber.',
    stitchesScaled:
      'Stiche einer Stickdatei oder eines Fotos wurden um {{percent}} % skaliert. Sie werden nie neu berechnet und liegen deshalb lockerer oder dichter.',
    patternLeftOut_one: '{{name}} ist zu klein für das Muster und wird deshalb als einfache Linie gestickt.',
    patternLeftOut_other:
      '{{count}} Objekte sind zu klein für ihr Muster und werden deshalb als einfache Linien gestickt.',
    puffOpenEnds:
      '{{name}} wird ohne verschlossene Enden über Schaumstoff gestickt, der dort hervorschauen kann.',
    lettersTouch: 'Die Verformung von „{{text}}“ biegt die Buchstaben ineinander: {{pairs}} berühren sich.',
    missingLetters: '„{{text}}“ wird ohne {{chars}} gestickt, denn das gibt es in {{font}} nicht.',
    hiddenSewn_one: 'Ein Objekt ist auf der Arbeitsfläche ausgeblendet, wird aber trotzdem gestickt.',
    hiddenSewn_other:
      '{{count}} Objekte sind auf der Arbeitsfläche ausgeblendet, werden aber trotzdem gestickt.',
    newWording: '„{{wording}}“ ist nicht im Design.',
    refusedWording: '„{{wording}}“ ist nicht im Design: Dort steht noch „{{text}}“.',
    smallLettering:
      'Der Schriftzug „{{text}}“ ist nur {{height}} mm hoch. Seine Striche laufen zusammen, und niemand kann ihn lesen.',
    outOfHoop_one: 'Ein Objekt ragt über den Stickrahmen hinaus und wird nicht gestickt.',
    outOfHoop_other:
      '{{count}} Objekte ragen über den Stickrahmen ({{hoop}}) hinaus und werden nicht gestickt.',
    outOfHoopMulti_one: 'Ein Objekt ragt über jede Einspannung hinaus und wird nicht gestickt.',
    outOfHoopMulti_other:
      '{{count}} Objekte ragen über jede Einspannung ({{layout}}) hinaus und werden nicht gestickt.',
    hoopingOutOfField_one:
      'In Einspannung {{number}} läge {{count}} Stich außerhalb des Stickfelds ({{field}}).',
    hoopingOutOfField_other:
      'In Einspannung {{number}} lägen {{count, number}} Stiche außerhalb des Stickfelds ({{field}}).',
    clusteredHoles:
      'In {{name}} liegen {{n}} Nadelstiche in einem Kreis von {{mm}} mm (nur die Deckstiche, ohne den Rand). So viele Löcher an einer Stelle zerschneiden den Stoff, denn Nadel und Garn sind zusammen etwa 0,3 mm dick.',
    wornHole: 'Die Nadel geht {{n}} Mal durch dasselbe Loch und zerschneidet dort den Stoff.',
  },
  rem: {
    stitchFailed:
      'Zeichnen Sie es neu, vereinfachen oder löschen Sie es. Die Stichberechnung meldet: {{detail}}',
    longStitch:
      'Längere Stiche teilt die App sonst von selbst. Dass Sie dies sehen, ist ein Fehler des Programms. Bitte melden Sie es.',
    coincidentStitches:
      'Das ist ein Fehler des Programms, kein Problem des Designs: In professionellen Dateien kommt es praktisch nicht vor. Bitte melden Sie es.',
    longStitchImported:
      'Diese Stiche stammen aus einer Stickdatei und wachsen mit dem Design. Bringen Sie das Design näher an die Größe, für die es gemacht wurde, oder löschen Sie sie und zeichnen Sie diesen Teil neu.',
    coincidentStitchesImported:
      'Diese Stiche stammen aus einer Stickdatei und werden so gestickt, wie sie sind. Einzelne schaden nicht; wo es viele sind, zeichnen Sie diesen Teil neu.',
    shortStitchClusters:
      'Ein einzelner kurzer Stich zwischen normalen ist in Ordnung: eine Wende oder ein Schritt um eine Ecke. Eine Serie davon bedeutet, dass die Nadel auf der Stelle tritt. Dabei reißt das Garn, und der Stoff wird perforiert.',
    shortStitches:
      'Diese Stiche liegen in so schmalen Bereichen, dass eine Füllreihe dort nur einen Stich lang ist. Dafür eignet sich meist ein Satinstreifen besser als eine Tatami-Füllung.',
    densityOverload:
      'Zu viel Dichte lässt sich nach dem Sticken nicht mehr beheben: Sie kräuselt leichten Stoff, perforiert ihn und lässt das Garn reißen. Verringern Sie die Dichte der Füllungen, oder suchen Sie nach Bereichen, die übereinanderliegen.',
    densityOverloadImported:
      'Diese Stiche stammen aus einer Stickdatei, und jeder bleibt erhalten, wenn sich die Größe ändert: Kleiner heißt dichter. Bringen Sie das Design näher an die Größe, für die es gemacht wurde, oder zeichnen Sie es neu.',
    threadPile:
      'So viel Garn verbiegt Nadeln und macht den Stoff bretthart. Schalten Sie „Überlappungen automatisch entfernen“ ein, damit Verdecktes nicht gestickt wird, oder löschen Sie, was niemand sieht.',
    threadPileCrossing:
      'So viel Garn verbiegt Nadeln und macht den Stoff bretthart. Von selbst wird nichts davon ausgelassen: Rücken Sie eines dieser Objekte zur Seite, machen Sie es kleiner, oder löschen Sie es.',
    sewnTwice:
      'So viel Garn macht den Stoff steif, und Nadeln können brechen. Löschen Sie die Kopien, oder rücken Sie sie zur Seite.',
    excessTrims:
      'Jeder Fadenschnitt kostet Zeit, und bei jedem kann etwas schiefgehen. Führen Sie „Farbwechsel verringern“ aus: Es ordnet Objekte gleicher Farbe so, dass aus den Lücken Verbindungsstiche statt Fadenschnitte werden. Was danach noch bleibt, lässt sich durch keine Reihenfolge vermeiden: Ein Verbindungsstich wäre dort auf dem Stoff zu sehen.',
    excessTrimsNoTravel:
      'Die Verbindungsstiche sind ausgeschaltet. Deshalb wird zwischen allen Objekten abgeschnitten, wie auch immer die Farben geordnet sind. Schalten Sie „Verbindungsstiche“ ein (unter „Übergänge“) und führen Sie dann „Farbwechsel verringern“ aus: Es ordnet Objekte gleicher Farbe so, dass aus den Lücken Verbindungsstiche statt Fadenschnitte werden.',
    unclosedRegion:
      'Vervollständigen Sie den Bereich mit „Form schließen“ in der Symbolleiste, oder löschen Sie ihn, wenn er nur halb gezeichnet ist.',
    unclosedLine: 'Beenden Sie die Linie mit „Form schließen“ in der Symbolleiste, oder löschen Sie sie.',
    degenerateRegion:
      'Meist ist es ein Pünktchen, das beim Nachzeichnen übrig geblieben ist. Löschen Sie es, oder verschmelzen Sie es mit dem angrenzenden Bereich.',
    fillCannotCover:
      'Erhöhen Sie die Dichte auf mindestens {{floor}} ({{pitchFloor}} mm Reihenabstand). Erst dann ist der Stoff bedeckt.',
    tooDense:
      'So viel Garn macht den Stoff steif und kann ihn zerschneiden. Senken Sie die Dichte auf etwa {{usual}}.',
    letteringTooDense:
      'Zu dichter Satin häuft Garn auf Garn, macht den Buchstaben steif und kann den Stoff zerschneiden. Senken Sie die Dichte auf etwa {{pro}}.',
    fillRowsTooShort:
      'Wo so kurze Reihen wenden, sticht die Nadel zweimal an derselben Stelle ein. Für einen Bereich dieser Größe eignet sich ein Satinstreifen (oder die Stichart Satin), der ihn mit einem Stich überspannt.',
    satinSplit: 'Ein so breiter Bereich wird besser als Füllung gestickt.',
    longSatin:
      'Ab etwa {{max}} mm hält nichts mehr die Mitte eines Satinstichs fest. Nehmen Sie für diesen Bereich eine Füllung, oder teilen Sie den Streifen.',
    satinTooNarrow:
      'Unter etwa {{min}} mm findet ein Satinstreifen keinen Halt: Beide Kanten landen in denselben Löchern, und das Garn lässt sich einfach herausziehen. Verbreitern Sie ihn, oder löschen Sie ihn, wenn er aus einem nachgezeichneten Bild stammt: So schmal ist er fast sicher ein Nebenprodukt und gehört nicht zum Bild.',
    letteringTooSmall:
      'Ein so kleiner Teil eines Buchstabens kann sein Garn nicht halten. Vergrößern Sie den Schriftzug, oder wählen Sie eine fettere Schriftart.',
    flatAfterPuff:
      'Sticken Sie 3D-Puff zuletzt: „3D-Puff zuletzt sticken“ im Werkzeug „3D-Puff“ verschiebt alle 3D-Puff-Objekte an das Ende der Stickreihenfolge.',
    appliqueIncomplete:
      'Machen Sie rückgängig, was sie entfernt hat. Oder löschen Sie auch die übrigen Konturen dieser Applikation, und legen Sie sie neu an.',
    sewnUnderFabric: 'Sticken Sie es, nachdem der Stoff aufgelegt ist, oder löschen Sie es.',
    outgrownOutline:
      'Löschen Sie, was nicht mehr passt, und legen Sie es neu an. Ränder, Ringe, Heftrahmen und Netze passen sich weder einem neuen Text noch einem anderen Platz an.',
    stitchesScaled:
      'Ändern Sie ihre Größe um höchstens 10 %. Ein Foto kann in jeder Größe neu gestickt werden: Rechtsklick darauf › Fotostickerei bearbeiten…',
    patternLeftOut: 'Machen Sie das Design größer, oder wählen Sie für so kleine Teile einen anderen Stich.',
    puffOpenEnds:
      'Schalten Sie „Enden verschließen“ im Werkzeug „3D-Puff“ ein, es sei denn, ein anderer Streifen bedeckt diese Enden.',
    lettersTouch:
      'Verringern Sie die Stärke, vergrößern Sie den Buchstabenabstand, oder machen Sie die Buchstaben schmaler, bis sie frei stehen.',
    missingLetters: 'Wählen Sie eine Schriftart, die alle Zeichen des Textes hat, oder ändern Sie den Text.',
    hiddenSewn:
      'Löschen Sie, was nicht gestickt werden soll, oder zeigen Sie alles wieder an: Rechtsklick auf die Arbeitsfläche › Alles Ausgeblendete anzeigen.',
    refusedWording: '{{reason}}',
    smallLettering:
      'Machen Sie ihn mindestens {{least}} mm hoch, oder wählen Sie eine Schriftart, die in einfachen Linien gestickt wird, etwa Run.',
    outOfHoop:
      'Passen Sie die Größe des Designs an, wählen Sie einen größeren Stickrahmen, oder teilen Sie das Design auf mehrere Einspannungen auf.',
    besideHoop:
      'Das Design passt hinein, liegt aber nicht ganz im Stickrahmen. Verschieben Sie es, oder lassen Sie es mit „Beheben“ zentrieren.',
    outOfHoopMulti:
      'Verschieben Sie es in die Einspannungen, oder legen Sie die Einspannungen unter „Design aufteilen“ neu an.',
    hoopingOutOfField:
      'Meist ist es ein Schriftzug oder eine Applikation, zu groß für eine Einspannung: Diese werden nie zerschnitten. Verkleinern oder verschieben Sie das Objekt, oder legen Sie die Einspannungen unter „Design aufteilen“ neu an.',
    clusteredHoles:
      'Bei den Sticharten „Radial“, „Spirale“ und „Musterfüllung“ treffen sich die Reihen in einem Punkt, und in kleinen oder schmalen Teilen häufen sich dort die Nadelstiche. Sticken Sie einen so kleinen Teil als Füllung oder Satin, oder vergrößern Sie ihn.',
    wornHole: 'Meist treffen sich dort Linien und Spitzen. Lassen Sie einige davon etwas früher enden.',
  },
  resolve: {
    label_one: 'Problem der Stickprüfung beheben',
    label_other: 'Probleme der Stickprüfung beheben',
    rules: {
      'clustered-needle-holes':
        'Die Stichart wählen Sie selbst: Füllung oder Satin verteilt die Nadelstiche eines so kleinen Teils.',
      'flat-after-puff':
        'Die Stickreihenfolge bestimmen Sie selbst: „3D-Puff zuletzt sticken“ im Werkzeug „3D-Puff“ verschiebt alle 3D-Puff-Objekte in einem Schritt ans Ende.',
      'satin-too-narrow':
        'Verbreitert jeden Satin dort, wo er schmaler ist, auf 0,9 mm. So breit bleiben auch die dünnsten Striche von Schriftzügen.',
      'degenerate-region':
        'Ist es ein i-Punkt oder ein Punkt am Satzende, wird er in Satin gestickt, so klein es geht. Ein verirrtes Pünktchen wird gelöscht.',
      'fill-cannot-cover': 'Erhöht die Dichte auf das Mindestmaß, bei dem der Stoff gerade noch bedeckt ist.',
      'lettering-too-dense':
        'Senkt die Dichte auf den höchsten Wert, den professionelle Schriftzüge dieser Breite verwenden.',
      'long-satin': 'Teilt den Satin bei {{mm}} mm, der Standardeinstellung der App.',
      'unclosed-region': 'Schließt die Form so, wie sie gezeichnet wurde.',
      'unclosed-line': 'Beendet die Linie so, wie sie gezeichnet wurde.',
      'fill-rows-too-short':
        'Stickt jede kleine Füllung als Satin, wo auch „Ein Bild digitalisieren“ Satin wählen würde; Ringe und gebogene Striche bleiben Ihnen überlassen.',
      'sewn-twice': 'Löscht die Kopien. Von jedem Objekt bleibt eines.',
      'excess-trims':
        'Führt „Farbwechsel verringern“ aus. Es verschiebt nie ein Objekt über eines, das es verdeckt.',
      'short-stitch-clusters':
        'Führt „Kleinststiche verlängern“ für die Objekte aus, bei denen die Nadel an derselben Stelle einsticht.',
      'short-stitches':
        'Führt „Kleinststiche verlängern“ für die Objekte aus, bei denen die Nadel an derselben Stelle einsticht.',
      'density-overload': 'Senkt die Dichte zu dichter Objekte auf das übliche Maß, nie tiefer.',
      'stitch-generation-failed': 'Vereinfacht die Kontur, damit sie sich sticken lässt.',
      'out-of-hoop':
        'Zentriert das Design im Stickrahmen, wenn es hineinpasst. Ein größeres Design verkleinern Sie selbst, oder Sie teilen es auf mehrere Einspannungen auf.',
      'hooping-out-of-field':
        'Ändern Sie das Layout unter „Design aufteilen“: Verschieben Sie eine Trennlinie, oder lassen Sie es mit „Möglichst wenige Einspannungen“ neu anlegen.',
      'long-stitch':
        'Ein Fehler des Programms, keine Einstellung. „Beheben“ kann daran nichts ändern. Bitte melden Sie es.',
      'coincident-stitches':
        'Ein Fehler des Programms, keine Einstellung. „Beheben“ kann daran nichts ändern. Bitte melden Sie es.',
    },
    done: {
      closedShapes_one: '{{count}} Form wurde wie gezeichnet geschlossen.',
      closedShapes_other: '{{count}} Formen wurden wie gezeichnet geschlossen.',
      deletedSmallShapes_one: '{{count}} Form mit weniger als drei Punkten wurde gelöscht.',
      deletedSmallShapes_other: '{{count}} Formen mit weniger als drei Punkten wurden gelöscht.',
      finishedLines_one: '{{count}} Linie wurde wie gezeichnet beendet.',
      finishedLines_other: '{{count}} Linien wurden wie gezeichnet beendet.',
      deletedOnePointLines_one: '{{count}} Linie mit einem einzigen Punkt wurde gelöscht.',
      deletedOnePointLines_other: '{{count}} Linien mit einem einzigen Punkt wurden gelöscht.',
      madeDots_one:
        '{{count}} Punkt eines Schriftzugs wurde zum kleinsten Satinpunkt, der sich noch sticken lässt.',
      madeDots_other:
        '{{count}} Punkte von Schriftzügen wurden zum kleinsten Satinpunkt, der sich noch sticken lässt.',
      deletedSpecks_one: '{{count}} Pünktchen, das zu keinem Objekt oder Wort gehörte, wurde gelöscht.',
      deletedSpecks_other: '{{count}} Pünktchen, die zu keinem Objekt oder Wort gehörten, wurden gelöscht.',
      deletedCopies_one: '{{count}} Objekt gelöscht, das auf einem gleichen lag.',
      deletedCopies_other: '{{count}} Objekte gelöscht, die auf gleichen lagen.',
      widenedColumns_one: '{{count}} Satinstreifen wurde an schmaleren Stellen auf 0,9 mm verbreitert.',
      widenedColumns_other: '{{count}} Satinstreifen wurden an schmaleren Stellen auf 0,9 mm verbreitert.',
      widenedRegions_one: '{{count}} Satinbereich wurde auf 0,9 mm verbreitert.',
      widenedRegions_other: '{{count}} Satinbereiche wurden auf 0,9 mm verbreitert.',
      textStrokesBack: 'Wird der Text erneut bearbeitet, kehren seine dünnen Striche zurück.',
      raisedToFloor_one: 'Die Dichte von {{count}} Objekt wurde auf das Mindestmaß erhöht.',
      raisedToFloor_other: 'Die Dichte von {{count}} Objekten wurde auf das Mindestmaß erhöht.',
      loweredLettering_one:
        'Die Dichte von {{count}} Buchstabenstrich wurde auf das professionelle Maß gesenkt.',
      loweredLettering_other:
        'Die Dichte von {{count}} Buchstabenstrichen wurde auf das professionelle Maß gesenkt.',
      splitSatins_one: '{{count}} Satinobjekt wurde bei {{mm}} mm geteilt.',
      splitSatins_other: '{{count}} Satinobjekte wurden bei {{mm}} mm geteilt.',
      simplifiedOutlines_one: '{{count}} Kontur wurde vereinfacht.',
      simplifiedOutlines_other: '{{count}} Konturen wurden vereinfacht.',
      turnedRows_one: 'Die Reihen von {{count}} Füllung wurden gedreht und sind jetzt länger.',
      turnedRows_other: 'Die Reihen von {{count}} Füllungen wurden gedreht und sind jetzt länger.',
      sewedSmallFills_one: '{{count}} kleine Füllung wird jetzt als Satin gestickt.',
      sewedSmallFills_other: '{{count}} kleine Füllungen werden jetzt als Satin gestickt.',
      broughtBack_one: '{{count}} Objekt war zu dicht und hat jetzt wieder die übliche Dichte.',
      broughtBack_other: '{{count}} Objekte waren zu dicht und haben jetzt wieder die übliche Dichte.',
      leftOutHidden:
        '„Überlappungen automatisch entfernen“ ist jetzt eingeschaltet: Verdecktes wird nicht mehr gestickt.',
      reorderedSewing:
        'Die Stickreihenfolge wurde so geändert, dass wo möglich Verbindungsstiche statt Fadenschnitte entstehen.',
      centred: 'Das Design wurde im Stickrahmen zentriert.',
      centredMulti: 'Das Design wurde in seinen Einspannungen zentriert.',
    },
    left: {
      keptSmallShapes_one:
        '{{count}} kleine Form blieb unverändert (als Rand gestickt, importierte Stiche oder zu klein zum Vergrößern).',
      keptSmallShapes_other:
        '{{count}} kleine Formen blieben unverändert (als Rand gestickt, importierte Stiche oder zu klein zum Vergrößern).',
      couldNotWiden_one:
        '{{count}} Satinobjekt ließ sich nicht verbreitern, ohne ein neues Problem zu verursachen.',
      couldNotWiden_other:
        '{{count}} Satinobjekte ließen sich nicht verbreitern, ohne ein neues Problem zu verursachen.',
      wouldRaiseAtFloor_one: '{{count}} Objekt würde bei dieser Dichte ein neues Problem verursachen.',
      wouldRaiseAtFloor_other: '{{count}} Objekte würden bei dieser Dichte ein neues Problem verursachen.',
      leftAsFill_one:
        '{{count}} Bereich blieb eine Füllung: Er ist nicht klein genug für Satin (irgendwo eine lange Reihe, ein Ring oder ein gebogener Strich; „In Satinstreifen umwandeln“ macht aus einem Strich einen Streifen).',
      leftAsFill_other:
        '{{count}} Bereiche blieben Füllungen: Sie sind nicht klein genug für Satin (irgendwo eine lange Reihe, ein Ring oder ein gebogener Strich; „In Satinstreifen umwandeln“ macht aus einem Strich einen Streifen).',
      densityLeft:
        'Der Rest liegt am Design selbst, nicht an einer Einstellung: Objekte liegen übereinander, jedes Objekt hat einen Rand, oder es gibt viele schmale Satinobjekte. Mit noch weniger Dichte würde der Stoff durchscheinen.',
      denseAsLaid:
        'Eine Stickdatei hat in jeder Größe gleich viele Stiche: Je kleiner sie ist, desto dichter liegen sie. Machen Sie sie größer, oder öffnen Sie die Datei noch einmal und wählen Sie „Design neu aufbauen“.',
      trimsForced:
        'Der Rest ist unvermeidlich: Objekte, die andere bedecken, müssen nach ihnen gestickt werden, und wo man einen Verbindungsstich sähe, wird abgeschnitten.',
      tooBigMulti:
        'Das Design misst {{w}} × {{h}} mm, mehr, als seine Einspannungen abdecken. Legen Sie sie unter „Design aufteilen“ neu an.',
      tooBigHoop:
        'Das Design misst {{w}} × {{h}} mm und ist größer als der Stickrahmen ({{hoop}}). Wählen Sie einen größeren Stickrahmen, verkleinern Sie es („An Stickrahmen anpassen“), oder teilen Sie es auf mehrere Einspannungen auf.',
      shortStitchesRemedy:
        'Diese Stiche entstehen in sehr schmalen Füllungen. Sie verteilen sich auf viele Objekte, daher kann „Beheben“ sie nicht verlängern. Ein Satinstreifen hat keine solchen Stiche („In Satinstreifen umwandeln“).',
      nothingToChange: 'Hier ließ sich nichts ändern, ohne dass ein neues Problem entsteht.',
      stillThere: 'Nach der Änderung noch vorhanden.',
      yours: 'Das können nur Sie selbst beheben.',
    },
    rolledBack: {
      raisedNew: 'Bei dem Versuch entstand ein neues Problem ({{labels}}). Daher wurde nichts geändert.',
      noClear: 'Das Problem wäre trotz des Versuchs geblieben. Daher ist Ihr Design, wie es war.',
    },
  },
}
