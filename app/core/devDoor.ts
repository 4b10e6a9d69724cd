import { Platform } from 'react-native';
import { onBackKey } from '#/platform/backKey';
import { uniqueId } from '#/platform/device';
import { recorded } from '#/platform/recorder';
import { Cache } from './api/cache';
import { appOperations, LANGUAGE_CODE } from './application/state';
import { askBank } from './ask';
import { Config } from './config';
import { FirstLoginType } from './constants';
import { deeplinkHandler } from './deepLinks/handler';
import { type RequestId, resourceHttp } from './house';
import { navigate, navigationRef, pop, push, type RouteName, resetTo, resetToParam, whenReady } from './navigation';
import { noticeTapped } from './push/notices';
import { SIZE } from './scaling';
import { keepStackForLink } from './session';
import { dispatch } from './store';
import type { Language } from './translator';
import { userOperations } from './user/state';

type Person = { userName: string; password: string; mobile: string; securityTypeMB: string };
type Started = { tranId: string; deviceID: string };
type Sms = { to: string; text: string };

const learn = async <Answer>(what: string, request?: RequestInit): Promise<Answer> =>
  (await fetch(`${Config.API_URL_GAME}test/${what}`, request)).json();

async function request<Answer>(type: string, id: RequestId, body: object): Promise<Answer> {
  const answer = await askBank<Answer>({ type, meta: { ...resourceHttp[id], body: { ...body } } });
  if (!answer.ok) throw new Error(answer.failure.message);
  return answer.data;
}

const codeFor = async ({ mobile }: Person) =>
  (await learn<Sms[]>('sms')).findLast(({ to }) => to === mobile)?.text.match(/\d{8}/)?.[0];

/** Who confirms by a finger does so on this phone too. */
async function setUpFinger(person: Person) {
  const { tranId } = await request<Started>('setting/SEND_OTP_VERIFY', 'requestFingerTransaction', {});
  await request('setting/ACTIVE_FP_VERIFY', 'registerFingerTransaction', { tranId, otpInput: await codeFor(person) });
}

async function signIn(name: string | null) {
  const people = await learn<Person[]>('people');
  const person = name ? people.find(({ userName }) => userName === name) : people[0];
  if (!person)
    throw new Error(`Nobody is called ${name}; there are ${people.map(({ userName }) => userName).join(', ')}`);
  const { userName, password, securityTypeMB } = person;
  // Newcomers have chosen their own password by now.
  await learn('customer', { method: 'POST', body: JSON.stringify({ userName, loginCount: 1, isPwdExpired: false }) });
  const body = { userName, password, uiid: uniqueId(), isCheckDecree: true, isConfirmDecree: '1' };
  const { tranId, deviceID: uiid } = await request<Started>('login/LOGIN', 'sendSmsActive', body);
  await request('login/ACTIVE', 'activeService', { tranId, uiid, otpInput: await codeFor(person) });
  if (securityTypeMB === 'FP') await setUpFinger(person);
  dispatch(appOperations.saveFirstLogin(FirstLoginType.other));
  await askBank(userOperations.getInfoUser());
}

/** Beside the phone, where a window has room for it, stands what the bank sends to phones and shows to their cameras. */
function showSms() {
  const style = `#sms{position:fixed;top:24px;left:calc(50% + ${SIZE.width / 2 + 24}px);width:min(380px,50% - ${SIZE.width / 2 + 48}px);
height:calc(100% - 48px);border:0;border-radius:12px;background:#fff}@media(max-width:1000px){#sms{display:none}}`;
  // Nothing of it is loaded while it is hidden, and the only frames on the page are the app's own.
  const page = `<object id="sms" title="SMS" type="text/html" data="${Config.API_URL_GAME}sms"></object>`;
  document.body.insertAdjacentHTML('beforeend', `<style>${style}</style>${page}`);
}

const screens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/**
 * Lets a developer into any screen by its address: `/?open=InternalTransfer&params={...}&as=thuha&lang=en`. Only builds
 * that set EXPO_PUBLIC_DEV_DOOR have it, and only a bank that was started for tests tells it passwords and codes.
 */
export async function devDoor() {
  // What a check can measure, send into the app from outside and read of what the outside was told.
  const handleDeeplink = (link: string) => {
    keepStackForLink();
    deeplinkHandler.handleDeeplink(link);
  };
  Object.assign(globalThis, { door: { dispatch, push, Cache, handleDeeplink, noticeTapped, recorded, screens } });
  // Where no screen takes the back key, a phone's own navigator does; browsers have none.
  if (Platform.OS === 'web') {
    onBackKey(pop);
    showSms();
  }
  const asked = new URLSearchParams(globalThis.location?.search);
  const route = asked.get('open') as RouteName | null;
  if (!route) return;
  const isSignedOut = asked.get('as') === 'nobody';
  const params = JSON.parse(asked.get('params') ?? '{}');
  try {
    dispatch(appOperations.updateLanguage((asked.get('lang') as Language) ?? LANGUAGE_CODE.VI));
    dispatch(appOperations.tooltipComplete());
    if (!isSignedOut) await signIn(asked.get('as'));
    await new Promise<void>(whenReady);
    if (isSignedOut) return resetToParam(route, params);
    resetTo('MainScreen');
    navigate(...([route, params] as unknown as Parameters<typeof navigate>));
  } finally {
    document.documentElement.setAttribute('data-door', route);
  }
}
