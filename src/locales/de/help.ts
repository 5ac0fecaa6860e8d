export const help = {
  guideTitle: 'Anleitung: {{title}} (öffnet sich in Ihrem Browser)',
  guidesTitle: 'Anleitungen (öffnen sich in Ihrem Browser)',
  guideShort: 'Anleitung ↗',
  guideLink: 'Anleitung: {{title}} ↗',
  guidesLink: 'Anleitungen ↗',
}
