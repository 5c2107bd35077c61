import { recordAction } from './simulated/phone';

/** Pitch, start and duration, in seconds. */
const tones = [
  [1047, 0, 0.09],
  [1568, 0.09, 0.16],
] as const;

let audio: AudioContext | undefined;

export const playCheckIn = (volume: number) => {
  recordAction('sound', 'checkin');
  // Browsers don't play sounds before the first press in a page.
  if (!navigator.userActivation?.hasBeenActive) return;
  audio ??= new AudioContext();
  for (const [pitch, after, length] of tones) {
    const tone = new OscillatorNode(audio, { frequency: pitch });
    const loudness = new GainNode(audio, { gain: volume });
    const start = audio.currentTime + after;
    loudness.gain.setTargetAtTime(0, start + length / 2, length / 6);
    tone.connect(loudness).connect(audio.destination);
    tone.start(start);
    tone.stop(start + length);
  }
};
