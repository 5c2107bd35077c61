import { createAudioPlayer, type AudioPlayer } from 'expo-audio';

let player: AudioPlayer | undefined;

/** Two short tones. `volume` is from 0 to 1. */
export const playCheckIn = (volume: number) => {
  try {
    player ??= createAudioPlayer(require('./sounds/checkin.wav'));
    player.volume = volume;
    void player.seekTo(0);
    player.play();
  } catch {
    // The traveller still sees and feels the signal.
  }
};
