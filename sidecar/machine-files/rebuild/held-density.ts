export const heldDensity = (density: number) => Math.min(20, Math.max(0.2, density))
