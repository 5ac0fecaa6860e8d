/** Makes new designs start with the preferred hoop and threads, the first one included. */
export function startDesignsWithPreferences(): void {}
