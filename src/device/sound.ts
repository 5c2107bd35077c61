import { createAudioPlayer, setAudioModeAsync, type AudioPlayer } from 'expo-audio';

const load = async () => {
  // Else the tones would interrupt the traveller's music.
  await setAudioModeAsync({ interruptionMode: 'mixWithOthers' });
  return createAudioPlayer(require('./sounds/checkin.wav'));
};
let player: Promise<AudioPlayer> | undefined;

const play = async (volume: number) => {
  player ??= load();
  const checkIn = await player;
  checkIn.volume = volume;
  void checkIn.seekTo(0);
  checkIn.play();
};

/** Two short tones. `volume` is from 0 to 1. */
export const playCheckIn = (volume: number) => {
  // Without the sound the traveller still sees and feels the signal.
  play(volume).catch(() => undefined);
};
