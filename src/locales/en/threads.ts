// How near a thread comes to a colour.

export const threads = {
  quality: {
    exact: 'very close',
    close: 'close',
    approximate: 'approximate',
    outOfGamut: 'far',
  },
  nearestOther: 'Nearest in your other charts',
  nearestCharts: 'Nearest in your charts',
  moreCharts_one: '+{{count}} more chart',
  moreCharts_other: '+{{count}} more charts',
  noneFound: 'No {{chart}} thread has “{{search}}” in its code or name.',
  notInstalled: 'This design’s thread chart, “{{chart}}”, is not installed on this computer.',
  noCharts: 'No other thread chart is installed.',
  foot: 'Worked out from the charts on this computer: the nearest colour in each, not an official match.',
  families: {
    neutrals: 'Whites, greys & blacks',
    reds: 'Reds',
    oranges: 'Oranges & browns',
    yellows: 'Yellows & golds',
    greens: 'Greens',
    teals: 'Teals & aquas',
    blues: 'Blues',
    purples: 'Purples',
    pinks: 'Pinks & magentas',
  },
}
