import type { Shape } from '../../../shared/document/shape'
import type { FabricPreset } from '../../../shared/sewing/fabric-presets'

type Fabric = FabricPreset['id']

/** Two fabrics can ask the same of an object: its settings don't tell which one the user chose. Letters change with their word. */
const chosen = new Map<string, Fabric>()

const keyOf = ({ id, textGroupId }: Shape) => textGroupId ?? id

export function rememberFabric(shapes: readonly Shape[], fabric: Fabric): void {
  for (const shape of shapes) chosen.set(keyOf(shape), fabric)
}

/** What was chosen for all of them. */
export function chosenFabric(shapes: readonly Shape[]): Fabric | undefined {
  const [fabric, ...others] = new Set(shapes.map((shape) => chosen.get(keyOf(shape))))
  return others.length ? undefined : fabric
}
