/**
 * Holds the French title for tips and keys and the headings of its two parts.
 */
export const tipsAndKeys = {
  title: 'Conseils et touches',
  tools: 'Outils',
  keys: 'Touches',
}
