/**
 * Holds the Spanish wording for preparing a design for a fabric: the choices, the advice on each,
 * and the report of what was changed or left alone. The report is built from pieces: the left*
 * fragments read as entries for {{items}} in left_one and left_other, so they start in lower case
 * and have no full stop. {{name}} follows «para», which is why capName brings its own article:
 * three objects give «3 objetos preparados para una gorra.» {{percent}} has to be an unsigned
 * amount, because the direction is in the words: towelAdvice says denser, leatherAdvice lighter,
 * sheerAdvice less thread.
 */
export const fabrics = {
  // Lo que va antes de los dos puntos es el nombre corto.
  wovenLabel: 'Tejido plano: algodón, vaquero (estándar)',
  knitLabel: 'Tejido de punto: camisetas, piqué, elástico',
  fleeceLabel: 'Polar y sudadera',
  towelLabel: 'Toalla y rizo',
  capLabel: 'Gorras: frontal rígido',
  leatherLabel: 'Cuero y polipiel',
  sheerLabel: 'Telas finas: seda, organza, voile',

  // Estos van detrás de «para».
  wovenName: 'tejido plano',
  knitName: 'tejido de punto',
  fleeceName: 'tejido polar',
  towelName: 'toalla',
  capName: 'una gorra',
  leatherName: 'cuero',
  sheerName: 'telas finas',

  wovenAdvice:
    'Los valores estándar de la aplicación: compensación {{pull}} mm, un refuerzo en zigzag, longitudes de puntada normales. Estabilizador de rasgar en algodón firme, sarga y vaquero; de recortar en telas de camisa ligeras.',
  knitAdvice:
    'Compensación {{pull}} mm y un refuerzo cruzado contra la elasticidad; las puntadas de satén se dividen a {{cap}} mm como máximo para que no se enganchen. En tejidos de punto, siempre un estabilizador de recortar, y en piqué, un film hidrosoluble encima.',
  fleeceAdvice:
    'Compensación {{pull}} mm, un refuerzo cruzado, satén dividido a {{cap}} mm como máximo. Estabilizador de recortar y un film hidrosoluble para que las puntadas no se hundan en el pelo; «Malla para pelo y rizo» (corrección automática) coloca una malla que lo aplana.',
  towelAdvice:
    'Rellenos y zonas de satén un {{percent}} % más densos para que los rizos queden debajo, compensación {{pull}} mm, un refuerzo cruzado. Siempre un film hidrosoluble encima; «Malla para pelo y rizo» (corrección automática) aplasta el rizo debajo de las letras.',
  capAdvice:
    'Compensación {{pull}} mm por la curva del frontal, el refuerzo estándar. Borda desde el centro hacia fuera: «Centrador para gorras» (corrección automática) pone el diseño en ese orden.',
  leatherAdvice:
    'Menos puntadas y más largas, para que los agujeros no rasguen el cuero: rellenos un {{percent}} % más ligeros con puntadas de {{fillStitch}} mm, satén dividido solo a partir de {{cap}} mm, un refuerzo de una sola pasada, compensación {{pull}} mm, pespuntes de {{lineStitch}} mm. Aguja para cuero, estabilizador de rasgar.',
  sheerAdvice:
    'Un {{percent}} % menos de hilo en rellenos y satenes y un refuerzo de una sola pasada, para que una tela ligera no se frunza. Estabilizador hidrosoluble.',

  undoStep: 'Tela: {{label}}',
  setUp_one: '{{count}} objeto preparado para {{name}}.',
  setUp_other: '{{count}} objetos preparados para {{name}}.',
  ready: 'Ya estaba preparado para {{name}}.',
  othersReady_one: '{{count}} más ya lo estaba.',
  othersReady_other: '{{count}} más ya lo estaban.',
  capsKept_one: 'Se ha conservado la puntada máxima de {{count}} satén ({{lengths}}).',
  capsKept_other: 'Se ha conservado la puntada máxima de {{count}} satenes ({{lengths}}).',

  left_one: '{{count}} se ha dejado como estaba: {{items}}.',
  left_other: '{{count}} se han dejado como estaban: {{items}}.',
  leftImported_one: 'puntadas importadas (se bordan tal como se hicieron)',
  leftImported_other: '{{count}} objetos de puntadas importadas (se bordan tal como se hicieron)',
  leftKnockdown_one: '{{count}} malla para el rizo (va bajo el diseño)',
  leftKnockdown_other: '{{count}} mallas para el rizo (van bajo el diseño)',
  leftApplique_one: '{{count}} aplique (conserva su propia cobertura)',
  leftApplique_other: '{{count}} apliques (conservan su propia cobertura)',
  leftLettering_one: '{{count}} texto (conserva sus propios ajustes)',
  leftLettering_other: '{{count}} textos (conservan sus propios ajustes)',
  leftLine_one: '{{count}} línea (una tela ajusta rellenos y satenes)',
  leftLine_other: '{{count}} líneas (una tela ajusta rellenos y satenes)',
  leftUnsewn_one: '{{count}} sin bordar (no hay nada que ajustar)',
  leftUnsewn_other: '{{count}} sin bordar (no hay nada que ajustar)',
  leftTexture_one: '{{name}} (una textura, no una distancia entre filas)',
  leftTexture_other: '{{name}} ×{{count}} (una textura, no una distancia entre filas)',

  standard: 'estándar',
  fillsBy: 'rellenos {{change}}',
  satinsBy: 'satenes {{change}}',
  millimetres: '{{mm}} mm',
  fillStitches: 'puntadas de relleno {{mm}} mm',
  satinsSplit: 'puntadas de satén hasta {{mm}} mm',
  linesAtLeast: 'pespuntes de al menos {{mm}} mm',
}
