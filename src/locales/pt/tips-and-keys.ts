export const tipsAndKeys = {
  title: 'Guias de aprendizado',
  tools: 'Ferramentas',
  keys: 'Teclas',
}
