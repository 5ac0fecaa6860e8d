export const smallLettering = {
  wordEntry: '{{word}} {{after}} (anteriormente {{before}})',
  more: '{{list}} e mais {{count}}',
  more_one: '{{list}} e mais {{count}}',
  more_other: '{{list}} e mais {{count}}',
  andJoin: '{{rest}} e {{last}}',
  note: 'Redimensionado sob {{limit}} mm: {{list}}. Letras tão pequenas assim ficam mais pesadas do que o normal (cada traço é mantido largo o suficiente para segurar a linha). Ctrl+Z desfaz o redimensionamento.',
}
