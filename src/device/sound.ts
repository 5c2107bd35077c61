import { createAudioPlayer, setAudioModeAsync, type AudioPlayer } from 'expo-audio';

let player: AudioPlayer | undefined;

const play = async (volume: number) => {
  if (!player) {
    // Else the tones would interrupt the traveller's music.
    await setAudioModeAsync({ interruptionMode: 'mixWithOthers' });
    player ??= createAudioPlayer(require('./sounds/checkin.wav'));
  }
  player.volume = volume;
  void player.seekTo(0);
  player.play();
};

/** Two short tones. `volume` is from 0 to 1. */
export const playCheckIn = (volume: number) => {
  // Without the sound the traveller still sees and feels the signal.
  play(volume).catch(() => undefined);
};
