/** Prefetches the application's code and pictures. A phone has had them since it was installed. */
export async function fetchOwnFiles() {}
