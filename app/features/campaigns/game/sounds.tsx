import { useEffect, useEffectEvent, useRef } from 'react';
import { useSelector } from '#/core/store';
import { watchAppState } from '#/platform/appState';
import { WebPage, type WebPageHandle } from '#/platform/WebPage';

type Sound = 'touch' | 'broken' | 'success' | 'fail';

/** Notes as semitones above middle C, and how long each lasts in seconds. */
const TUNES: Record<Sound | 'background', { notes: number[]; each: number }> = {
  touch: { notes: [19], each: 0.08 },
  broken: { notes: [-5, -12, -17], each: 0.07 },
  success: { notes: [0, 4, 7, 12, 16], each: 0.12 },
  fail: { notes: [4, 1, -3], each: 0.22 },
  background: { notes: [0, 4, 7, 9, 7, 4, 2, 7, 0, 4, 7, 12, 9, 7, 4, 2], each: 0.25 },
};

/** The sounds are played and not recorded: nothing has to be packaged, and every phone has a page that can play. */
const PLAYER = `<!doctype html><script>
const tunes = ${JSON.stringify(TUNES)};
// Whoever plays hears the game also on an iPhone that is switched to silent.
if (navigator.audioSession) navigator.audioSession.type = 'playback';
const audio = new AudioContext();
let music;
const play = (name) => {
  const { notes, each } = tunes[name];
  notes.forEach((note, place) => {
    const [tone, loudness, start] = [audio.createOscillator(), audio.createGain(), audio.currentTime + place * each];
    tone.type = 'triangle';
    tone.frequency.value = 261.63 * 2 ** (note / 12);
    loudness.gain.setValueAtTime(name === 'background' ? 0.05 : 0.2, start);
    loudness.gain.exponentialRampToValueAtTime(0.001, start + each);
    tone.connect(loudness).connect(audio.destination);
    tone.start(start);
    tone.stop(start + each);
  });
  return notes.length * each * 1000;
};
addEventListener('message', ({ data }) => {
  audio.resume();
  if (data === 'quiet') clearInterval(music);
  else if (data !== 'background') play(data);
  else {
    clearInterval(music);
    music = setInterval(() => play(data), play(data));
  }
});
</script>`;

const players = new Set<(sound: Sound) => void>();

/** Silent while no game is open. */
export const playSound = (sound: Sound) => {
  for (const play of players) play(sound);
};

/** What is heard while the game is open: the first of its screens draws it, unseen. */
export function GameSounds() {
  const isStopped = useSelector(({ game }) => game.isStopMusic);
  const page = useRef<WebPageHandle>(null);
  const music = () => page.current?.post(isStopped ? 'quiet' : 'background');
  useEffect(music, [isStopped]);
  const goOn = useEffectEvent(music);
  useEffect(() => {
    const hush = () => page.current?.post('quiet');
    return watchAppState({ onActive: goOn, onBackground: hush, onInactive: hush });
  }, []);
  useEffect(() => {
    const play = (sound: Sound) => page.current?.post(sound);
    players.add(play);
    return () => void players.delete(play);
  }, []);
  return (
    <WebPage
      ref={page}
      source={{ html: PLAYER }}
      onLoad={music}
      style={{ position: 'absolute', width: 0, height: 0 }}
    />
  );
}
