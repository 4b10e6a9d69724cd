import { useEffect, useState } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Column } from './Column';
import type { Rooms as AllRooms } from './Rooms';
import { SplashScreen } from './SplashScreen';

/** Time for the greeting to be seen. */
const GREETING = 1500;

/**
 * The greeting needs nothing of the features, however many there are. They are loaded once it stands: a phone does
 * nothing else meanwhile, not even taking its launch screen away.
 */
export function App() {
  /** When the greeting came to stand. */
  const [since, setSince] = useState(0);
  const [Rooms, setRooms] = useState<typeof AllRooms>();
  const [isReady, setIsReady] = useState(false);
  const [wasSeen, setWasSeen] = useState(false);
  useEffect(() => {
    if (!since) return;
    import('./Rooms').then(
      (loaded) => setRooms(() => loaded.Rooms),
      (failure) =>
        // An app that cannot start has to end where the phone notices it, not behind a greeting that stays.
        setRooms(() => {
          throw failure;
        }),
    );
    setTimeout(() => setWasSeen(true), GREETING);
  }, [since]);
  const isOpen = isReady && wasSeen;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <Column>
        {!isOpen && <SplashScreen onShown={() => setSince((before) => before || Date.now())} />}
        {Rooms && <Rooms since={since} isOpen={isOpen} onReady={() => setIsReady(true)} />}
      </Column>
    </SafeAreaProvider>
  );
}
