/**
 * Names the Spanish usage guide and its two headings, tools and keys.
 */
export const tipsAndKeys = {
  title: 'Guía de uso',
  tools: 'Herramientas',
  keys: 'Teclas',
}
