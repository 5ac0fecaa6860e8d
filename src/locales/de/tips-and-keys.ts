/**
 * Holds the German headings for the tips and the keys.
 */
export const tipsAndKeys = {
  title: 'Tipps und Tasten',
  tools: 'Werkzeuge',
  keys: 'Tasten',
}
