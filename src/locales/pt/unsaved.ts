export const unsaved = {
  title: 'Alterações não salvas',
  previewAlt: 'Pré-visualização de {{title}}',
  hasChanges: '<0>{{title}}</0> tem alterações não salvas.',
  // doing: um dos textos abaixo
  beforeDoing: 'O que você gostaria de fazer antes de {{doing}}?',
  save: 'Salvar',
  saveSub: 'Salva a matriz e depois continua.',
  discard: 'Não salvar',
  discardSub: 'Descarta as alterações não salvas.',
  cancelBtn: 'Cancelar',
  cancelSub: 'Volta à matriz.',
  doing: {
    closingIt: 'fechar',
    quitting: 'sair',
  },
}
