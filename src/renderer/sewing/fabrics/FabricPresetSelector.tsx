/*
 * Offers the fabric presets for the selected objects, applies the one that is picked and tells in
 * a note what came of it. A pick is remembered first; then `setUp` builds one command from the
 * objects that `withObjects` hands it, sends it and answers with the text of the note. What the
 * menu shows isn't stored here: each render asks for it from the present settings and the
 * remembered pick.
 */
import { useState } from 'react'
import type { DispatchAnswer } from '../../../bridge/document'
import type { Command } from '../../../shared/document/commands'
import { isAppliqueShape, type Shape } from '../../../shared/document/shape'
import { valueText } from '../../../shared/localisation'
import {
  applyFabricPreset,
  fabricPresetApplies,
  fabricPresetKeptCaps,
  fabricPresetLeftNote,
  matchingFabricPreset,
} from '../../../shared/sewing/fabric-changes'
import {
  FABRIC_PRESETS,
  type FabricPreset,
  fabricAdvice,
  fabricLabel,
} from '../../../shared/sewing/fabric-presets'
import { fabricText } from '../../../shared/sewing/fabric-texts'
import { withObjects } from '../../document/edit-objects'
import { t, useTranslation } from '../../localisation'
import { InfoTip, Row, Select } from '../../ui'
import { Note } from '../controls/Note'
import { chosenFabric, rememberFabric } from './chosen-fabrics'
import styles from './FabricPresetSelector.module.css'
import { FabricPresetsInfo } from './FabricPresetsInfo'

/** Sets the selected objects up for a kind of cloth, and shows which one they are set up for. */
export function FabricPresetSelector({ shapes }: { shapes: readonly Shape[] }) {
  const { t } = useTranslation()
  // The note carries the selection it was written for and is shown just while that is still the
  // selection, so it needs no clearing when other objects are selected.
  const [note, setNote] = useState<{ selection: string; text: string } | null>(null)
  const selection = shapes.map(({ id }) => id).join()
  const isLive = fabricPresetApplies(shapes)
  const current = matchingFabricPreset(shapes, chosenFabric(shapes))

  const pick = async (id: FabricPreset['id']) => {
    const preset = FABRIC_PRESETS.find((one) => one.id === id)!
    // Remembered before anything is sent, so a render that the edit brings about already finds the
    // pick. Without it, two fabrics that ask the same of an object couldn't be told apart.
    rememberFabric(shapes, id)
    await withObjects(shapes, async (now, send) =>
      setNote({ selection, text: await setUp(preset, now, send) }),
    )
  }

  const tip = !isLive
    ? t('app.fabricPresetSelector.fabricPresetsSetDensityPull')
    : current
      ? t('app.fabricPresetSelector.labelAdvice', {
          label: fabricLabel(current),
          advice: fabricAdvice(current),
        })
      : t('app.fabricPresetSelector.theseSettingsMatchNoFabric')
  // Seen while no preset matches. The empty selection has to be asked about before the appliques,
  // because `every` is true of an empty list.
  const placeholder = isLive
    ? t('app.fabricPresetSelector.customSettings')
    : !shapes.length
      ? '—'
      : shapes.every(isAppliqueShape)
        ? t('app.fabricPresetSelector.notForAppliques')
        : t('app.fabricPresetSelector.selectFillSatinColumn')
  return (
    <>
      <div className={styles.presets}>
        <div data-unavailable={!isLive || undefined}>
          <Row stacked label={t('app.fabricPresetSelector.fabricPresets')}>
            <Select
              wide
              label={t('app.fabricPresetSelector.fabricPresets')}
              options={FABRIC_PRESETS.map((preset) => ({ value: preset.id, label: fabricLabel(preset) }))}
              value={current?.id ?? null}
              onChange={pick}
              placeholder={placeholder}
              disabled={!isLive}
              tip={tip}
            />
          </Row>
        </div>
        <span className={styles.info}>
          <InfoTip wide label={t('app.fabricPresetsInfo.whatFabricPresetSets')}>
            <FabricPresetsInfo />
          </InfoTip>
        </span>
      </div>
      {note?.selection === selection && <Note>{note.text}</Note>}
    </>
  )
}

/** Answers what came of it: what changed, what was left alone and why, and what goes under and over the cloth. */
async function setUp(
  preset: FabricPreset,
  shapes: readonly Shape[],
  send: (command: Command) => Promise<DispatchAnswer>,
): Promise<string> {
  const caps = fabricPresetKeptCaps(preset, shapes)
  const { command, changed, acted } = applyFabricPreset(preset, shapes)
  // Without a command there is nothing to send, and the note still gets its sentences. A refusal
  // takes the place of the whole note.
  if (command) {
    const answer = await send(command)
    if (!answer.ok) return answer.error
  }
  const name = fabricText(`${preset.id}Name`)
  // With 5 acted on and 3 changed, 2 were set up already. With none changed, the 'ready' sentence
  // says it for all of them, so the sentence about others is left out.
  const others = acted - changed
  // Each length is named once, in numeric order, while the count covers every cap: 7, 4 and 7 name
  // two lengths but count as 3.
  const lengths = [...new Set(caps)].sort((a, b) => a - b).map((length) => `${valueText(length)} mm`)
  const sentences = [
    changed ? fabricText('setUp', { count: changed, name }) : fabricText('ready', { name }),
    changed > 0 && others > 0 && fabricText('othersReady', { count: others }),
    fabricPresetLeftNote(preset, shapes, (type) => t(`app.sewTypes.${type}`)),
    caps.length > 0 && fabricText('capsKept', { count: caps.length, lengths: lengths.join(', ') }),
    fabricAdvice(preset),
  ]
  // The conditions above leave `false` in the list where a sentence doesn't apply; it must go
  // before joining.
  return sentences.filter(Boolean).join(' ')
}
