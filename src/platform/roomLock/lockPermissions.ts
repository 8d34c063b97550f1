/** iOS asks by itself, with the reasons that the app's settings give. */
export async function askForLockPermissions() {}
