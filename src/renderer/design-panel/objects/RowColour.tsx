import { useEffect, useState } from 'react'
import { useTranslation } from '../../localisation'
import { useColourPicking } from '../../sewing/controls/use-colour-picking'
import { ThreadBobbin } from '../../threads/ThreadBobbin'
import { RowIcon, tipAttributes } from '../../ui'
import type { RowItem } from './list-items'
import styles from './ObjectList.module.css'

/** The thread of a row; a press opens the system's colour picker. */
export function RowColour({ item }: { item: RowItem }) {
  const { t } = useTranslation()
  const [isPicking, setIsPicking] = useState(false)
  const [{ color, thread }] = item.shapes
  const label = t(
    `app.activeDesignPanel.${item.row.kind === 'text' ? 'changeTextColour' : 'changeObjectColour'}`,
    {
      v: thread ? t('app.nextThreadPicker.codeName', { code: thread.code, name: thread.name }) : color,
    },
  )
  const tip = isPicking ? undefined : `${label}\n${t('app.activeDesignPanel.colourWheelAlsoTakesHex')}`
  return (
    <span className={styles.colour} {...tipAttributes({ tip })}>
      {isPicking ? (
        <Picker item={item} label={label} onDone={() => setIsPicking(false)} />
      ) : (
        <RowIcon onClick={() => setIsPicking(true)}>
          <ThreadBobbin color={color} size={13} />
        </RowIcon>
      )}
    </span>
  )
}

interface PickerProps {
  item: RowItem
  label: string
  onDone: () => void
}

function Picker({ item: { ids, shapes }, label, onDone }: PickerProps) {
  const { ref, color, pick } = useColourPicking(
    ids,
    shapes.map((shape) => shape.color),
  )
  useEffect(() => {
    ref.current!.focus()
    ref.current!.showPicker()
  }, [ref])
  return (
    <>
      <ThreadBobbin color={color} size={13} />
      <input
        ref={ref}
        type="color"
        aria-label={label}
        value={color}
        onChange={(event) => pick(event.target.value)}
        onBlur={onDone}
      />
    </>
  )
}
