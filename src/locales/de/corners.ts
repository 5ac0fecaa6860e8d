export const corners = {
  refusal: {
    lettering: 'Die Beschriftung behält ihre eigenen Ecken bei: Die Text-Engine formt sie.',
    machineFile:
      'Ein Objekt aus einer Maschinendatei näht seine Stiche so, wie sie sind, ohne dass Ecken geformt werden müssen.',
  },
  note: {
    noBand:
      '„Auto“ richtet sich nach der Breite einer Satin- oder Zickzack-Umrandung, und da dieses Objekt keine solche Umrandung aufweist, bleiben seine Ecken so, wie sie gezeichnet wurden. Legen Sie einen Radius in mm fest.',
    directionBand:
      'Die Stiche folgen ihren Richtungslinien und behalten die Ecken wie gezeichnet bei; der Rand nimmt diese Form an.',
    direction:
      'Die Stiche folgen ihren Richtungslinien und behalten die Ecken so bei, wie sie gezeichnet sind.',
  },
  // Von einem Satinsteg ist die Rede.
  columnNote: {
    corners:
      'Er wird genau nach Ihren Klicks gestickt, daher laufen seine Seiten schräg in jede Ecke: Wählen Sie eine Ausführung, um sie rechtwinklig zu führen.',
    none: 'Er dreht sich bei jedem Klick um weniger als 30° und hat daher keine Ecke, die sich formen ließe.',
    uneven:
      'Seine Breite variiert entlang der Beine um mehr als 15 %, daher näht er seine Klicks so, wie sie sind.',
    unpaired:
      'Seine Schienen passen nicht Klick für Klick zusammen, daher lassen sich seine Ecken nicht finden: Er näht die Schienen so, wie sie sind.',
  },
  shapes: {
    round: 'Rund',
    bevel: 'Fase',
    sharp: 'Scharf',
  },
  radiusAuto: 'Auto',
  radiusMm: '{{value}} mm',
  styleRefusal: {
    stamped:
      'Das Muster dieser Bordüre ist entlang der Kante aufgedruckt und nicht gewendet, daher nimmt sie keinen Stil an.',
    noBorder:
      'Der Stil bezieht sich darauf, wie eine Satin- oder Zickzack-Umrandung an den Ecken verläuft, und dieses Objekt weist keine solche Umrandung auf.',
    round:
      'Eine abgerundete Ecke wird als Kurve dargestellt: Dieser Stil gilt für scharfe und abgeschrägte Ecken.',
  },
  styles: {
    auto: 'Auto',
    mitred: 'Gehrungsschnitt',
    autoTurn: 'Automatische Drehung',
    lapped: 'Überlappend',
    open: 'Offene Ecke',
  },
}
