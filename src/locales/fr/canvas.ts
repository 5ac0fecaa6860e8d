export const canvas = {
  guideMoveTip:
    "Faites glisser l'image pour la déplacer. Esc ou « Terminer » (Taille et position) met fin au déplacement.",
  keyPointer:
    "Les flèches déplacent cette croix, plus loin avec Maj. La barre d'espace clique ; maintenez-la pour glisser. Tab ou la souris enlève la croix.",
  typeHere: 'Écrivez ici…',
  zoomOut: 'Zoom arrière',
  zoomChip: 'Zoom. Cliquez pour 100 % · Ctrl+{{key.fitToView}} affiche tout · Ctrl+± agrandit ou réduit',
  zoomIn: 'Zoom avant',
  controls: 'Affichage',
  drawing: 'Le design dans son cadre',
  centre: "Centrer le cadre à l'écran (le zoom reste le même)",
  padMove: {
    up: 'Déplacer la sélection vers le haut. Maintenez pour continuer, de plus en plus vite (Maj : dix fois plus loin)',
    left: 'Déplacer la sélection vers la gauche. Maintenez pour continuer, de plus en plus vite (Maj : dix fois plus loin)',
    right:
      'Déplacer la sélection vers la droite. Maintenez pour continuer, de plus en plus vite (Maj : dix fois plus loin)',
    down: 'Déplacer la sélection vers le bas. Maintenez pour continuer, de plus en plus vite (Maj : dix fois plus loin)',
  },
  padPan: {
    up: 'Déplacer la vue vers le haut. Maintenez pour continuer, de plus en plus vite',
    left: 'Déplacer la vue vers la gauche. Maintenez pour continuer, de plus en plus vite',
    right: 'Déplacer la vue vers la droite. Maintenez pour continuer, de plus en plus vite',
    down: 'Déplacer la vue vers le bas. Maintenez pour continuer, de plus en plus vite',
  },
}
