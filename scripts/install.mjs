// Plain JavaScript for any Node.js from 20 on: it runs when nothing is installed yet.
import { execFileSync } from 'node:child_process'
import { readFileSync } from 'node:fs'

if (Number(process.versions.node.split('.')[0]) < 20) {
  console.error(`Tarvelo needs Node.js 20 or newer. This is ${process.version}.`)
  process.exit(1)
}

const root = new URL('../', import.meta.url)

const readPackages = file => JSON.parse(readFileSync(new URL(file, root), 'utf8')).packages

/** True when each package lies in node_modules in the version that the lock file names. */
function isInstalled() {
  const wanted = readPackages('package-lock.json')
  try {
    const installed = readPackages('node_modules/.package-lock.json')
    return Object.entries(wanted).every(
      ([path, { version, optional }]) => path === '' || optional || installed[path]?.version === version,
    )
  } catch {
    return false
  }
}

if (!isInstalled()) {
  console.log('Installing the packages. The first time takes a minute or two.')
  execFileSync('npm', ['ci', '--loglevel', 'error'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  })
}
