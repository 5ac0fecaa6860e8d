/** Offers the designs that an earlier run left unsaved. */
export async function offerRecovery(): Promise<void> {}
