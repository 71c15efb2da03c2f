import { execFileSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { RATE } from '../theme/sound/dsp.ts';
import { effectLoudness, effects } from '../theme/sound/effects.ts';
import { master, perform, reverberate, type Stereo } from '../theme/sound/mix.ts';
import { readScore } from '../theme/sound/score.ts';

const root = join(dirname(fileURLToPath(import.meta.url)), '..');
const scores = join(root, 'theme/sound/scores');
const files = join(root, 'theme/sound/files');
// The small files lose a third of a decibel.
const MUSIC_LOUDNESS = -17.7;

/** Every sound of the music list: its name, its place below the resource folder, the file that is shipped, and whether it is music. */
export function gatherSounds(): { name: string; url: string; file: string; isMusic: boolean }[] {
  const { musicList } = JSON.parse(readFileSync(join(root, 'data/music.json'), 'utf8')) as { musicList: { name: string; url: string; type: number }[] };
  return musicList.map(({ name, url, type }) => {
    const parts = url.split('\\');
    return { name, url: parts.join('/'), file: join(files, ...parts.slice(1)), isMusic: type === 1 };
  });
}

function save(folder: string, name: string, [left, right]: Stereo, options: string[]): void {
  mkdirSync(join(files, folder), { recursive: true });
  const samples = new Float32Array(left.length * 2);
  for (let i = 0; i < left.length; i++) [samples[2 * i], samples[2 * i + 1]] = [left[i], right[i]];
  const source = ['-y', '-loglevel', 'error', '-f', 'f32le', '-ar', String(RATE), '-ac', '2', '-i', '-'];
  const encoder = ['-c:a', 'libmp3lame', '-map_metadata', '-1', '-id3v2_version', '0', ...options];
  execFileSync('ffmpeg', [...source, ...encoder, join(files, folder, `${name}.mp3`)], { input: Buffer.from(samples.buffer), stdio: ['pipe', 'inherit', 'inherit'] });
}

function playMusic(name: string): Stereo {
  return master(perform(readScore(readFileSync(join(scores, `${name}.txt`), 'utf8'))), MUSIC_LOUDNESS);
}

function playEffect(name: string): Stereo {
  const dry = effects[name][0]();
  const track = new Float32Array(dry.length + 0.5 * RATE);
  track.set(dry);
  const hall = reverberate(track, 0.7);
  return master([0, 1].map((side) => track.map((x, i) => x + 0.12 * hall[side][i])) as Stereo, effectLoudness(name), -4, 0.003);
}

/**
 * Plays scores and effects into `theme/sound/files`, from where the build takes them. Only who changes a sound needs
 * this, and ffmpeg for it: `tsx tools/sound.ts [name …]`
 */
function record(names: string[]): void {
  const all = [...readdirSync(scores).map((file) => file.replace('.txt', '')), ...Object.keys(effects)];
  for (const name of names.length ? names : all) {
    console.log(name);
    if (Object.hasOwn(effects, name)) save('sound_effect', name, playEffect(name), ['-ac', '1', '-ar', '32000', '-b:a', '48k']);
    else save('background_music', name, playMusic(name), ['-ar', '24000', '-b:a', '44k', '-abr', '1', '-joint_stereo', '1', '-compression_level', '0']);
  }
}

if (process.argv[1] === fileURLToPath(import.meta.url)) record(process.argv.slice(2));
