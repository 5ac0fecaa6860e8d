export const puff = {
  notSatin:
    "Ce n'est pas du satin : seuls les points de satin découpent la mousse, et les remplissages et les lignes ne peuvent donc pas se gonfler",
  applique: 'Un appliqué coud sa propre séquence et ne peut pas se gonfler',
  imported: "Les points importés sont cousus tels qu'ils ont été créés et ne peuvent pas se gonfler",
  open: 'Une ligne ouverte ne peut pas se gonfler',
  narrow:
    "Partie la plus étroite : {{lo}} mm ; en dessous de {{min}} mm, la mousse s'arrache de dessous le satin",
  wideColumn:
    'Partie la plus large : {{hi}} mm ; au-delà de {{max}} mm, la mousse remonte entre les longs points',
  sharpTurn:
    "Virage serré ({{worst}}°) : les points se tassent à l'intérieur et réduisent la mousse en miettes. Arrondissez-le, ou coupez la colonne à cet endroit",
  wideRegion:
    'Point le plus long : {{longest}} mm ; au-delà de {{max}} mm, la mousse remonte entre les points',
  sharpPoint_one:
    '{{count}} pointe aiguë : la mousse se déchire sur une pointe de moins de {{deg}}°. Émoussez-la',
  sharpPoint_other:
    '{{count}} pointes aiguës : la mousse se déchire sur une pointe de moins de {{deg}}°. Émoussez-les',
  smallCounter_one: '{{count}} creux de moins de {{min}} mm de large : la mousse le comble',
  smallCounter_other: '{{count}} creux de moins de {{min}} mm de large : la mousse les comble',
  noCaps:
    "Une zone de satin n'a pas d'extrémités à fermer : là où ses points finissent sur un bord, la mousse peut se voir. Une colonne de satin ferme les siennes",
}
