/**
 * Holds the German text for finding threads in charts. The four quality grades run from a very
 * near colour to a far one and are worded as distance, so they read as a scale. An empty search
 * names both the chart and the search text.
 */
export const threads = {
  quality: {
    exact: 'sehr nah',
    close: 'nah',
    approximate: 'ungefähr',
    outOfGamut: 'weit',
  },
  nearestOther: 'Am nächsten in Ihren anderen Diagrammen',
  nearestCharts: 'Am nächsten in Ihren Diagrammen',
  moreCharts_one: '+{{count}} weitere Diagramme',
  moreCharts_other: '+{{count}} weitere Diagramme',
  noneFound: 'Kein Garn von {{chart}} hat „{{search}}“ in Nummer oder Name.',
  notInstalled: 'Das Garn-Diagramm dieses Designs, „{{chart}}“, ist auf diesem Computer nicht installiert.',
  noCharts: 'Es ist kein weiteres Garn-Diagramm installiert.',
  foot: 'Ich habe es anhand der Farbtabellen auf diesem Computer ermittelt. Es handelt sich jeweils um die am ehesten passende Farbe, jedoch nicht um eine offizielle Farbübereinstimmung.',
}
