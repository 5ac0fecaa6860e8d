/**
 * Spanish labels for links to learning guides that open in the browser, in long and short forms.
 */
export const help = {
  guideTitle: 'Guía: {{title}} (se abre en tu navegador)',
  guidesTitle: 'Guías de aprendizaje (se abren en tu navegador)',
  guideShort: 'Guía ↗',
  guideLink: 'Guía: {{title}} ↗',
  guidesLink: 'Guías ↗',
}
