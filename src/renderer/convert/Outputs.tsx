/*
 * Shows what one file was converted to, as a small button for each output. A written output
 * reveals its file when pressed and marks warnings with a flag; a failed one explains itself in
 * the tip, and pressing it does nothing.
 */
import type { ConvertOutput } from '../../bridge/convert'
import { appBridge } from '../bridge'
import { type Translate, useTranslation } from '../localisation'
import { Button, classes } from '../ui'
import styles from './FileList.module.css'

/** The files that one file became. A press shows the file in its folder. */
export function Outputs({ outputs }: { outputs: readonly ConvertOutput[] }) {
  const { t } = useTranslation()
  return (
    <div className={styles.outputs}>
      {outputs.map((output) => {
        // The format is the React key, so a file's outputs must not repeat one.
        const { format, path, ok, warnings } = output
        return (
          <Button
            key={format}
            size="small"
            className={classes(styles.output, !ok && styles.failed)}
            tip={ok ? writtenTip(t, output) : output.error || t('app.convertScreen.failed')}
            onClick={() => ok && appBridge.convertReveal(path).catch(console.error)}
          >
            .{format}
            {ok && warnings.length > 0 && <strong className={styles.flag}>!</strong>}
          </Button>
        )
      })}
    </div>
  )
}

/**
 * Used for written outputs only, one fact a line. The test against null keeps a stitch count of 0.
 */
const writtenTip = (t: Translate, { path, stitchCount, verified, warnings }: ConvertOutput) =>
  [
    path,
    stitchCount !== null && t('dialogs.exportStitchCount', { count: stitchCount }),
    t(`app.convertScreen.${verified ? 'verifiedByReading' : 'writtenFormatCannotReadBack'}`),
    ...warnings,
  ]
    .filter(Boolean)
    .join('\n')
