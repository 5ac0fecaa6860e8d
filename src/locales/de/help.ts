export const help = {
  guideTitle: 'Anleitung: {{title}} (öffnet sich in Ihrem Browser)',
  guidesTitle: 'Lernanleitungen (öffnen sich in Ihrem Browser)',
  guideShort: 'Leitfaden ↗',
  guideLink: 'Anleitung: {{title}} ↗',
  guidesLink: 'Anleitungen ↗',
}
