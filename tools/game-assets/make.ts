/** `npm run game-assets`: draws the word game's pictures and synthesises its sounds. The output is committed. */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { DEFS } from '../../backend/content/pictures/svg.ts';
import { events } from './events.ts';
import { help } from './help.ts';
import { icons } from './icons.ts';
import { sounds, toWav } from './sounds.ts';

const root = join(import.meta.dirname, '../..');
const assets = join(root, 'src/vq-word-challenge-app/src/assets');

// The renderer knows the app's font and no other. It reads this setting when it is loaded.
const scratch = mkdtempSync(join(tmpdir(), 'kelm-fonts-'));
const fonts = ['700Bold', '800ExtraBold'].map(
  (face) => `<dir>${join(root, 'node_modules/@expo-google-fonts/figtree', face)}</dir>`,
);
process.env.FONTCONFIG_FILE = join(scratch, 'fonts.conf');
writeFileSync(
  process.env.FONTCONFIG_FILE,
  `<fontconfig>${fonts.join('')}<cachedir>${scratch}</cachedir></fontconfig>`,
);
const { default: sharp } = await import('sharp');

function write(path: string, content: Buffer) {
  mkdirSync(dirname(join(assets, path)), { recursive: true });
  writeFileSync(join(assets, path), content);
}

for (const [name, { width, height, pixels, frames }] of Object.entries({ ...icons, ...events, ...help })) {
  const size = `width="${pixels}" height="${Math.round((pixels * height) / width)}" viewBox="0 0 ${width} ${height}"`;
  const drawn = frames.map((frame) =>
    sharp(Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" ${size}>${DEFS}${frame}</svg>`)),
  );
  if (drawn.length === 1) {
    write(`images/${name}.png`, await drawn[0].png({ palette: true }).toBuffer());
  } else {
    const stills = await Promise.all(drawn.map((frame) => frame.png().toBuffer()));
    const animation = sharp(stills, { join: { animated: true } }).gif({
      delay: stills.map(() => 140),
      dither: 0,
    });
    write(`images/${name}.gif`, await animation.toBuffer());
  }
}
for (const [name, tones] of Object.entries(sounds)) write(`sounds/SFX_${name}.wav`, toWav(tones));
rmSync(scratch, { recursive: true });
