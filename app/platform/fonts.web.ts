import { Asset } from 'expo-asset';

/** A browser fetches a face when a text first wants it, and shows its own until then. */
export async function loadFonts(faces: Record<string, number>) {
  const rules = Object.entries(faces).map(
    ([family, file]) =>
      `@font-face { font-family: "${family}"; src: url("${Asset.fromModule(file).uri}"); font-display: swap }`,
  );
  const style = document.createElement('style');
  style.textContent = rules.join('\n');
  document.head.append(style);
  // The first screen wants these: a text whose face comes later is laid out twice.
  const first = Object.keys(faces).filter((family) => family.startsWith('OpenSans'));
  await Promise.all(first.map((family) => document.fonts.load(`1em ${family}`)));
}

/** The whole file as an address, for a page that can reach nothing of the app. */
export async function fontAddress(file: number): Promise<string> {
  const font = await (await fetch(Asset.fromModule(file).uri)).blob();
  return new Promise((tell, fail) => {
    const reader = new FileReader();
    reader.onload = () => tell(String(reader.result));
    reader.onerror = fail;
    reader.readAsDataURL(font);
  });
}
