// The note about lettering that became too small to sew.

export const smallLettering = {
  wordEntry: '{{word}} {{after}} (was {{before}})',
  more: '{{list}} and {{count}} more',
  more_one: '{{list}} and {{count}} more',
  more_other: '{{list}} and {{count}} more',
  andJoin: '{{rest}} and {{last}}',
  note: 'Resized under {{limit}} mm: {{list}}. Letters this small sew heavier than in proportion (each stroke is kept wide enough to hold thread). Ctrl+{{key.undo}} undoes the resize.',
}
