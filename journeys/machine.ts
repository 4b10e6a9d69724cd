import { type AlertButton, AppState, DeviceEventEmitter, Platform } from 'react-native';

/** What a phone has and this machine lacks. */
export const mockWindow = { x: 0, y: 0, width: 360, height: 740 };
/** Of the phone's own bar. */
export const mockBar = 48;

const mockIsAndroid = Platform.OS === 'android';
const { setTimeout: later, clearTimeout: drop } = globalThis;
/** An Android phone's timers rest in the background. */
const resting = new Map<unknown, () => void>();
let isResting = false;
if (mockIsAndroid) {
  globalThis.setTimeout = ((run: (...args: unknown[]) => void, time?: number, ...args: unknown[]) => {
    const id = later(() => (isResting ? resting.set(id, () => run(...args)) : run(...args)), time);
    return id;
  }) as typeof setTimeout;
  globalThis.clearTimeout = (id) => {
    resting.delete(id);
    drop(id ?? undefined);
  };
}

/** Time that passes whatever the phone does. */
export const pass = (ms: number) => new Promise<void>((done) => later(done, ms));

const become = (state: 'active' | 'inactive' | 'background') =>
  DeviceEventEmitter.emit('appStateDidChange', { app_state: state });

/** The phone around the app, in the order in which its systems tell of things. */
export const mockPhone = {
  tapped: (_notice: object) => {},
  /** The buttons of the phone's own box. */
  box: [] as AlertButton[],
  leave() {
    if (!mockIsAndroid) become('inactive');
    become('background');
    isResting = mockIsAndroid;
  },
  /** A tapped notice or link comes before the app is told that it is in front. */
  async comeBack(minutes: number, notice?: object) {
    const then = Date.now;
    Date.now = () => then() + minutes * 60_000;
    const content = { data: { injectedData: JSON.stringify(notice) } };
    if (notice) mockPhone.tapped({ notification: { request: { identifier: 'notice', content, trigger: null } } });
    await pass(50);
    become('active');
    isResting = false;
    for (const [id, run] of resting) if (resting.delete(id)) run();
  },
};

jest.mock('react-native/src/private/specs_DEPRECATED/modules/NativeAppState', () => ({
  __esModule: true,
  default: {
    getConstants: () => ({ initialAppState: 'active' }),
    getCurrentAppState: () => {},
    addListener() {},
    removeListeners() {},
  },
}));
/** Over another app Android shows no box, and forgets it. */
const mockShowBox = (_title: string, _message?: string, buttons: AlertButton[] = []) => {
  if (!mockIsAndroid || AppState.currentState !== 'background') mockPhone.box = buttons;
};
jest.mock('react-native/Libraries/Alert/Alert', () => ({
  __esModule: true,
  default: { alert: (...box: Parameters<typeof mockShowBox>) => mockShowBox(...box) },
}));
// Jest's own take whatever they are given.
jest.mock('react-native/Libraries/AppState/AppState', () =>
  jest.requireActual('react-native/Libraries/AppState/AppState'),
);
jest.mock('react-native/Libraries/Components/ScrollView/ScrollView', () =>
  jest.requireActual('react-native/Libraries/Components/ScrollView/ScrollView'),
);
jest.mock('react-native/Libraries/Components/RefreshControl/RefreshControl', () =>
  jest.requireActual('react-native/Libraries/Components/RefreshControl/RefreshControl'),
);
jest.mock('react-native/Libraries/Components/TextInput/TextInput', () =>
  jest.requireActual('react-native/Libraries/Components/TextInput/TextInput'),
);

/** On a phone, an event that moves things without JavaScript is no function. */
jest.mock('react-native/Libraries/Animated/AnimatedEvent', () => {
  const { AnimatedEvent, ...rest } = jest.requireActual('react-native/Libraries/Animated/AnimatedEvent');
  class NativeEvent extends AnimatedEvent {
    constructor(values: unknown[], config: { useNativeDriver: boolean }) {
      super(values, config);
      this.__isNative = config.useNativeDriver;
    }
    __attach() {}
    __detach() {}
  }
  return { ...rest, AnimatedEvent: NativeEvent };
});

/** What the app has told native views to do. */
export const mockCommands: { view: { props: Record<string, unknown> }; name: string; args: unknown[] }[] = [];
jest.mock('react-native/Libraries/Utilities/codegenNativeCommands', () => ({
  __esModule: true,
  default: ({ supportedCommands }: { supportedCommands: string[] }) =>
    Object.fromEntries(
      supportedCommands.map((name) => [
        name,
        (view: (typeof mockCommands)[number]['view'], ...args: unknown[]) => mockCommands.push({ view, name, args }),
      ]),
    ),
}));

const mockSafe = new Map<string, { text: string; isLocked?: boolean }>();
let mockIsAsking = false;
/** Nothing is shown over another app: an iPhone says so, Android never answers and lets no other question come up. */
async function mockAskFinger() {
  const isUnseen = AppState.currentState === 'background';
  if (isUnseen && !mockIsAndroid) throw new Error('User interaction is not allowed');
  if (mockIsAsking) throw new Error('Authentication is already in progress');
  mockIsAsking = true;
  if (isUnseen) await new Promise(() => {});
  mockIsAsking = false;
}
type SafeOptions = { requireAuthentication?: boolean };
jest.mock('expo-secure-store', () => ({
  ...jest.requireActual('expo-secure-store'),
  canUseBiometricAuthentication: () => true,
  getItem: (name: string) => mockSafe.get(name)?.text ?? null,
  setItem: (name: string, text: string) => void mockSafe.set(name, { text }),
  async getItemAsync(name: string) {
    const kept = mockSafe.get(name);
    if (kept?.isLocked) await mockAskFinger();
    return kept?.text ?? null;
  },
  async setItemAsync(name: string, text: string, { requireAuthentication: isLocked }: SafeOptions = {}) {
    if (isLocked && mockIsAndroid) await mockAskFinger();
    mockSafe.set(name, { text, isLocked });
  },
  deleteItemAsync: async (name: string) => void mockSafe.delete(name),
}));
jest.mock('expo-local-authentication', () => ({
  ...jest.requireActual('expo-local-authentication'),
  getEnrolledLevelAsync: async () => 3,
  hasHardwareAsync: async () => true,
  isEnrolledAsync: async () => true,
  supportedAuthenticationTypesAsync: async () => [1],
  async authenticateAsync() {
    await mockAskFinger();
    return { success: true };
  },
}));
jest.mock('expo-application', () => ({
  ...jest.requireActual('expo-application'),
  getAndroidId: () => 'a1b2c3d4e5f60718',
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
  clearLastNotificationResponse: () => {},
  addNotificationResponseReceivedListener(tell: (notice: object) => void) {
    mockPhone.tapped = tell;
    return mockNobody;
  },
  getLastNotificationResponse: () => null,
  getDevicePushTokenAsync: () => Promise.reject(new Error('No service')),
  requestPermissionsAsync: async () => ({}),
  dismissAllNotificationsAsync: async () => {},
  setBadgeCountAsync: async () => true,
}));
jest.mock('expo-contacts', () => ({}));
jest.mock('expo-contacts/legacy', () => ({}));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
