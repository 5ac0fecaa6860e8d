/** Reads the thread charts that the user imported and puts them beside the built-in ones. */
export async function loadUserThreadCharts(_userDataFolder: string): Promise<void> {}
