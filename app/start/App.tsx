import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import type { Rooms as AllRooms } from './Rooms';
import { SplashScreen } from './SplashScreen';

/** A browser would make its page wider for what reaches over the edge, or scroll all of it to a sheet still on its way. */
const frame = Platform.select({ web: { overflow: 'clip' } as object });

/** Time for the greeting to be seen. */
const GREETING = 1500;

/** The greeting needs nothing of the features, however many there are: they are loaded while it stands. */
export function App() {
  const [Rooms, setRooms] = useState<typeof AllRooms>();
  const [isReady, setIsReady] = useState(false);
  const [wasSeen, setWasSeen] = useState(false);
  useEffect(() => {
    void import('./Rooms').then((loaded) => setRooms(() => loaded.Rooms));
    setTimeout(() => setWasSeen(true), GREETING);
  }, []);
  const isOpen = isReady && wasSeen;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics} style={frame}>
      {!isOpen && <SplashScreen />}
      {Rooms && <Rooms isOpen={isOpen} onReady={() => setIsReady(true)} />}
    </SafeAreaProvider>
  );
}
