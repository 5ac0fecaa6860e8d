export const batch = {
  alreadyRunning: 'Já há um lote em andamento.',
  noColors: 'Nenhuma cor foi encontrada nesta imagem.',
  noShapes: 'Nenhuma forma foi encontrada nesta imagem.',
  noUsableShapes: 'Tudo o que há nesta imagem é pequeno demais para bordar.',
  svgNoRegions: 'Não há áreas para bordar neste SVG. Ele pode conter só texto, imagens ou gradientes.',
  svgTooSmall: 'Todas as áreas deste SVG eram pequenas demais para bordar.',
  svgNoObjects: 'Nenhuma área deste SVG pôde ser transformada em objeto.',
  artboardNote:
    'O primeiro objeto está atrás de todos os outros: se for só o fundo, exclua-o; senão, toda a área dele é bordada.',
  cannotReadFolder: 'Não foi possível ler a pasta de entrada: {{detail}}',
  noInputFiles: 'Nenhum arquivo PNG, JPG, BMP ou SVG foi encontrado na pasta de entrada.',
  nothingToExport: 'Não restou nenhuma forma para bordar. Não há nada para exportar.',
  unstitched_one: '{{count}} objeto não pôde ser bordado e está faltando no arquivo {{format}}.',
  unstitched_other: '{{count}} objetos não puderam ser bordados e estão faltando no arquivo {{format}}.',
}
