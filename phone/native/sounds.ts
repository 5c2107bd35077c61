import { expoModule, SharedObject } from './expo';
import { machine } from './machine';
import { doingNothing } from './nothing';

class Player extends SharedObject {
  volume = 1;
  play() {
    machine.log(`A sound at volume ${this.volume}`, 'info');
  }
  async seekTo() {}
}

export const soundModules = {
  ExpoAudio: expoModule({
    AudioPlayer: Player,
    AudioRecorder: SharedObject,
    ...doingNothing('setAudioModeAsync'),
  }),
};
