import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';
import { quietly } from './core/quietly';
import { keepLaunchScreen } from './platform/launchScreen';
import { marketing } from './platform/marketing';
import { watchUnseenNotices } from './platform/push';
import { keepUpdated } from './platform/updates';
import { App } from './start/App';
import { loadTypefaces } from './themes/typefaces';

keepLaunchScreen();
LogBox.ignoreAllLogs();
watchUnseenNotices((data) => data.source === 'Insider' && quietly(() => marketing.handleMessage(data)));
keepUpdated();
loadTypefaces().catch(() => {}); // texts keep the phone's own face
registerRootComponent(App);
