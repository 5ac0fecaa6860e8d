import type { ReactNode } from 'react'
import type { LibraryFile, TemplateFacts } from '../../bridge/user-library'
import { trimMm } from '../../shared/geometry/units'
import { fileSize } from '../../shared/localisation'
import { appBridge } from '../bridge'
import { formatDate, useTranslation } from '../localisation'
import { Button, tipAttributes } from '../ui'
import cardStyles from './cards/Cards.module.css'
import { Thumbnail } from './cards/FileCard'
import styles from './InfoPanel.module.css'
import { kindName } from './library-changes'
import { useEditableTwin } from './use-editable-twin'
import type { Library } from './use-library'
import { useTemplateFacts } from './use-template-facts'

/** Tells of the chosen file, or of how much is chosen. */
export function InfoPanel({ library }: { library: Library }) {
  const { t } = useTranslation()
  const { kind, root, places, primary, selection } = library
  const file = selection.files.size > 1 || selection.folders.size ? undefined : primary
  const here = root && (places.at ? `${root}/${places.at}` : root)
  return (
    <aside className={styles.panel} aria-label={t('library.infoLabel')}>
      <div className={styles.told}>
        {file ? (
          <FileFacts file={file}>
            {file.ext !== 'qndl' && <ChangeableDesigns file={file} library={library} />}
          </FileFacts>
        ) : (
          <Chosen library={library} />
        )}
      </div>
      <div className={styles.folders}>
        {file ? (
          <Button
            wide
            icon="folder"
            tip={t('library.showFileTip')}
            onClick={() => appBridge.userLibraryReveal(file.path)}
          >
            {t('library.showInFolder')}
          </Button>
        ) : (
          <Button
            wide
            icon="folder"
            tip={t('library.openFolderTip')}
            onClick={() => here && appBridge.userLibraryReveal(here)}
          >
            {t('library.openFolder')}
          </Button>
        )}
        <Button
          wide
          look="quiet"
          tip={t('library.changeFolderTip', { kind: kindName(kind) })}
          onClick={library.pickFolder}
        >
          {t('library.changeFolder')}
        </Button>
      </div>
    </aside>
  )
}

/** Points to what can be changed, where the file itself can't. */
function ChangeableDesigns({ file, library }: { file: LibraryFile; library: Library }) {
  const { t } = useTranslation()
  const twin = useEditableTwin(file)
  return (
    <div className={styles.twin}>
      <p className={styles.hint}>{t('library.finishedStitches')}</p>
      <Button icon="template" onClick={() => (twin ? library.showFile(twin) : library.showKind('templates'))}>
        {twin ? t('library.showTemplate') : kindName('templates')}
      </Button>
    </div>
  )
}

function Chosen({ library: { kind, selection, folders } }: { library: Library }) {
  const { t } = useTranslation()
  const { size: files } = selection.files
  const { size: count } = selection.folders
  if (count === 1 && !files) {
    const name = folders.find(({ rel }) => selection.folders.has(rel))?.name ?? ''
    return <p className={styles.summary}>{t('library.folderSuffix', { name })}</p>
  }
  const isDesigns = kind === 'designs'
  return (
    <>
      {count > 0 && (
        <p className={styles.summary}>
          {t(files === 1 ? 'library.foldersAndFile' : 'library.foldersSelected', { count })}
        </p>
      )}
      {files > 0 && !(count && files === 1) && (
        <p className={styles.summary}>{t('library.filesSelected', { count: files })}</p>
      )}
      {!count && !files && (
        <p className={styles.hint}>
          {t(isDesigns ? 'library.dropTextDesigns' : 'library.dropTextTemplates')}.{' '}
          {t(isDesigns ? 'library.dropHintDesigns' : 'library.dropHintTemplates')}
        </p>
      )}
    </>
  )
}

function FileFacts({ file, children }: { file: LibraryFile; children: ReactNode }) {
  const { t } = useTranslation()
  const facts = useTemplateFacts(file.ext === 'qndl' ? file : undefined)
  return (
    <>
      <div className={`${cardStyles.picture} ${styles.picture}`}>
        <Thumbnail file={file} />
      </div>
      <h2 className={styles.name}>{file.name}</h2>
      {facts?.designName && facts.designName !== file.name && (
        <p className={styles.hint} {...tipAttributes({ tip: t('library.designNameTip') })}>
          {facts.designName}
        </p>
      )}
      {children}
      <dl className={styles.facts}>
        <Fact label={t('library.infoFormat')}>{file.ext.toUpperCase()}</Fact>
        {facts && <TemplateRows facts={facts} />}
        <Fact label={t('library.infoFile')}>{fileSize(file.sizeBytes)}</Fact>
        <Fact label={t('library.infoModified')}>{formatDate(new Date(file.modifiedMs), 'medium')}</Fact>
      </dl>
      {facts === undefined && <p className={styles.hint}>{t('library.readingFile')}</p>}
      {facts?.notes && (
        <div className={styles.notes}>
          <h3>{t('library.infoNotes')}</h3>
          <p data-selectable>{facts.notes}</p>
        </div>
      )}
    </>
  )
}

function TemplateRows({ facts }: { facts: TemplateFacts }) {
  const { t } = useTranslation()
  const { objects, texts, colors, widthMm, heightMm, frame } = facts
  return (
    <>
      <Fact label={t('library.infoObjects')}>
        {texts ? t('library.infoTexts', { objects, count: texts }) : objects}
      </Fact>
      {widthMm !== undefined && heightMm !== undefined && (
        <Fact label={t('library.infoSize')}>
          {t('library.frameMm', { width: trimMm(widthMm), height: trimMm(heightMm) })}
        </Fact>
      )}
      <Fact label={t('library.infoFrame')}>{frame}</Fact>
      {colors.length > 0 && (
        <Fact label={t('library.infoColours', { count: colors.length })}>
          <span className={styles.colours}>
            {colors.map((colour) => (
              <i key={colour} style={{ background: colour }} />
            ))}
          </span>
        </Fact>
      )}
    </>
  )
}

const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <>
    <dt>{label}</dt>
    <dd>{children}</dd>
  </>
)
