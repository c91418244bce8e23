/** Creates the badge documents that a seafarer lacks. There are no badges yet, so there is nothing to create. */
export async function initializeGamification(_uid: string): Promise<void> {}
