/**
 * Holds the Spanish wording for three whole-design sewing tools, from their names and tips through
 * the states that block them to the result line. Result lines are built from finished pieces:
 * branchCount and objectCount first become phrases such as "2 series" and "5 objetos", which then
 * fill branches and objects in readout.autoBranch. One sentence can follow only one count for its
 * plural, hence the two steps. withTime wraps a completed result as done and adds the time before
 * and after. The forms without a suffix are the fallback when a plural category has no text of its
 * own.
 */
export const sewPath = {
  tools: {
    smartPath: 'Optimizar el recorrido',
    autoBranch: 'Unir sin cortes',
    optimizeColours: 'Reducir cambios de hilo',
  },
  tips: {
    smartPath:
      'Optimizar el recorrido. Todo el diseño: cada color se borda seguido, y los objetos se ordenan y reciben el inicio y el final con los que hay menos cortes y los saltos son más cortos. Los enlaces quedan ocultos bajo el hilo que aún falta por bordar. Nunca empeora lo que hace «Reducir cambios de hilo». Lo unido sin cortes sigue junto. Se puede deshacer.',
    autoBranch:
      'Unir sin cortes. Los objetos de un mismo color que se tocan (o a los que llega un enlace oculto) forman una serie: se ordenan y se les da inicio y final para que el hilo pase por debajo de lo que aún falta por bordar, sin cortes dentro. Actúa sobre los objetos seleccionados o, si no hay ninguno, sobre todo el diseño. Se puede deshacer.',
    optimizeColours:
      'Reducir cambios de hilo. Cada color se borda seguido para que haya los mínimos cambios de color, y se ordena para que haya los mínimos cortes. Lo unido sin cortes sigue junto. Se puede deshacer.',
  },
  states: {
    working: '{{tool}} está trabajando…',
    needTwo: 'Se necesitan al menos dos objetos terminados.',
    selectTwo:
      'Selecciona dos o más objetos de un mismo color para unirlos (o no selecciones nada para abarcar todo el diseño).',
    needsTwoColour:
      'Se necesitan dos o más objetos de un mismo color (no cuentan los grupos hechos a mano, los apliques ni los objetos fijados a mano).',
  },
  hints: {
    twoOfColour: 'mínimo 2 de un color',
    twoObjects: 'mínimo 2 objetos',
    selection: 'la selección',
    wholeDesign: 'todo el diseño',
    fewestTrims: 'todo el diseño, con los mínimos cortes',
  },
  stop: 'Detener',
  mm: '{{value}} mm',
  readout: {
    withTime: '{{done}} · tiempo {{before}} → {{after}}',
    nothingToBranch:
      '{{name}} · no hay objetos que unir: ninguno de un mismo color se toca, ni llega a ellos un enlace oculto',
    unchanged:
      '{{name}} · ya es el mejor orden que encuentra; no ha cambiado nada (cortes {{trims}}, cambios de color {{colourChanges}})',
    optimizeColours:
      '{{name}} · cambios de color {{colourBefore}} → {{colourAfter}} · cortes {{trimsBefore}} → {{trimsAfter}}',
    branchCount: '{{count}} series',
    branchCount_one: '{{count}} serie',
    branchCount_other: '{{count}} series',
    objectCount: '{{count}} objetos',
    objectCount_one: '{{count}} objeto',
    objectCount_other: '{{count}} objetos',
    autoBranch: '{{name}} · {{branches}}, {{objects}} · cortes {{trimsBefore}} → {{trimsAfter}}',
    smartPath:
      '{{name}} · cambios de color {{colourBefore}} → {{colourAfter}} · cortes {{trimsBefore}} → {{trimsAfter}} · saltos {{jumpBefore}} → {{jumpAfter}} · enlaces {{travelBefore}} → {{travelAfter}} · puntadas {{stitchBefore}} → {{stitchAfter}}',
  },
}
