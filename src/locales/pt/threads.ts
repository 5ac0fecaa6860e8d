export const threads = {
  quality: {
    exact: 'muito perto',
    close: 'perto',
    approximate: 'aproximado',
    outOfGamut: 'longe',
  },
  nearestOther: 'O mais próximo em seus outros gráficos',
  nearestCharts: 'O mais próximo em seus gráficos',
  moreCharts_one: '+{{count}} mais gráficos',
  moreCharts_other: '+{{count}} mais gráficos',
  noneFound: 'Nenhum fio de {{chart}} tem “{{search}}” no código ou no nome.',
  notInstalled: 'O gráfico de fios deste design, “{{chart}}”, não está instalado neste computador.',
  noCharts: 'Não há nenhum outro gráfico de fios instalado.',
  foot: 'Elaborei com base nas tabelas deste computador. A cor mais próxima em cada uma delas, mas não é uma correspondência oficial.',
}
