export const help = {
  guideTitle: "Guide : {{title}} (s'ouvre dans votre navigateur)",
  guidesTitle: "Guides pratiques (s'ouvrent dans votre navigateur)",
  guideShort: 'Guide ↗',
  guideLink: 'Guide : {{title}} ↗',
  guidesLink: 'Guides ↗',
}
