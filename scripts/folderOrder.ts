/** The lint rule that holds the order of the folders. `.oxlintrc.json` loads this file. */
import { posix, relative, sep } from 'node:path'
import { fileURLToPath } from 'node:url'

/**
 * The folders of `src/` from the ground up. A file may import from its own line and from those before it.
 * `*` stands for any game. A file belongs to the longest entry that its path begins with.
 */
const folderOrder = [
  'platform',
  'messages',
  'core',
  'model',
  'ui',
  'games',
  'reactions',
  'table',
  'games/*/table',
  'services',
  'account',
  'cafes',
  'social',
  'matchmaking',
  'online',
  'games/*/online',
  'lobby',
  'practice',
  'ordering',
  'store',
  'home',
  'root',
  'routes',
  'dev',
  'gallery',
]

const patterns = folderOrder
  .toSorted((a, b) => b.length - a.length)
  .map(folder => ({ folder, pattern: new RegExp(`^${folder.replace('*', '[^/]+')}(/|$)`) }))

const folderOf = (path: string) => patterns.find(({ pattern }) => pattern.test(path))?.folder

/** Why one file may not import the other, or null. Both paths are relative to `src/`. */
function findOrderFault(importer: string, imported: string): string | null {
  // The entry and its few neighbours stand above all folders.
  if (!importer.includes('/')) return null
  const from = folderOf(importer)
  const to = folderOf(imported)
  if (!from) return `The folder of ${importer} has no place in scripts/folderOrder.ts yet.`
  if (to && folderOrder.indexOf(to) <= folderOrder.indexOf(from)) return null
  return `${from}/ may not import ${imported}, which stands above it. See scripts/folderOrder.ts.`
}

type ImportNode = { source?: { value?: unknown } | null }
type Context = { filename: string; report: (problem: { node: ImportNode; message: string }) => void }

const SRC = fileURLToPath(new URL('../src', import.meta.url))

const rule = {
  create(context: Context) {
    const importer = relative(SRC, context.filename).replaceAll(sep, '/')
    function check(node: ImportNode) {
      const imported = pathOf(String(node.source?.value), importer)
      const message = imported && findOrderFault(importer, imported)
      if (message) context.report({ node, message })
    }
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    }
  },
}

/** Where an import leads, relative to `src/`. Null for a package or an asset. */
function pathOf(specifier: string, importer: string) {
  if (specifier.startsWith('@/')) return specifier.slice(2)
  return specifier.startsWith('.') ? posix.join(posix.dirname(importer), specifier) : null
}

export default { meta: { name: 'tarvelo' }, rules: { 'folder-order': rule } }
