export const problems = {
  // com um objeto
  tooThin: 'Este objeto é fino demais para bordar.',
  tooSmallForBand: 'Este objeto é pequeno demais para uma borda tão larga.',
  pointWithoutPlace: 'Este objeto tem um nó sem posição. Desenhe-o de novo.',
  tooLargeToSew: 'Este objeto é grande demais para bordar: tem mais de 2 m.',

  // com um arquivo de bordado que é lido
  formatUnknown: '“{{extension}}” não é um formato de arquivo de bordado.',
  formatMissing: 'O nome do arquivo não tem extensão, então não se sabe o formato.',
  formatNotRead: 'Arquivos {{format}} não podem ser lidos.',
  notThisFormat: 'Este não é um arquivo {{format}}.',
  noStitchesInFile: 'Este arquivo não contém pontos.',
  noStitchFile: 'Este arquivo está danificado ou não é um arquivo de bordado deste tipo.',
  fileCutShort: 'Este arquivo está danificado ou incompleto.',
  mayBeDamaged: 'Este arquivo pode estar danificado. Antes de bordar, verifique se a matriz está completa.',
  stitchesDamaged: 'Os pontos deste arquivo estão danificados.',
  fileTooLarge: 'Este arquivo é grande demais para ser um arquivo de bordado.',
  moreStitchesThanRead: 'Este arquivo tem mais de {{most, number}} pontos.',
  moreStitchesThanAnyDesign: 'Este arquivo indica mais pontos do que qualquer matriz tem.',

  // com um arquivo de bordado que é gravado
  formatNotWritten: 'Arquivos {{format}} não podem ser gravados.',
  formatNotWrittenUse:
    'Arquivos {{format}} não podem ser gravados. Para as mesmas máquinas, escolha {{instead}}.',
  designEmpty: 'Esta matriz não tem pontos.',
  outsideEveryHoop: 'Um ponto desta matriz fica fora de qualquer bastidor.',
  tooManyStitches:
    'Esta matriz tem {{has, number}} pontos e movimentos; um arquivo {{format}} comporta no máximo {{most, number}}.',
  tooManyColourBlocks:
    'Esta matriz tem {{has, number}} blocos de cor; um arquivo {{format}} comporta no máximo {{most, number}}.',
  tooManyThreadColours:
    'Esta matriz tem {{has, number}} cores de linha; um arquivo {{format}} comporta no máximo {{most, number}}.',
  cameOutCounted: 'O arquivo saiu com {{read, number}} pontos em vez de {{written, number}}.',
  cameOutMoved: 'Há pontos no lugar errado no arquivo gravado.',
  cameOutChanged: 'Há cortes ou trocas de linha errados no arquivo gravado.',

  // com uma fonte
  fontMissing: 'O arquivo da fonte não está mais lá.',
  fontDamaged: 'O arquivo da fonte está danificado ou não é uma fonte.',
  fontWithoutFace: 'O arquivo da fonte não contém esse estilo.',
  fontWithoutOutlines: 'Esta fonte não tem contornos para bordar: as letras são imagens.',
  embroideryFontUnknown: 'Esta versão não tem essa fonte de bordado.',

  // com uma imagem
  pictureTooLarge:
    'Esta imagem tem {{width, number}} × {{height, number}} pixels. Dá para ler no máximo {{most, number}} milhões: reduza-a primeiro.',
  pictureFileTooLarge: 'Este arquivo é grande demais para uma imagem: tem mais de {{most, number}} MB.',
  pictureEmpty: 'Esta imagem só mostra o fundo.',
  photoEmpty: 'Não há nada para bordar nesta parte da foto.',
  chartEmpty: 'Esta cartela de linhas está vazia.',
  pictureDamaged: 'Esta imagem está danificada ou em um formato que não pode ser lido.',

  outlinesTangled: 'Os contornos se cruzam vezes demais para bordar. Simplifique-os primeiro.',

  // com um desenho; parte dele é lida mesmo assim
  drawingDamaged: 'Este não é um desenho SVG ou está danificado.',
  drawingTooDetailed:
    'Este desenho tem detalhes demais para bordar. Simplifique-o no programa em que foi feito.',
  drawingText: 'O texto foi deixado de fora. Converta-o em contornos no programa em que o arquivo foi feito.',
  drawingPictures: 'As imagens dentro do desenho foram deixadas de fora.',
  drawingPatterns: 'As áreas preenchidas com um padrão foram deixadas de fora.',
  drawingGradients: 'Os gradientes viraram cores lisas.',
  drawingEffects: 'Efeitos como sombras e desfoques foram deixados de fora.',
  drawingOtherFiles: 'As partes que estão em outros arquivos foram deixadas de fora.',

  // com o que cabe em um formato; o arquivo é gravado mesmo assim
  experimentalFormat: 'Arquivos {{format}} são experimentais: algumas máquinas podem não aceitá-los.',
  otherColoursShown:
    'Depois da primeira, a máquina vai mostrar outras cores de linha. Os pontos não são afetados.',
  nearestColoursShown:
    'Arquivos {{format}} têm só {{colours, number}} cores. Para estas linhas, a máquina vai mostrar outra cor: {{threads}}. Ao bordar, use as linhas da matriz, não as que a máquina mostra.',
  fewerNeedles:
    'Arquivos {{format}} preveem {{needles}} agulhas, e esta matriz tem {{has}} cores de linha: a máquina vai parar sempre que for preciso trocar a linha de uma agulha.',
  largerThanHoops:
    'A matriz é maior que o maior bastidor dos arquivos {{format}}, {{width}} × {{height}} mm.',
  farFromMiddle:
    'A matriz cabe no maior bastidor dos arquivos {{format}}, {{width}} × {{height}} mm, mas está longe demais do centro. Leve-a ao centro e grave o arquivo de novo.',
  liesAcrossHoop:
    'As máquinas para arquivos {{format}} usam o bastidor de {{width}} × {{height}} mm na vertical, e a matriz está na horizontal. Se a sua pedir um maior, gire o bastidor e a matriz em 90° e exporte de novo.',
  noThreadColours: 'Arquivos {{format}} não guardam as cores das linhas.',
  noThreadNames: 'Arquivos {{format}} não guardam os nomes das linhas.',
  noCuts: 'Arquivos {{format}} não têm cortes: corte à mão a linha entre as partes.',
  stopBecomesChange:
    'Arquivos {{format}} não têm paradas: no lugar da parada, a máquina recebe uma troca de linha. Mantenha a linha que está na máquina. Pode aparecer outra cor antes ou depois: use a sua.',
  stopsBecomeChanges:
    'Arquivos {{format}} não têm paradas: no lugar delas, a máquina recebe {{stops}} trocas de linha. Mantenha a linha que está na máquina. Pode aparecer outra cor antes ou depois: use a sua.',

  // com qualquer arquivo
  fileMissing: 'O arquivo ou a pasta dele não está mais lá.',
  fileDenied: 'O arquivo é protegido contra gravação, ou você não tem permissão para ele ou para a pasta.',
  fileIsFolder: 'Há uma pasta com esse nome.',
  fileBusy: 'Outro programa está usando o arquivo.',
  fileNameTooLong: 'O nome é longo demais.',
  fileNameGarbled:
    'O nome deste arquivo foi escrito com outro conjunto de caracteres e não pode ser usado. Dê outro nome ao arquivo.',
  fileNameRefused: 'O disco não aceita este nome. Retire as aspas e os caracteres : ? * < > |',
  diskFull: 'O disco está cheio.',
  diskFailed: 'O disco falhou.',
  diskSilent: 'O disco não responde. Ele pode estar em repouso ou não estar mais conectado.',

  // com um pedido
  tookTooLong: 'Demorou demais e foi interrompido.',
  outOfMemory: 'Não há memória suficiente para isto.',
  superseded: 'Substituído por um pedido mais recente.',
  requestUnreadable: 'Não é possível ler o pedido.',
  methodUnknown: 'O gerador de pontos não tem o método “{{method}}”.',
  parameterMissing: 'Falta o parâmetro “{{name}}”.',
  parameterNotNumber: 'O parâmetro “{{name}}” deve ser um número.',
  parameterNotPositive: 'O parâmetro “{{name}}” deve ser maior que 0.',
  parameterNotText: 'O parâmetro “{{name}}” deve ser um texto.',
  parameterNotList: 'O parâmetro “{{name}}” deve ser uma lista.',
  parameterNotRecord: 'O parâmetro “{{name}}” deve ser um registro.',
  internal: 'Erro interno: {{reason}}',
}
