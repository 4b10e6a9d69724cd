import type { PictureName } from './share';

/** Browsers that cannot share a file save it. */
export async function sharePicture(file: string, as?: PictureName): Promise<void> {
  const picture = new File([await (await fetch(file)).blob()], as?.name ?? 'transaction.jpg', { type: 'image/jpeg' });
  if (navigator.canShare?.({ files: [picture] }))
    return navigator.share({ title: as?.title, files: [picture] }).catch(() => {});
  const link = Object.assign(document.createElement('a'), {
    href: URL.createObjectURL(picture),
    download: picture.name,
  });
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 1000);
}

/** Browsers that cannot share put the address where it can be pasted. */
export const shareLink = (address: string): Promise<unknown> =>
  (navigator.share ? navigator.share({ title: 'Share', url: address }) : navigator.clipboard.writeText(address)).catch(
    () => {},
  );
