import { bytesToHex } from '@noble/ciphers/utils.js'

type Sources = { randomBytes: (count: number) => Uint8Array; sha256: (text: string) => Promise<string> }

/** Ties an identity token to the request for it: Apple sees the hash, and the backend compares. */
export async function createNonce({ randomBytes, sha256 }: Sources) {
  const raw = bytesToHex(randomBytes(32))
  return { raw, hashed: (await sha256(raw)).toLowerCase() }
}
