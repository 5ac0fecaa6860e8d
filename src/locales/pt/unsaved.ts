export const unsaved = {
  title: 'Alterações não salvas',
  previewAlt: 'Pré-visualização de {{title}}',
  hasChanges: '<0>{{title}}</0> possui alterações não salvas.',
  // doing: um dos textos abaixo
  beforeDoing: 'O que você gostaria de fazer antes de {{doing}}?',
  save: 'Salvar',
  saveSub: 'Salve o design e, em seguida, continue.',
  discard: 'Não salvar',
  discardSub: 'Descarte as alterações não salvas.',
  cancelBtn: 'Cancelar',
  cancelSub: 'Volte ao design.',
  doing: {
    closingIt: 'fechar',
    quitting: 'sair',
  },
}
