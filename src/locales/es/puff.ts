/**
 * Gives the Spanish reasons why a shape cannot take puff foam, or where the foam would show, tear
 * or come loose. The texts for non-satin, appliqué, imported and open shapes refuse outright and
 * take no values, while the measured ones put the shape's own figure beside the limit it passed.
 * With lo 1,2 and min 2, the narrow text reads "Parte más estrecha: 1,2 mm; con menos de 2 mm…".
 * The last hint quotes the command «Columna de satén», so that wording has to match the command's
 * label.
 */
export const puff = {
  notSatin:
    'No es satén: son las puntadas de satén las que cortan la espuma, así que los rellenos y las líneas no admiten puff',
  applique: 'Un aplique borda su propia secuencia y no admite puff',
  imported: 'Las puntadas importadas se bordan tal como se hicieron y no admiten puff',
  open: 'Una línea abierta no admite puff',
  narrow:
    'Parte más estrecha: {{lo}} mm; con menos de {{min}} mm, el satén no sujeta la espuma y esta se suelta',
  wideColumn:
    'Parte más ancha: {{hi}} mm; por encima de {{max}} mm, la espuma asoma entre las puntadas largas',
  sharpTurn:
    'Curva cerrada ({{worst}}°): las puntadas se amontonan en el lado interior y desmenuzan la espuma. Redondéala o divide ahí la columna',
  wideRegion:
    'Puntada más larga: {{longest}} mm; por encima de {{max}} mm, la espuma asoma entre las puntadas',
  sharpPoint_one: '{{count}} punta afilada: la espuma se rasga en las puntas de menos de {{deg}}°. Achátala',
  sharpPoint_other:
    '{{count}} puntas afiladas: la espuma se rasga en las puntas de menos de {{deg}}°. Achátalas',
  smallCounter_one: '{{count}} hueco de letra de menos de {{min}} mm de ancho: la espuma lo rellena',
  smallCounter_other: '{{count}} huecos de letra de menos de {{min}} mm de ancho: la espuma los rellena',
  noCaps:
    'En los extremos de las puntadas puede verse la espuma. Para taparla también ahí, dibuja la forma con «Columna de satén»',
}
