/** Reads the sizes of export sets. */
export async function loadExportSetConfig(_userDataFolder: string): Promise<void> {}
