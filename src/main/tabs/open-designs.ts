/** What the shell asks of an open design. */
export interface DesignTab {
  id: string
  title: string
  filePath: string | null
  bus: { isDirty(): boolean }
  /** The recovery copy, kept while there is something to lose. */
  autosaver: { noteChange(): void; clear(): Promise<void>; clearSync(): void; stop(): void } | null
}

const blank: DesignTab = {
  id: 'tab-1',
  title: 'Untitled',
  filePath: null,
  bus: { isDirty: () => false },
  autosaver: null,
}

/** The open designs, in the order of their tabs. */
export const designTabs = {
  active: blank,
  activeId: blank.id,
  all: () => [blank],
}
