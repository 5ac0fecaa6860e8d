/**
 * Builds the German note on shrunken lettering from the inside out: wordEntry gives each word's
 * new and old size, more or andJoin closes the list, and note takes it as "list".
 */
export const smallLettering = {
  wordEntry: '{{word}} {{after}} (zuvor {{before}})',
  more: '{{list}} und {{count}} weitere',
  more_one: '{{list}} und {{count}} weitere',
  more_other: '{{list}} und {{count}} weitere',
  andJoin: '{{rest}} und {{last}}',
  note: 'Kleiner als {{limit}} mm geworden: {{list}}. So kleine Buchstaben werden kräftiger gestickt, als es ihrer Größe entspricht (jeder Strich bleibt breit genug, um das Garn zu halten). Strg+{{key.undo}} macht die Größenänderung rückgängig.',
}
