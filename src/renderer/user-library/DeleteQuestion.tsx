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
