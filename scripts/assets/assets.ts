/**
 * Makes the pictures and sounds of the application from their sources:
 *
 *     npm run assets                   everything
 *     npm run assets -- cards/belote   the files whose path holds these words
 *     npm run assets -- --sheet        everything, then .cache/assets.png and the table of sounds
 */
import { mkdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { parseArgs } from 'node:util'
import { drawContactSheet } from './contactSheet'
import { pictures } from './pictures'
import { renderPicture } from './renderPicture'
import { finish } from './sounds/loudness'
import { missingTools, renderVoice } from './sounds/renderVoices'
import { soundTable } from './sounds/soundTable'
import { tableSounds } from './sounds/tableSounds'
import { characters } from './sounds/voices'
import { writeWav } from './sounds/wavFile'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { sheet: { type: 'boolean', default: false } },
})
/**
 * Only the first word counts. It is compared with paths below the assets folder, extension
 * included, so "sounds/" picks the table sounds.
 */
const [wanted = ''] = positionals
const home = join(import.meta.dirname, '../..')
const folder = join(home, 'assets')

await Promise.all(
  pictures
    .filter(({ file }) => file.includes(wanted))
    .map(picture => renderPicture(picture, join(folder, picture.file))),
)

mkdirSync(join(folder, 'sounds'), { recursive: true })
for (const [name, play] of Object.entries(tableSounds)) {
  const file = `sounds/${name}.wav`
  if (file.includes(wanted)) writeFileSync(join(folder, file), writeWav(finish(play())))
}

const voices = Object.keys(characters).filter(key => `voices/${key}.mp3`.includes(wanted))
const missing = missingTools()
// Missing tools matter only if a voice was asked for: "cards/belote" matches no voice path and
// ends without an error. The exit code is set instead of leaving at once, so a sheet can still be
// drawn.
if (voices.length > 0 && missing.length > 0) {
  console.error(`The voices stay as they were: this machine has no ${missing.join(' and no ')}.`)
  process.exitCode = 1
} else {
  mkdirSync(join(folder, 'voices'), { recursive: true })
  for (const key of voices) renderVoice(key, join(folder, `voices/${key}.mp3`))
}

// Comes last because the sheet and the table are made from the folder, which must hold the new
// files by now. The word given does not narrow them. Without lame the table covers the sounds
// alone.
if (values.sheet) {
  const file = join(home, '.cache/assets.png')
  await drawContactSheet(folder, file)
  console.log(
    `${soundTable(folder, missing.includes('lame') ? ['sounds'] : ['sounds', 'voices'])}\n\nAll pictures: ${file}`,
  )
}
