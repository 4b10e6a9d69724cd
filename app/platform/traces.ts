import { Directory, Paths } from 'expo-file-system';
import { Networking } from 'react-native';

/**
 * What the phone and its libraries write down by themselves of a customer: photographed papers and their smaller copies,
 * receipts that were shared, answers of the bank and its pictures, what web pages keep. Folder, and what in it is theirs.
 */
const traces = (): [Directory, RegExp][] => {
  const home = Paths.document.parentDirectory;
  return [
    // The app itself unpacks nothing there but fonts.
    [Paths.cache, /^(ImagePicker|DocumentPicker|ImageManipulator|http-cache|image_cache|WebView)$|\.(jpe?g|png)$/],
    [new Directory(home, 'tmp'), /./],
    [new Directory(home, 'app_webview', 'Default'), /Storage|IndexedDB|Service Worker/],
  ];
};

const tryTo = (run: () => void) => {
  try {
    run();
  } catch {
    // The next sign-out tries again.
  }
};

/** For a phone that changes hands. */
export function clearTraces() {
  tryTo(() => Networking.clearCookies(() => {}));
  // A folder that cannot be read keeps none of the others.
  for (const [folder, theirs] of traces())
    tryTo(() => {
      for (const entry of folder.exists ? folder.list() : []) if (theirs.test(entry.name)) tryTo(() => entry.delete());
    });
}
