export const smallLettering = {
  wordEntry: '{{word}} {{after}} (anciennement {{before}})',
  more: '{{list}} et {{count}} de plus',
  more_one: '{{list}} et {{count}} de plus',
  more_other: '{{list}} et {{count}} de plus',
  andJoin: '{{rest}} et {{last}}',
  note: 'Redimensionné à moins de {{limit}} mm : {{list}}. Des lettres si petites paraissent plus grasses que leur taille ne le voudrait (chaque trait reste assez large pour tenir le fil). Ctrl+Z annule le redimensionnement.',
}
