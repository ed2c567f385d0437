/** Brings all of the application's files to the device. A phone has had them since it was installed. */
export async function fetchOwnFiles() {}
