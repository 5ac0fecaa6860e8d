import { useEffect, useState } from 'react'
import { useStore } from 'zustand'
import type { TextObject } from '../../../shared/document/text-object'
import { shownTabId } from '../../document/open-designs'
import { useLatest } from '../../ui/use-latest'
import { type WordSettings, wordSettings } from './settings'
import { editWord, type WordEditing, type WordEdits } from './word-edits'

/** What the sections of the panel work on. */
export interface EditedWord extends Omit<WordEditing, 'changes'>, Omit<WordEdits, 'store'> {
  /** As the design has it. */
  readonly word: TextObject
  /** As the user has set it by now. */
  readonly settings: WordSettings
}

/** For a component that lives as long as one word is edited. */
export function useWordEdits(word: TextObject): EditedWord {
  const latest = useLatest(word)
  const [{ store, ...edits }] = useState(() => editWord(shownTabId(), () => latest.current))
  const { changes, ...state } = useStore(store)
  const { open, close } = edits
  useEffect(() => {
    open()
    return close
  }, [open, close])
  return { ...state, ...edits, word, settings: wordSettings(word, changes) }
}
