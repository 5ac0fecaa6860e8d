import { tipAttributes } from '../tip'
import styles from './ColourSpot.module.css'

/** A colour to be seen only, beside its name or in a list. */
export const ColourSpot = ({ hex }: { hex: string }) => (
  <span className={styles.spot} style={{ backgroundColor: hex }} {...tipAttributes({ tip: hex })} />
)
