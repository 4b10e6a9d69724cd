import { Directory, File, Paths } from 'expo-file-system';
import { GameGif } from '#/core/gameGif';
import { type AnimationName, addressOf, NAMES } from './animationNames';

/** A file has its name only once it is complete: a broken one would stay for ever. */
async function fetchOnce(name: AnimationName) {
  const file = new File(GameGif[name]);
  if (file.exists) return;
  const part = await File.downloadFileAsync(addressOf(name), new File(`${GameGif[name]}.part`), { idempotent: true });
  await part.move(file);
}

/** The game is played without an animation that cannot be had. */
export async function fetchAnimations() {
  const folder = new Directory(Paths.document, 'game_pig', 'gif');
  folder.create({ intermediates: true, idempotent: true });
  await Promise.allSettled(NAMES.map(fetchOnce));
}

export const animationOf = (name: AnimationName): string => GameGif[name];
