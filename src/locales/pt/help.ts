/**
 * Holds the Portuguese link texts and titles for the learning guides, where {{title}} takes the
 * name of a single guide.
 */
export const help = {
  guideTitle: 'Guia: {{title}} (abre no navegador)',
  guidesTitle: 'Guias de aprendizado (abrem no navegador)',
  guideShort: 'Guia ↗',
  guideLink: 'Guia: {{title}} ↗',
  guidesLink: 'Guias ↗',
}
