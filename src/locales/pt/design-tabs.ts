export const designTabs = {
  listLabel: 'Matrizes abertas',
  renameLabel: 'Nome da matriz',
  fileKeepsName:
    'O arquivo continua se chamando “{{file}}”. “Salvar como…” grava esta matriz com o novo nome.',
  notSaved: 'Ainda não salva em um arquivo',
  tabTip: '{{title}}\n{{file}}\nClique duas vezes para renomear',
  tabTipDirty: '{{title}}\n(alterações não salvas)\n{{file}}\nClique duas vezes para renomear',
  closeBtn: 'Fechar',
  closeShortcut: 'Fechar (Ctrl+{{key.close}})',
  new: 'Nova matriz',
  newShortcut: 'Matriz em branco (Ctrl+{{key.new}})',
  merge: {
    title: 'Mesclar matrizes',
    subtitle:
      'Traga os objetos de outras matrizes abertas para uma só matriz. Eles mantêm a posição em relação ao centro do bastidor, e as letras continuam editáveis.',
    bringIn: 'Trazer de',
    noneOpen: 'Nenhuma outra matriz está aberta.',
    unsaved: 'não salva',
    into: 'Para',
    thisDesign: 'Esta matriz: “{{title}}”',
    thisDesignHint:
      'Os objetos são adicionados a esta matriz (“Desfazer” uma vez remove todos). As outras matrizes continuam abertas e não mudam.',
    newTab: 'Uma nova aba',
    newTabHint: 'Uma cópia de “{{title}}” com os objetos adicionados. Nenhuma matriz aberta muda.',
    newTabHintNoTitle: 'Uma cópia desta matriz com os objetos adicionados. Nenhuma matriz aberta muda.',
    failed: 'Não foi possível mesclar as matrizes. Tente de novo.',
    cancel: 'Cancelar',
    merging: 'Mesclando…',
    go: 'Mesclar',
    mergeN_one: 'Mesclar {{count}} matriz',
    mergeN_other: 'Mesclar {{count}} matrizes',
  },
}
