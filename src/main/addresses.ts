/**
 * The maker's services on the web. None has an address yet, so nothing is sent or opened; whoever publishes the
 * application sets them here.
 */
export const addresses: { usageEvents: string | null; webSite: string | null } = {
  usageEvents: null,
  webSite: null,
}
