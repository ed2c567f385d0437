/** Browsers tell too little of the device for the parser that it would take. */
export const device = { modelName: null, osVersion: null, totalMemory: null }
