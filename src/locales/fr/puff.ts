/**
 * Explains in French why a shape cannot be raised with foam, or where the foam would tear, crumble
 * or show. The warnings about size set a measured value against its limit, such as "lo" against
 * "min" and "hi" against "max", so the two names must not be swapped. The texts for points and
 * counters come in two plural forms, picked by "count". French takes the singular for 0 as well as
 * 1, and the plural from 2 on.
 */
export const puff = {
  notSatin:
    "Ce n'est pas du satin : seuls les points de satin découpent la mousse, et les remplissages et les lignes ne peuvent donc pas être en relief",
  applique: 'Un appliqué a sa propre séquence et ne peut pas être en relief',
  imported: "Les points importés sont brodés tels qu'ils ont été créés et ne peuvent pas être en relief",
  open: 'Une ligne ouverte ne peut pas être en relief',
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
    'La mousse peut dépasser au bout des points de cette zone de satin. Pour la couvrir aussi là, redessinez la forme en colonne de satin',
}
