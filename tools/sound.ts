import { execFileSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { RATE } from '../theme/sound/dsp.ts';
import { effectLoudness, effects } from '../theme/sound/effects.ts';
import { master, perform, reverberate, type Stereo } from '../theme/sound/mix.ts';
import { readScore } from '../theme/sound/score.ts';

// Plays the scores and effects into theme/sound/files, from where the build takes them. Only who changes a sound needs
// this, and ffmpeg for it:   tsx tools/sound.ts [name …]
const sound = join(dirname(fileURLToPath(import.meta.url)), '../theme/sound');
const scores = readdirSync(join(sound, 'scores')).map((file) => file.replace('.txt', ''));
const MUSIC = -18;

function save(folder: string, name: string, [left, right]: Stereo, options: string[]): void {
  mkdirSync(join(sound, 'files', folder), { recursive: true });
  const samples = new Float32Array(left.length * 2);
  for (let i = 0; i < left.length; i++) [samples[2 * i], samples[2 * i + 1]] = [left[i], right[i]];
  const encode = ['-y', '-loglevel', 'error', '-f', 'f32le', '-ar', String(RATE), '-ac', '2', '-i', '-', '-c:a', 'libmp3lame', '-map_metadata', '-1', '-id3v2_version', '0'];
  execFileSync('ffmpeg', [...encode, ...options, join(sound, 'files', folder, `${name}.mp3`)], { input: Buffer.from(samples.buffer), stdio: ['pipe', 'inherit', 'inherit'] });
}

function playEffect(name: string): Stereo {
  const dry = effects[name][0]();
  const track = new Float32Array(dry.length + 0.5 * RATE);
  track.set(dry);
  const hall = reverberate(track, 0.7);
  return [0, 1].map((side) => track.map((x, i) => x + 0.12 * hall[side][i])) as Stereo;
}

const wanted = process.argv.slice(2);
for (const name of wanted.length ? wanted : [...scores, ...Object.keys(effects)]) {
  console.log(name);
  if (Object.hasOwn(effects, name)) save('sound_effect', name, master(playEffect(name), effectLoudness(name), -4, 0.003), ['-ac', '1', '-ar', '32000', '-b:a', '48k']);
  else save('background_music', name, master(perform(readScore(readFileSync(join(sound, 'scores', `${name}.txt`), 'utf8'))), MUSIC), ['-ar', '32000', '-b:a', '48k', '-abr', '1', '-joint_stereo', '1', '-compression_level', '0']);
}
