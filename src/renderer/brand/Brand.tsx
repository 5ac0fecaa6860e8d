// The pieces that the application signs with.
import icon from '../../../resources/icon.svg?raw'
import styles from './Brand.module.css'

/** The icon's drawing as an address. */
export const ICON_ADDRESS = `data:image/svg+xml,${encodeURIComponent(icon)}`

/** The application's icon, `size` pixels wide and high. */
export function BrandMark({ size, className }: { size: number; className?: string }) {
  return <img className={className} src={ICON_ADDRESS} width={size} height={size} alt="" draggable={false} />
}

/** The application's name; `size` is that of the type. */
export function BrandWordmark({ size }: { size: number }) {
  return (
    <span className={styles.wordmark} style={{ fontSize: size }}>
      QUENDLE <span className={styles.second}>STUDIO</span>
    </span>
  )
}
