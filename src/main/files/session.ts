/** Opens the designs again that were open when the application last ended. */
export async function restoreSession(_userDataFolder: string): Promise<void> {}

/** Notes the files of the open designs, for the next start. */
export function writeSessionSync(_userDataFolder: string, _files: string[], _active: string | null): void {}
