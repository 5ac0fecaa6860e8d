import { useEffect, useState } from 'react'
import { useStore } from 'zustand'
import { objectNames } from '../../../shared/document/edits/object-names'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { getDesign } from '../../document/open-designs'
import { getHover } from '../../tool-kit/hover'
import { objectUnder } from '../../tool-kit/under-pointer'
import { Heard } from '../../ui'
import { keyPointer } from '../../ui/key-pointer/key-pointer'
import { formatLen } from '../../units/lengths'
import { useUnitSystem } from '../../units/unit-system'

/** So long the pointer rests before it is told where. */
const REST_MS = 300

/** Tells those who listen where the keys have led the pointer: from the corner of the hoop, as the rulers count. */
export function PointerPlace() {
  const { at, isNew } = useStore(keyPointer)
  const unit = useUnitSystem()
  const [text, setText] = useState('')
  useEffect(() => {
    const tell = () => {
      const pointer = at && !isNew && getHover()
      if (!pointer) return setText('')
      const { shapes, textObjects } = getDesign()
      const under = objectUnder(pointer)
      const place = [pointer.point.x, pointer.point.y].map((part) => formatLen(part / UNITS_PER_MM, unit))
      const name = under && objectNames(shapes, textObjects).get(under.id)
      setText([...place, ...(name ? [name] : [])].join(', '))
    }
    const timer = setTimeout(tell, REST_MS)
    return () => clearTimeout(timer)
  }, [at, isNew, unit])
  return <Heard>{text}</Heard>
}
