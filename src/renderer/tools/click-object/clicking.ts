// Every click on the artwork makes an object or changes the selected block, and a double click does it once. With Ctrl, it
// selects the block.
import { chooseObjects } from '../../document/selection'
import { t } from '../../localisation'
import { getTool } from '../../tool-kit/armed-tool'
import { setToolState } from '../../tool-kit/current-state'
import type { ToolState } from '../../tool-kit/tool-state'
import { ClickOptions } from './ClickOptions'
import { changeClickSettings, clickSettings } from './click-settings'
import { loadWork } from './load-work'

export const clickingArtwork = (note: string | null = null): ToolState => ({
  note,
  Options: ClickOptions,
  click(click) {
    if (click.isDouble) return
    if (!click.ctrl) {
      loadWork().then(({ clickArtwork }) => clickArtwork(click, tell), notLoaded)
      return
    }
    const { shapeId } = click
    chooseObjects(shapeId === null ? [] : [shapeId])
    return clickingArtwork(shapeId && t('app.clickObjectTool.selectedShiftClickAddsArea'))
  },
  cancel: () => 'select',
  swap: {
    words() {
      const name = t(`app.canvasDock.${clickSettings.get().mode === 'area' ? 'strokeSatin' : 'areaBlock'}`)
      return { name, hint: t('dockHints.rightClickSwap', { swap: name }) }
    },
    apply() {
      changeClickSettings({ mode: clickSettings.get().mode === 'area' ? 'stroke' : 'area' })
      return clickingArtwork()
    },
  },
})

const notLoaded = ({ message }: Error) => tell(t('app.clickObjectTool.notDoneV', { v: message }))

/** Another tool may be in hand by the time a click is done. */
function tell(outcome: string): void {
  if (getTool() === 'clickObject') setToolState(clickingArtwork(outcome))
}
