/** Reads where the user keeps designs and templates. */
export async function loadUserLibraryConfig(_userDataFolder: string): Promise<void> {}

/** Copies the starter designs into the user's library, once for each edition; answers how many files came. */
export async function seedStarterLibrary(
  _starterFolder: string,
  _documentsFolder: string,
  _userDataFolder: string,
): Promise<{ copied: number }> {
  return { copied: 0 }
}
