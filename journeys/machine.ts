/** What a phone has and this machine lacks. */
export const mockWindow = { x: 0, y: 0, width: 360, height: 740 };
/** Of the phone's own bar. */
export const mockBar = 48;

const mockSafe = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  ...jest.requireActual('expo-secure-store'),
  getItem: (name: string) => mockSafe.get(name) ?? null,
  setItem: (name: string, text: string) => void mockSafe.set(name, text),
  getItemAsync: async (name: string) => mockSafe.get(name) ?? null,
  setItemAsync: async (name: string, text: string) => void mockSafe.set(name, text),
  deleteItemAsync: async (name: string) => void mockSafe.delete(name),
}));
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: {
    insets: { top: 24, right: 0, bottom: mockBar, left: 0 },
    frame: mockWindow,
  },
}));
const mockNobody = { remove() {} };
/** A phone whose maker has no push service. */
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  setNotificationChannelAsync: async () => null,
  setNotificationHandler: () => {},
  addNotificationResponseReceivedListener: () => mockNobody,
  getLastNotificationResponse: () => null,
  getDevicePushTokenAsync: () => Promise.reject(new Error('No service')),
  requestPermissionsAsync: async () => ({}),
  dismissAllNotificationsAsync: async () => {},
  setBadgeCountAsync: async () => true,
}));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
