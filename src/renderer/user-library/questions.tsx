import type { LibraryFile, LibraryUse } from '../../bridge/user-library'
import { useTranslation } from '../localisation'
import { Button, Dialog } from '../ui'
import type { Deletion } from './deletions'

interface DeleteQuestionProps {
  deletion: Deletion
  onClose: () => void
  onAgree: () => void
}

export function DeleteQuestion({ deletion, onClose, onAgree }: DeleteQuestionProps) {
  const { t } = useTranslation()
  const agree = () => {
    onClose()
    onAgree()
  }
  return (
    <Dialog
      alert
      icon="bin"
      tone="danger"
      title={t('library.deleteTitle')}
      onClose={onClose}
      actions={
        <>
          <Button size="large" onClick={onClose}>
            {t('library.cancel')}
          </Button>
          <Button size="large" look="danger" data-first-focus onClick={agree}>
            {t('library.deleteAction')}
          </Button>
        </>
      }
    >
      {deletion.text}
    </Dialog>
  )
}

interface PlaceQuestionProps {
  file: LibraryFile
  onClose: () => void
  onChoose: (how: LibraryUse) => void
}

/** The open design has objects already. */
export function PlaceQuestion({ file, onClose, onChoose }: PlaceQuestionProps) {
  const { t } = useTranslation()
  const choose = (how: LibraryUse) => () => {
    onClose()
    onChoose(how)
  }
  return (
    <Dialog
      alert
      icon="question"
      width={540}
      title={t('library.whereGo', { name: `${file.name}.${file.ext}` })}
      onClose={onClose}
      actions={
        <>
          <Button size="large" onClick={onClose}>
            {t('library.cancel')}
          </Button>
          <Button size="large" onClick={choose('open')}>
            {t('library.openInNewTab')}
          </Button>
          <Button size="large" look="primary" data-first-focus onClick={choose('add')}>
            {t('library.addToDesign')}
          </Button>
        </>
      }
    >
      {t('library.addChoiceText')}
    </Dialog>
  )
}
