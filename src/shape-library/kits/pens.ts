// The slots and dots of each family of drawings: how wide a line is cut, and whether it ends round.
import { pen } from '../drawing'

export const animalPen = pen({ slot: 2.2 })
export const fishPen = pen({ slot: 3.1 })
export const flowerPen = pen({ narrowest: 2.6, slot: 2.6 })
export const foliagePen = pen({ slot: 3, ends: 'round' })
export const treePen = pen({ slot: 2.8, ends: 'round' })
export const cactusPen = pen({ slot: 2.6, ends: 'round' })
export const gardenPen = pen({ slot: 2.4, ends: 'round', dotNodes: 14 })
export const flourishPen = pen({ narrowest: 2.4, slot: 2.4, ends: 'round' })
export const seasonPen = pen({ slot: 2.4, ends: 'round', dotNodes: 14 })
export const foodPen = pen({ slot: 2.8 })
export const mandalaPen = pen({ narrowest: 0, dotNodes: 10 })
export const lacePen = pen({ narrowest: 0, slot: 2.4, dotNodes: 12 })
export const motifPen = pen({ slot: 2.3 })
