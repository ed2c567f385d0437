/** What a browser reveals of the device is not worth a user-agent parser. */
export const device = { modelName: null, osVersion: null, totalMemory: null }
