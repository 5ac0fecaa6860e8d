export const lettering = {
  fontMissing:
    '{{font}} ist auf diesem Computer nicht installiert. Der Schriftzug behält seine Stiche; wählen Sie eine andere Schriftart, um ihn zu ändern.',
  scaleNeedsFont:
    '{{font}} ist auf diesem Computer nicht installiert, daher lässt sich der Schriftzug nicht in einer anderen Größe erzeugen. Wählen Sie im Textfenster eine andere Schriftart dafür, oder skalieren Sie ohne ihn.',
  fontListUnreadable: 'Die Liste der Schriftarten konnte nicht gelesen werden: {{reason}}',
  outlinesFailed: 'Die Konturen der Schrift konnten nicht gelesen werden: {{reason}}',
  charactersMissing_one:
    '{{font}} hat kein {{chars}}, daher gibt es nichts zu sticken. Wählen Sie eine Schriftart, die es hat.',
  charactersMissing_other:
    '{{font}} hat kein {{chars}}, daher gibt es nichts zu sticken. Wählen Sie eine Schriftart, die diese Zeichen hat.',
  nothingToSew: 'Keine stickbaren Zeichen. Aus dem Text sind keine Formen entstanden.',
  wordGone: 'Dieser Schriftzug ist nicht mehr im Design.',
  notALine:
    'Wählen Sie eine auf der Arbeitsfläche gezeichnete offene Linie aus, um einen Schriftzug darauf zu setzen.',
  newWording: 'Schriftzug',
  missingOnOpen_one:
    'Der Schriftzug in diesem Design verwendet {{fonts}}. Diese Schriftart ist auf diesem Computer nicht installiert. Der Schriftzug behält seine Stiche; wählen Sie im Textfenster eine Schriftart, um den Text zu ändern.',
  missingOnOpen_other:
    'Die Schriftzüge in diesem Design verwenden {{fonts}}. Diese Schriftarten sind auf diesem Computer nicht installiert. Die Schriftzüge behalten ihre Stiche; wählen Sie im Textfenster eine Schriftart, um den Text zu ändern.',
  fontsAnd: '{{rest}} und {{last}}',
}
