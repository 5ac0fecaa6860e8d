// Links to the learning guides.

export const help = {
  guideTitle: 'Guide: {{title}} (opens in your browser)',
  guidesTitle: 'Learning guides (open in your browser)',
  guideShort: 'Guide ↗',
  guideLink: 'Guide: {{title}} ↗',
  guidesLink: 'Guides ↗',
}
