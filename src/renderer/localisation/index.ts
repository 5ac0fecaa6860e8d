export { type TextValues, type Translate, UI_LANGUAGES } from '../../shared/localisation'
export { RichText } from './RichText'
export { useTranslation } from './useTranslation'
export { applyLanguage, t } from './window-texts'
