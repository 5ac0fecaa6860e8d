import type { Shape } from '../../../shared/document/shape'
import type { FabricPreset } from '../../../shared/sewing/fabric-presets'
import { perDesign } from '../../document/per-design'

type Fabric = FabricPreset['id']

/** Two fabrics can ask the same of an object: its settings don't tell which one the user chose. Letters change with their word. */
const chosen = perDesign<ReadonlyMap<string, Fabric>>(new Map())

const keyOf = ({ id, textGroupId }: Shape) => textGroupId ?? id

export function rememberFabric(shapes: readonly Shape[], fabric: Fabric): void {
  chosen.set(new Map([...chosen.get(), ...shapes.map((shape) => [keyOf(shape), fabric] as const)]))
}

/** What was chosen for all of them. */
export function chosenFabric(shapes: readonly Shape[]): Fabric | undefined {
  const [fabric, ...others] = new Set(shapes.map((shape) => chosen.get().get(keyOf(shape))))
  return others.length ? undefined : fabric
}
