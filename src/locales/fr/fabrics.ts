export const fabrics = {
  // Ce qui précède les deux-points est le nom court.
  wovenLabel: 'Tissé : coton, jean (standard)',
  knitLabel: 'Maille : jersey, piqué, stretch',
  fleeceLabel: 'Polaire et molleton',
  towelLabel: 'Serviette et éponge',
  capLabel: 'Casquettes : devant rigide',
  leatherLabel: 'Cuir et vinyle',
  sheerLabel: 'Tissus fins : soie, organza, voile',

  // Ces noms suivent « pour ».
  wovenName: 'un tissu tissé',
  knitName: 'une maille',
  fleeceName: 'de la polaire',
  towelName: 'du tissu éponge',
  capName: 'une casquette',
  leatherName: 'du cuir',
  sheerName: 'un tissu fin',

  wovenAdvice:
    "Les réglages standard de l'application : compensation {{pull}} mm, sous-couche en zigzag, longueurs de point normales. Stabilisateur à déchirer sur le coton ferme, la serge et le jean ; à découper sur les tissus de chemise légers.",
  knitAdvice:
    "Compensation {{pull}} mm et sous-couche croisée contre l'élasticité ; les points de satin sont divisés à {{cap}} mm au plus pour ne pas s'accrocher. Toujours un stabilisateur à découper sur une maille, et un film hydrosoluble par-dessus sur du piqué.",
  fleeceAdvice:
    "Compensation {{pull}} mm, sous-couche croisée, satin divisé à {{cap}} mm au plus. Stabilisateur à découper et film hydrosoluble pour que les points ne s'enfoncent pas dans le poil ; « Aplatir les boucles » (correction automatique) pose un filet qui l'aplatit.",
  towelAdvice:
    'Remplissages et zones de satin {{percent}} % plus denses pour que les boucles restent dessous, compensation {{pull}} mm, sous-couche croisée. Toujours un film hydrosoluble par-dessus ; « Aplatir les boucles » (correction automatique) couche les boucles sous le lettrage.',
  capAdvice:
    "Compensation {{pull}} mm pour la courbe du devant, sous-couche standard. Brodez du centre vers l'extérieur : « Centrer pour casquette » (correction automatique) met le design dans cet ordre.",
  leatherAdvice:
    "Moins de points, et plus longs, pour que les trous d'aiguille ne déchirent pas le cuir : remplissages {{percent}} % plus légers avec des points de {{fillStitch}} mm, satins divisés seulement au-delà de {{cap}} mm, sous-couche d'un seul passage, compensation {{pull}} mm, points droits de {{lineStitch}} mm. Aiguille à cuir, stabilisateur à déchirer.",
  sheerAdvice:
    "{{percent}} % de fil en moins sur les remplissages et les satins, et une sous-couche d'un seul passage, pour qu'un tissu léger ne fronce pas. Stabilisateur hydrosoluble.",

  undoStep: 'Tissu : {{label}}',
  setUp_one: '{{count}} objet réglé pour {{name}}.',
  setUp_other: '{{count}} objets réglés pour {{name}}.',
  ready: 'Déjà réglé pour {{name}}.',
  othersReady_one: "{{count}} autre l'était déjà.",
  othersReady_other: "{{count}} autres l'étaient déjà.",
  capsKept_one: 'Le réglage « Point le plus long » de {{count}} satin a été conservé ({{lengths}}).',
  capsKept_other: 'Le réglage « Point le plus long » de {{count}} satins a été conservé ({{lengths}}).',

  left_one: '{{count}} est resté tel quel : {{items}}.',
  left_other: '{{count}} sont restés tels quels : {{items}}.',
  leftImported_one: 'points importés (brodés tels quels)',
  leftImported_other: '{{count}} objets importés (brodés tels quels)',
  leftKnockdown_one: "{{count}} filet d'aplatissement (la base sous le design)",
  leftKnockdown_other: "{{count}} filets d'aplatissement (la base sous le design)",
  leftApplique_one: '{{count}} appliqué (garde sa propre finition)',
  leftApplique_other: '{{count}} appliqués (gardent leur propre finition)',
  leftLettering_one: '{{count}} lettrage (garde ses propres réglages)',
  leftLettering_other: '{{count}} lettrages (gardent leurs propres réglages)',
  leftLine_one: '{{count}} ligne (un tissu règle les remplissages et les satins)',
  leftLine_other: '{{count}} lignes (un tissu règle les remplissages et les satins)',
  leftUnsewn_one: '{{count}} non brodé (rien à régler)',
  leftUnsewn_other: '{{count}} non brodés (rien à régler)',
  leftTexture_one: '{{name}} (une texture, pas un écart entre rangées)',
  leftTexture_other: '{{name}} ×{{count}} (une texture, pas un écart entre rangées)',

  standard: 'standard',
  fillsBy: 'remplissages {{change}}',
  satinsBy: 'satins {{change}}',
  millimetres: '{{mm}} mm',
  fillStitches: 'points de remplissage {{mm}} mm',
  satinsSplit: 'satins divisés au-delà de {{mm}} mm',
  linesAtLeast: "points droits d'au moins {{mm}} mm",
}
