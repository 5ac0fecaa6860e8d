export const sewPath = {
  tools: {
    smartPath: 'Ruta automática',
    autoBranch: 'Rama automática',
    optimizeColours: 'Optimizar colores',
  },
  tips: {
    smartPath:
      'Ruta automática. Todo el diseño: cada color se borda seguido, y los objetos se ordenan y reciben el inicio y el final con los que hay menos cortes y los saltos son más cortos. Los desplazamientos quedan ocultos bajo el hilo que aún falta por bordar. Nunca empeora lo que hace «Optimizar colores». Las ramas se mantienen enteras. Se puede deshacer.',
    autoBranch:
      'Rama automática. Los objetos de un mismo color que se tocan (o a los que llega un desplazamiento oculto) forman una rama: se ordenan y se les da inicio y final para que el hilo pase por debajo de lo que aún falta por bordar, sin cortes dentro. Actúa sobre los objetos seleccionados o, si no hay ninguno, sobre todo el diseño. Se puede deshacer.',
    optimizeColours:
      'Optimizar colores. Cada color se borda seguido para que haya los mínimos cambios de color, y se ordena para que haya los mínimos cortes. Las ramas se mantienen enteras. Se puede deshacer.',
  },
  states: {
    working: '{{tool}} está trabajando…',
    needTwo: 'Se necesitan al menos dos objetos terminados.',
    selectTwo:
      'Selecciona dos o más objetos de un mismo color para ramificarlos (o no selecciones nada para abarcar todo el diseño).',
    needsTwoColour:
      'Se necesitan dos o más objetos de un mismo color (no cuentan los grupos hechos a mano, los apliques ni los objetos fijados a mano).',
  },
  hints: {
    twoOfColour: '2 o más de un color',
    twoObjects: 'mínimo 2 objetos',
    selection: 'la selección',
    wholeDesign: 'todo el diseño',
  },
  stop: 'Detener',
  mm: '{{value}} mm',
  readout: {
    withTime: '{{done}} · tiempo {{before}} → {{after}}',
    nothingToBranch:
      '{{name}} · no hay objetos que ramificar: ninguno de un mismo color se toca, ni llega a ellos un desplazamiento oculto',
    unchanged:
      '{{name}} · ya es el mejor orden que encuentra; no ha cambiado nada (cortes {{trims}}, cambios de color {{colourChanges}})',
    optimizeColours:
      '{{name}} · cambios de color {{colourBefore}} → {{colourAfter}} · cortes {{trimsBefore}} → {{trimsAfter}}',
    branchCount: '{{count}} ramas',
    branchCount_one: '{{count}} rama',
    branchCount_other: '{{count}} ramas',
    objectCount: '{{count}} objetos',
    objectCount_one: '{{count}} objeto',
    objectCount_other: '{{count}} objetos',
    autoBranch: '{{name}} · {{branches}}, {{objects}} · cortes {{trimsBefore}} → {{trimsAfter}}',
    smartPath:
      '{{name}} · cambios de color {{colourBefore}} → {{colourAfter}} · cortes {{trimsBefore}} → {{trimsAfter}} · saltos {{jumpBefore}} → {{jumpAfter}} · desplazamiento {{travelBefore}} → {{travelAfter}} · puntadas {{stitchBefore}} → {{stitchAfter}}',
  },
}
