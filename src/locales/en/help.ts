// Links to the learning guides.

export const help = {
  guideShort: 'Guide ↗',
  guideLink: 'Guide: {{title}} ↗',
  guidesLink: 'Guides ↗',
}
