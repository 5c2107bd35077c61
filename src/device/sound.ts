import { createAudioPlayer, type AudioPlayer } from 'expo-audio';

let player: AudioPlayer | undefined;

/** Two short tones. The volume goes from 0 to 1. */
export const playCheckIn = (volume: number) => {
  try {
    player ??= createAudioPlayer(require('./sounds/checkin.wav'));
    player.volume = volume;
    void player.seekTo(0);
    player.play();
  } catch {
    // Who hears nothing still sees and feels it.
  }
};
