/** Reads the default folder of exports. */
export async function loadOutputConfig(_userDataFolder: string): Promise<void> {}

/** Reads the sizes of export sets. */
export async function loadExportSetConfig(_userDataFolder: string): Promise<void> {}
