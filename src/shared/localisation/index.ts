export { fileSize } from './file-size'
export { LANGUAGE_IDS, LANGUAGE_NAMES, type LanguageId, type TranslatedLanguage } from './languages'
export { mapTexts, pseudoResources, pseudoString, type TextTree } from './pseudo'
export { type QuotedText, type QuotedValues, quotedText, wordedText, wordedValues } from './quoted-text'
export { filledText, registerSharedI18n, sectionTexts, sharedT, type Translate } from './shared-texts'
export { type TextValue, type TextValues, valueText, withDecimals } from './text-values'
export {
  decimalText,
  localeOf,
  percentText,
  runningMark,
  writeNumbersAs,
  writtenDate,
  writtenNumber,
} from './written'
