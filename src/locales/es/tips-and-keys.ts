export const tipsAndKeys = {
  title: 'Sugerencias y teclas',
  tools: 'Herramientas',
  keys: 'Teclas',
}
