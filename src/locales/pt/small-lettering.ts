export const smallLettering = {
  wordEntry: '{{word}} {{after}} (antes {{before}})',
  more: '{{list}} e mais {{count}}',
  more_one: '{{list}} e mais {{count}}',
  more_other: '{{list}} e mais {{count}}',
  andJoin: '{{rest}} e {{last}}',
  note: 'Com menos de {{limit}} mm: {{list}}. Em letras tão pequenas, os traços ficam mais grossos que na fonte, para segurar a linha. Ctrl+{{key.undo}} desfaz a mudança de tamanho.',
}
