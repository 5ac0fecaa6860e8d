export const corners = {
  refusal: {
    lettering: "Le lettrage conserve ses propres angles : c'est le moteur de texte qui les façonne.",
    machineFile:
      "Un objet issu d'un fichier machine coud ses points tels quels, sans avoir à façonner les angles.",
  },
  note: {
    noBand:
      "L'option « Auto » suit la largeur d'une bordure satinée ou en zigzag, et comme cet objet n'en possède pas, ses coins restent tels qu'ils ont été dessinés. Définissez un rayon en mm.",
    directionBand:
      "Les points suivent leurs lignes de direction et respectent les angles tels qu'ils ont été dessinés ; la bordure prend ainsi cette forme.",
    direction:
      "Les points suivent leurs lignes de direction et respectent les angles tels qu'ils ont été dessinés.",
  },
  // Il s'agit d'une colonne de satin.
  columnNote: {
    corners:
      "Elle est cousue exactement selon vos clics : ses côtés arrivent donc de biais dans chaque angle. Choisissez un style pour les mettre d'équerre.",
    none: "Elle tourne de moins de 30° à chaque clic : elle n'a donc aucun angle à façonner.",
    uneven: 'Sa largeur varie de plus de 15 % ; elle est donc cousue exactement selon vos clics.',
    unpaired:
      'Ses rails ne se correspondent pas clic à clic : ses angles sont introuvables, et ses rails sont cousus tels quels.',
  },
  shapes: {
    round: 'Rond',
    bevel: 'Chanfrein',
    sharp: 'Vif',
  },
  radiusAuto: 'Auto',
  radiusMm: '{{value}} mm',
  styleRefusal: {
    stamped:
      "Le motif de cette bordure est estampé sur toute sa longueur, et non pas retourné ; elle n'a donc pas de style particulier.",
    noBorder:
      "Le style se caractérise par la façon dont une bordure en satin ou en zigzag forme ses angles, et cet objet n'en présente aucune.",
    round:
      "Un coin arrondi se présente sous la forme d'une courbe : ce style est destiné aux coins vifs et biseautés.",
  },
  styles: {
    auto: 'Auto',
    mitred: 'En onglet',
    autoTurn: 'Rotation automatique',
    lapped: 'Superposé',
    open: 'Coin ouvert',
  },
}
