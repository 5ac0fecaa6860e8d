/**
 * Words the Spanish results of looking for similar threads in other charts. The quality words run
 * from nearest to farthest, so "lejos" belongs to the worst match. The closing note matters to
 * users: matches are computed from colour and are not official equivalents, so the other texts
 * should not promise more.
 */
export const threads = {
  quality: {
    exact: 'muy cerca',
    close: 'cerca',
    approximate: 'aproximado',
    outOfGamut: 'lejos',
  },
  nearestOther: 'El más cercano en tus otras tablas',
  nearestCharts: 'Los más cercanos en tus gráficos',
  moreCharts_one: '+{{count}} ver más gráficos',
  moreCharts_other: '+{{count}}: más gráficos',
  noneFound: 'Ningún hilo de {{chart}} tiene «{{search}}» en su código o en su nombre.',
  notInstalled: 'El gráfico de hilos de este diseño, «{{chart}}», no está instalado en este ordenador.',
  noCharts: 'No hay ningún otro gráfico de hilos instalado.',
  foot: 'Calculado a partir de las tablas de este equipo: es el color más parecido de cada una, no una equivalencia oficial.',
}
