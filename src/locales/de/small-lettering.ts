export const smallLettering = {
  wordEntry: '{{word}} {{after}} (zuvor {{before}})',
  more: '{{list}} und {{count}} weitere',
  more_one: '{{list}} und {{count}} weitere',
  more_other: '{{list}} und {{count}} weitere',
  andJoin: '{{rest}} und {{last}}',
  note: 'Größe angepasst unter {{limit}} mm: {{list}}. So kleine Buchstaben wirken proportional schwerer (jeder Strich ist breit genug, um das Garn zu halten). Mit Strg+Z lässt sich die Größenanpassung rückgängig machen.',
}
