import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { writeResized } from '#/platform/imageResize';
import { chooseFile, choosePicture, measurePicture, type PickedFile, takePicture } from '#/platform/papers';

/** A paper that is ready to be sent. */
export type StagedFile = { type: 'image' | 'PDF'; file: string; name: string };

const LARGE_PICTURE = 1_341_440;
const LARGE_PDF = 5_120_000;
const SIDE = 960;
const QUALITY = 70;

export type Source = 'camera' | 'pictures' | 'files';
const PICK = { camera: takePicture, pictures: choosePicture, files: chooseFile };

/** The last four characters are the ending and its point. */
const stemOf = (name?: string) => name?.slice(0, -4) || String(Date.now());

async function shrunk({ uri, width = 0, height = 0, size }: PickedFile, source: Source) {
  if (source !== 'files') return Utils.resizeImage(uri, width, height, size, 'JPEG', QUALITY);
  const full = await measurePicture(uri);
  const ratio = Math.min(1, SIDE / full.width, SIDE / full.height);
  const target = { width: Math.round(full.width * ratio), height: Math.round(full.height * ratio) };
  return writeResized(uri, target, 'JPEG', QUALITY);
}

/** What keeps a file from being sent; nothing for one that may go. */
export function refusal({ type, size }: Pick<PickedFile, 'type' | 'size'>) {
  if (type.includes('video')) return 'ttr.video_not_approve';
  if (type.includes('pdf')) return size > LARGE_PDF ? 'ttr.file_pdf_over_size' : undefined;
  return type.startsWith('image/') ? undefined : 'ttr.file_wrong_kind';
}

/** Lets the customer choose a paper. Nothing when they choose none; an error says what is wrong with it. */
export async function pickPaper(source: Source): Promise<StagedFile | undefined> {
  const picked = await PICK[source]();
  if (!picked) return undefined;
  const problem = refusal(picked);
  if (problem) throw new Error(t(problem));
  const name = stemOf(picked.name);
  if (picked.type.includes('pdf')) return { type: 'PDF', file: picked.uri, name };
  const file = await shrunk(picked, source).catch(() => {
    if (picked.size > LARGE_PICTURE) throw new Error(t('ttr.file_over_size'));
    return { uri: picked.uri };
  });
  return { type: 'image', file: file.uri, name };
}
