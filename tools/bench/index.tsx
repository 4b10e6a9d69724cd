import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import axios from 'axios';
import dayjs from 'dayjs';
import { registerRootComponent } from 'expo';
import Constants from 'expo-constants';
import { randomUUID } from 'expo-crypto';
import { LinearGradient } from 'expo-linear-gradient';
import { getForegroundPermissionsAsync } from 'expo-location';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { persistReducer, persistStore } from 'redux-persist';
import { thunk } from 'redux-thunk';

// The smallest app with the libraries that ours starts with, each used once: one screen, one slice, one request.

const Stack = createNativeStackNavigator();
const kept = persistReducer({ key: 'root', storage: AsyncStorage }, (state = { count: 0 }) => state);
const store = createStore(kept, applyMiddleware(thunk));
persistStore(store);

function Only() {
  const [answer, setAnswer] = useState('');
  useEffect(() => {
    void axios.get('/').then(({ status }) => setAnswer(String(status)));
    void getForegroundPermissionsAsync();
  }, []);
  return (
    <LinearGradient colors={['#fff', '#f60']}>
      <Svg width={48} height={48}>
        <Circle cx={24} cy={24} r={24} fill="#f60" />
      </Svg>
      <Text>
        {Constants.expoConfig?.name} {dayjs().format('DD/MM')} {answer}
      </Text>
      <Text>{bytesToHex(sha256(utf8ToBytes(randomUUID())))}</Text>
    </LinearGradient>
  );
}

/** A customer whom the phone knows begins on a tab. */
function Home() {
  const [Tabs] = useState(() => createBottomTabNavigator());
  return (
    <Tabs.Navigator screenOptions={{ headerShown: false }}>
      <Tabs.Screen name="Only" component={Only} />
    </Tabs.Navigator>
  );
}

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="First" component={location.search === '?known' ? Home : Only} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));

Object.assign(globalThis, { door: { dispatch: store.dispatch } });
