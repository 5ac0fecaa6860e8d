export const fabrics = {
  // Was vor dem Doppelpunkt steht, ist der kurze Name.
  wovenLabel: 'Webware: Baumwolle, Denim (Standard)',
  knitLabel: 'Maschenware: T-Shirt-Jersey, Piqué, Stretch',
  fleeceLabel: 'Fleece & Sweatshirt',
  towelLabel: 'Handtuch & Frottee',
  capLabel: 'Kappen: verstärkte Front',
  leatherLabel: 'Leder & Kunstleder',
  sheerLabel: 'Feine Stoffe: Seide, Organza, Voile',

  // Diese stehen hinter „für“.
  wovenName: 'Webware',
  knitName: 'Maschenware',
  fleeceName: 'Fleece',
  towelName: 'Frottee',
  capName: 'eine Kappe',
  leatherName: 'Leder',
  sheerName: 'feine Stoffe',

  wovenAdvice:
    'Die Standardeinstellungen der App: Zugausgleich {{pull}} mm, Zickzack-Unterlage, übliche Stichlängen. Reißvlies für feste Baumwolle, Köper und Denim; Schneidvlies für leichte Hemdenstoffe.',
  knitAdvice:
    'Zugausgleich {{pull}} mm und eine Raster-Unterlage gegen die Dehnung; Satinstiche werden spätestens bei {{cap}} mm geteilt, damit sie nicht hängen bleiben. Auf Maschenware immer Schneidvlies, auf Piqué dazu wasserlösliche Folie obenauf.',
  fleeceAdvice:
    'Zugausgleich {{pull}} mm, eine Raster-Unterlage, Satin spätestens bei {{cap}} mm geteilt. Schneidvlies und wasserlösliche Folie obenauf, damit die Stiche nicht im Flor versinken; „Flor niederhalten“ (Reparaturwerkzeuge) legt ein Netz, das ihn flach drückt.',
  towelAdvice:
    'Füllungen und Satinbereiche {{percent}} % dichter, damit die Schlingen darunter bleiben, Zugausgleich {{pull}} mm, eine Raster-Unterlage. Immer wasserlösliche Folie obenauf; „Flor niederhalten“ (Reparaturwerkzeuge) drückt den Flor unter Schriftzügen flach.',
  capAdvice:
    'Zugausgleich {{pull}} mm für die gewölbte Front, die übliche Unterlage. Von der Mitte nach außen sticken: „Kappen-Reihenfolge“ (Reparaturwerkzeuge) ordnet das Design so.',
  leatherAdvice:
    'Weniger und längere Stiche, damit das Leder an den Nadellöchern nicht einreißt: Füllungen {{percent}} % leichter mit {{fillStitch}} mm langen Stichen, Satin erst über {{cap}} mm geteilt, eine einfache Unterlage, Zugausgleich {{pull}} mm, Laufstiche mit {{lineStitch}} mm. Ledernadel, Reißvlies.',
  sheerAdvice:
    '{{percent}} % weniger Garn in Füllungen und Satin und eine einfache Unterlage, damit sich der leichte Stoff nicht kräuselt. Auswaschbares Vlies.',

  undoStep: 'Stoff: {{label}}',
  setUp_one: '{{count}} Objekt für {{name}} eingerichtet.',
  setUp_other: '{{count}} Objekte für {{name}} eingerichtet.',
  ready: 'Schon für {{name}} eingerichtet.',
  othersReady_one: '{{count}} weiteres war es schon.',
  othersReady_other: '{{count}} weitere waren es schon.',
  capsKept_one: 'Bei {{count}} Satinobjekt bleibt der eingestellte „Max. Stich“ ({{lengths}}).',
  capsKept_other: 'Bei {{count}} Satinobjekten bleibt der eingestellte „Max. Stich“ ({{lengths}}).',

  left_one: '{{count}} bleibt unverändert: {{items}}.',
  left_other: '{{count}} bleiben unverändert: {{items}}.',
  leftImported_one: 'importierte Stiche (werden so gestickt, wie sie sind)',
  leftImported_other: '{{count}} Objekte mit importierten Stichen (werden so gestickt, wie sie sind)',
  leftKnockdown_one: '{{count}} Flornetz (liegt unter dem Design)',
  leftKnockdown_other: '{{count}} Flornetze (liegen unter dem Design)',
  leftApplique_one: '{{count}} Applikation (behält ihren eigenen Deckstich)',
  leftApplique_other: '{{count}} Applikationen (behalten ihren eigenen Deckstich)',
  leftLettering_one: '{{count}} Schriftzug (behält seine eigenen Einstellungen)',
  leftLettering_other: '{{count}} Schriftzüge (behalten ihre eigenen Einstellungen)',
  leftLine_one: '{{count}} Linie (ein Stoff stellt Füllungen und Satin ein)',
  leftLine_other: '{{count}} Linien (ein Stoff stellt Füllungen und Satin ein)',
  leftUnsewn_one: '{{count}} nicht gestickt (nichts einzustellen)',
  leftUnsewn_other: '{{count}} nicht gestickt (nichts einzustellen)',
  leftTexture_one: '{{name}} (eine Struktur ohne Reihenabstand)',
  leftTexture_other: '{{name}} ×{{count}} (eine Struktur ohne Reihenabstand)',

  // Die Tabelle aller Voreinstellungen: Die Texte eines Feldes folgen einander mit Kommas.
  standard: 'Standard',
  fillsBy: 'Füllungen {{change}}',
  satinsBy: 'Satin {{change}}',
  millimetres: '{{mm}} mm',
  fillStitches: 'Füllstiche {{mm}} mm',
  satinsSplit: 'Satin ab {{mm}} mm geteilt',
  linesAtLeast: 'Laufstiche mindestens {{mm}} mm',
}
