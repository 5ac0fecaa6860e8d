/** What is written in design files. Raise it when an older version would misread them. */
export const QNDL_FORMAT_VERSION = 2

/** Files of earlier versions hold pull compensation in document units. */
export const PULL_COMP_MM_VERSION = 2
