import { env, findOnPath, run, setUp } from './setup.mjs';

const [platform, ...more] = process.argv.slice(2);
const TOOL = { android: 'adb', ios: 'xcodebuild' };

setUp();
if (findOnPath(TOOL[platform])) {
  // The native project is made from a package that may still have to be fetched.
  delete env.EXPO_OFFLINE;
  run('expo', [`run:${platform}`, ...more]);
} else {
  run('expo', ['export', '--platform', platform, '--output-dir', `.cache/${platform}`]);
  console.log(
    `Without ${TOOL[platform]} on the PATH no app can be put on a phone here. Its code is built and lies in .cache/${platform}.`,
  );
}
