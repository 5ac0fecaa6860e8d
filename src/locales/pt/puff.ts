export const puff = {
  notSatin:
    'Não é cetim: são os pontos de cetim que cortam a espuma, então preenchimentos e linhas não podem receber puff',
  applique: 'Um aplique tem a própria sequência e não pode receber puff',
  imported: 'Os pontos importados são bordados como foram feitos e não podem receber puff',
  open: 'Uma linha aberta não pode receber puff',
  narrow: 'Parte mais estreita: {{lo}} mm; abaixo de {{min}} mm, a espuma se solta por baixo do cetim',
  wideColumn: 'Parte mais larga: {{hi}} mm; acima de {{max}} mm, a espuma aparece entre os pontos longos',
  sharpTurn:
    'Curva fechada ({{worst}}°): os pontos se amontoam do lado de dentro e esfarelam a espuma. Arredonde-a ou divida a coluna ali',
  wideRegion: 'Ponto mais longo: {{longest}} mm; acima de {{max}} mm, a espuma aparece entre os pontos',
  sharpPoint_one: '{{count}} ponta afiada: a espuma rasga em pontas de menos de {{deg}}°. Apare-a',
  sharpPoint_other: '{{count}} pontas afiadas: a espuma rasga em pontas de menos de {{deg}}°. Apare-as',
  smallCounter_one: '{{count}} miolo com menos de {{min}} mm de diâmetro: a espuma o preenche',
  smallCounter_other: '{{count}} miolos com menos de {{min}} mm de diâmetro: a espuma os preenche',
  noCaps:
    'Nas pontas da forma, a espuma pode aparecer. Para cobri-la também ali, desenhe a forma com “Coluna de cetim”',
}
