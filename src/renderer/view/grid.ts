import { UNITS_PER_MM } from '../../shared/geometry/units'
import { type GridSize, gridSizeMm } from '../../shared/preferences/grid-size'
import { getPreferences } from '../preferences/preferences'
import { getViewToggles } from './view-toggles'

/** From line to line, in document units. */
export const gridStep = (size: GridSize): number => gridSizeMm(size) * UNITS_PER_MM

/** What dragged objects snap to, in document units; 0 while the grid can't be seen. */
export const snappingGrid = (): number => (getViewToggles().grid ? gridStep(getPreferences().gridSize) : 0)
