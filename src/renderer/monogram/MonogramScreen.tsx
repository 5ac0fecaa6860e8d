import { useEffect, useMemo, useState } from 'react'
import { resolveMonogram } from '../../shared/monogram/resolved-monogram'
import { cleanMonogramSettings, type MonogramSettings } from '../../shared/monogram/settings'
import { designFrame } from '../../shared/multi-hoop/design-frame'
import { useDesignsHold } from '../document/designs-hold'
import { getDesign } from '../document/open-designs'
import { useFontsRead } from '../fonts/font-list'
import { useHelpContext } from '../help/context-help'
import { LearnLink } from '../help/LearnLink'
import { useTextMemo, useTranslation } from '../localisation'
import type { ScreenProps } from '../open-screens'
import { Button, Notice, Screen } from '../ui'
import { useOnceReady } from '../ui/use-once-ready'
import { correctedSettings } from './corrected-settings'
import { Figures, Summary } from './Figures'
import { firstSettings } from './first-settings'
import { Gallery, type GalleryTab } from './gallery/Gallery'
import { monogramTiles, templateLabel } from './gallery/tiles'
import { hoopNote } from './hoop-note'
import styles from './MonogramScreen.module.css'
import { placeMonogram } from './place-monogram'
import { SaveAsTemplate } from './SaveAsTemplate'
import {
  addMyMonogram,
  loadLastSettings,
  loadMyMonograms,
  type MyMonogram,
  saveLastSettings,
  saveMyMonograms,
} from './saved-monograms'
import { MonogramSettingsPanel } from './settings/MonogramSettingsPanel'
import { sewnMonogram } from './sewn-monogram'
import { MonogramStage } from './stage/MonogramStage'
import { useBuiltMonogram } from './use-built-monogram'

type MonogramScreenProps = ScreenProps['monogram'] & { onClose: () => void }

/** Makes a monogram from a template, or opens a placed one again. */
export function MonogramScreen({ edit, isNewDesign = false, onClose }: MonogramScreenProps) {
  const { t } = useTranslation()
  useHelpContext('monogram')
  useDesignsHold('app.app.theMonogramScreen')
  useFontsRead()
  const [settings, setSettings] = useState<MonogramSettings>(() =>
    edit
      ? correctedSettings(cleanMonogramSettings(edit.settings), edit.groupId, getDesign())
      : firstSettings(designFrame(getDesign()), loadLastSettings()),
  )
  useEffect(() => saveLastSettings(settings), [settings])
  const [keepsSize, setKeepsSize] = useState(true)
  const change = (next: MonogramSettings) => {
    onceBuilt.forget()
    if (next.size !== settings.size || next.widthMm !== settings.widthMm) setKeepsSize(false)
    setSettings(next)
  }
  const [mine, setMine] = useState<readonly MyMonogram[]>(loadMyMonograms)
  const [tab, setTab] = useState<GalleryTab>('all')
  const [isPlacing, setIsPlacing] = useState(false)
  const tiles = useTextMemo(() => monogramTiles(mine), [mine])
  const resolved = useMemo(() => resolveMonogram(settings), [settings])
  const { answer, isStale } = useBuiltMonogram(settings, edit && { groupId: edit.groupId, keepsSize })

  const keep = (next: readonly MyMonogram[]) => {
    setMine(next)
    saveMyMonograms(next)
  }
  const place = async () => {
    if (isPlacing || !answer?.ok) return
    setIsPlacing(true)
    try {
      if (await placeMonogram(answer, settings, isNewDesign)) onClose()
    } finally {
      setIsPlacing(false)
    }
  }
  const onceBuilt = useOnceReady(!isStale, place)
  const notes = answer?.ok
    ? [hoopNote(answer, settings, isNewDesign), ...answer.notes].filter(Boolean).join(' ')
    : answer?.error

  return (
    <Screen
      title={t(edit ? 'monogram.editTitle' : 'monogram.title')}
      icon="monogram"
      onClose={onClose}
      tools={
        <>
          <Summary answer={answer} resolved={resolved} />
          <LearnLink id="monogram" />
          <SaveAsTemplate
            label={templateLabel(resolved.template.id)}
            onSave={(name) => {
              keep(addMyMonogram(mine, name, settings))
              setTab('mine')
            }}
          />
        </>
      }
      aside={<Figures answer={answer} resolved={resolved} />}
      actions={
        <>
          <Button size="large" onClick={onClose}>
            {t('monogram.cancel')}
          </Button>
          <Button
            size="large"
            look="primary"
            disabled={!(answer?.ok || isStale) || onceBuilt.isWanted || isPlacing}
            onClick={onceBuilt.ask}
          >
            {t(edit ? 'monogram.replace' : 'monogram.addToDesign')}
          </Button>
        </>
      }
    >
      <div className={styles.room}>
        <Gallery
          tiles={tiles}
          tab={tab}
          settings={settings}
          onTab={setTab}
          onChoose={change}
          onRemove={(id) => keep(mine.filter((one) => one.id !== id))}
        />
        <div className={styles.middle}>
          {notes && (
            <div className={styles.notes}>
              <Notice kind={answer?.ok ? 'info' : 'error'}>{notes}</Notice>
            </div>
          )}
          <MonogramStage sewn={sewnMonogram(answer)} size={settings.size} isBuilding={isStale} />
        </div>
        <MonogramSettingsPanel
          settings={settings}
          resolved={resolved}
          onChange={(changes) => change({ ...settings, ...changes })}
        />
      </div>
    </Screen>
  )
}
