/** The game's sounds: soft bells, and pops that glide from one pitch to another. */

const RATE = 22_050;

interface Tone {
  /** Seconds. */
  at: number;
  lasts: number;
  /** Semitones from the C above middle C. */
  pitch: number;
  glide?: number;
}

const run = (pitches: number[], gap: number, lasts: number): Tone[] =>
  pitches.map((pitch, index) => ({ at: index * gap, lasts, pitch }));
const pop = (pitch: number, glide: number, lasts = 0.09): Tone[] => [{ at: 0, lasts, pitch, glide }];

export const sounds: Record<string, Tone[]> = {
  ButtonClick: pop(4, -3, 0.05),
  OpenPop: pop(-2, 12),
  ClosePop: pop(7, -12),
  LetterSwipe: pop(7, 1, 0.08),
  Shuffle: run([0, 7, 2, 9, 4, 12], 0.04, 0.07),
  WordFound: run([4, 7, 12], 0.07, 0.3),
  WordNotFound: run([-8, -11], 0.11, 0.18),
  PowerUp1: run([7, 14], 0.07, 0.25),
  PowerUp2: run([7, 11, 14], 0.06, 0.25),
  PowerUp3: run([0, 7, 12, 16, 19], 0.05, 0.3),
  WelcomeLevel: run([0, 7], 0.12, 0.35),
  LevelComplete: run([0, 4, 7, 12, 7, 12, 16], 0.1, 0.5),
  DailyStreakProgress: run([0, 2, 4, 7, 9, 12], 0.13, 0.22),
  Reward: run([12, 16, 19, 24], 0.06, 0.4),
};

function sample({ at, lasts, pitch, glide = 0 }: Tone, time: number) {
  const age = time - at;
  if (age < 0 || age > lasts) return 0;
  const phase = 2 * Math.PI * age * 523.25 * 2 ** ((pitch + (glide * age) / lasts / 2) / 12);
  const loudness = Math.min(age / 0.004, 1) * (1 - age / lasts) ** 2.5;
  return loudness * (Math.sin(phase) + 0.25 * Math.sin(2 * phase) + 0.08 * Math.sin(3 * phase));
}

/** One channel of 16 bits. */
export function toWav(tones: readonly Tone[]) {
  const count = Math.ceil(Math.max(...tones.map(({ at, lasts }) => at + lasts)) * RATE);
  const wav = Buffer.alloc(44 + 2 * count);
  wav.write('RIFF', 0);
  wav.writeUInt32LE(wav.length - 8, 4);
  wav.write('WAVEfmt ', 8);
  for (const [index, value] of [16, 0x1_0001, RATE, 2 * RATE, 0x10_0002].entries())
    wav.writeUInt32LE(value, 16 + 4 * index);
  wav.write('data', 36);
  wav.writeUInt32LE(2 * count, 40);
  for (let index = 0; index < count; index++) {
    const level = tones.reduce((sum, tone) => sum + sample(tone, index / RATE), 0);
    wav.writeInt16LE(Math.round(Math.tanh(level * 0.4) * 26_000), 44 + 2 * index);
  }
  return wav;
}
