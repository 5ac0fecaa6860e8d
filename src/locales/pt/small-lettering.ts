export const smallLettering = {
  wordEntry: '{{word}} {{after}} (antes {{before}})',
  more: '{{list}} e mais {{count}}',
  more_one: '{{list}} e mais {{count}}',
  more_other: '{{list}} e mais {{count}}',
  andJoin: '{{rest}} e {{last}}',
  note: 'Menores que {{limit}} mm agora: {{list}}. Letras tão pequenas ficam mais grossas do que a proporção pede (cada traço continua largo o bastante para segurar a linha). Ctrl+{{key.undo}} desfaz a mudança de tamanho.',
}
