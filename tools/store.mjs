// Builds the file that a store takes. Its settings come from the environment alone.
import { mkdirSync, readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { env, root, run, setUp, stop } from './setup.mjs';

const OPTIONS = '<plist version="1.0"><dict><key>method</key><string>app-store-connect</string></dict></plist>';

const BUILDS = {
  android() {
    // A Gradle that is already running would go on with the Node that it was started with.
    run('./gradlew', ['--no-daemon', ':app:bundleRelease'], { cwd: join(root, 'android') });
    return 'android/app/build/outputs/bundle/release/app-release.aab';
  },
  ios() {
    const files = readdirSync(join(root, 'ios'));
    const scheme = files.find((name) => name.endsWith('.xcodeproj')).replace('.xcodeproj', '');
    const folder = 'ios/build/store';
    const archive = ['-allowProvisioningUpdates', '-archivePath', `${folder}/${scheme}.xcarchive`];
    const project = ['-workspace', `ios/${scheme}.xcworkspace`, '-scheme', scheme, '-configuration', 'Release'];
    run('xcodebuild', ['archive', ...project, ...archive, '-destination', 'generic/platform=iOS']);
    mkdirSync(join(root, folder), { recursive: true });
    writeFileSync(join(root, folder, 'options.plist'), OPTIONS);
    run('xcodebuild', [
      ...['-exportArchive', ...archive, '-exportPath', folder],
      ...['-exportOptionsPlist', `${folder}/options.plist`],
    ]);
    return `${folder}/${scheme}.ipa`;
  },
};

const [phone] = process.argv.slice(2);
if (!Object.hasOwn(BUILDS, phone ?? '')) stop('Which store? npm run store android, or npm run store ios');
setUp();
// The native project is made from a package that may still have to be fetched.
delete env.EXPO_OFFLINE;
Object.assign(env, { APP_RELEASE: phone, EXPO_NO_DOTENV: '1' });
run('expo', ['prebuild', '--clean', '--platform', phone]);
console.log(`The file for the store: ${BUILDS[phone]()}`);
