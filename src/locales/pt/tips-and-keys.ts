export const tipsAndKeys = {
  title: 'Dicas e teclas',
  tools: 'Ferramentas',
  keys: 'Teclas',
}
