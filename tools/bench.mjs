import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { join } from 'node:path';
import { end, startBank } from './servers.mjs';
import { env, findChromium, root, run, setUp } from './setup.mjs';

// Prints figures side by side. It judges nothing: they differ from machine to machine, their relation much less.

const RUNS = 9;
/** How long the bank's greeting stands in any case, in milliseconds. */
const GREETING = 1500;
const smallest = join(root, '.cache/smallest');

setUp({ browser: true });
const { chromium } = await import('@playwright/test');
env.EXPO_PUBLIC_DEV_DOOR = '1';
const quiet = { stdio: ['ignore', 'ignore', 'inherit'] };
run('expo', ['export', '--platform', 'web', '--output-dir', join(root, 'dist')], quiet);
run('expo', ['export', '--platform', 'web', '--output-dir', smallest], { ...quiet, cwd: join(root, 'tools/bench') });

const files = createServer(async ({ url }, response) => {
  const name = /^\/(\?|$)/.test(url) ? 'index.html' : decodeURIComponent(url);
  const type = name.endsWith('.js') ? 'text/javascript' : name.endsWith('.html') ? 'text/html' : 'image/png';
  response.setHeader('Content-Type', type).end(await readFile(join(smallest, name)).catch(() => ''));
}).listen(0);
const bank = await startBank({ name: 'bench' });
const browser = await chromium.launch({ executablePath: findChromium() });

const phone = { viewport: { width: 414, height: 896 }, isMobile: true };

/** What a phone keeps whose customer has signed in before. */
async function knownPhone() {
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  await page.goto(`${bank.address}/?open=HomeScreen&as=thuha`);
  await page.waitForSelector('html[data-door]');
  await page.evaluate(() => globalThis.door.dispatch({ type: 'application/INTRO_COMPLETED' }));
  await page.waitForFunction(() => /showIntro\W+false/.test(localStorage.getItem('persist:root')));
  await page.waitForFunction(() => localStorage.getItem('CONFIG_HOME_CACHE'));
  const storageState = await context.storageState();
  await context.close();
  return storageState;
}

const smallestApp = `http://localhost:${files.address().port}`;
/** Each start of ours, and the smallest app's with the same libraries. */
const starts = {
  newcomer: [{ address: bank.address, greeting: GREETING }, { address: smallestApp }],
  known: [
    { address: bank.address, greeting: GREETING, storageState: await knownPhone() },
    { address: `${smallestApp}?known` },
  ],
};

const middle = (numbers) => numbers.sort((a, b) => a - b)[Math.floor(numbers.length / 2)];

const SCRIPT = ['EvaluateScript', 'v8.compile', 'FunctionCall', 'RunMicrotasks', 'EventDispatch', 'TimerFire'];

/** Runs in the page: leaves a mark in it and in the trace once the first words have been painted. */
function markFirstScreen() {
  const watch = new MutationObserver(() => {
    const words = [...document.querySelectorAll('#root [dir]')];
    if (!words.some((text) => text.textContent.trim() && text.checkVisibility())) return;
    watch.disconnect();
    requestAnimationFrame(() =>
      setTimeout(() => {
        console.timeStamp('first screen');
        document.documentElement.dataset.stood = performance.now();
      }),
    );
  });
  watch.observe(document, { childList: true, subtree: true, characterData: true, attributes: true });
}

/**
 * Milliseconds that the page's scripts kept the processor busy, until the first screen stood and in all: what else the
 * machine does meanwhile does not count.
 */
function scriptTime({ traceEvents }) {
  const { ts: stood } = traceEvents.find(({ args }) => args.data?.message === 'first screen');
  const first = traceEvents.find(({ name, args }) => name === 'EvaluateScript' && /\/index-/.test(args.data?.url));
  const own = traceEvents
    .filter(({ name, pid, tid }) => pid === first.pid && tid === first.tid && SCRIPT.includes(name))
    // Chromium leaves out what it measured as nothing.
    .map(({ ts, dur = 0, tdur = 0 }) => ({ ts, dur, tdur }))
    .sort((one, other) => one.ts - other.ts || other.dur - one.dur);
  let [end, until, all] = [0, 0, 0];
  for (const { ts, dur, tdur } of own) {
    // A script that another one has called is part of it.
    if (ts < end) continue;
    end = ts + dur;
    all += tdur / 1000;
    if (ts < stood) until += tdur / 1000;
  }
  return { until, all };
}

/** A phone opens the app and waits until the first screen stands and nothing more happens. */
async function firstScreen({ address, storageState, greeting = 0 }) {
  const context = await browser.newContext({ ...phone, storageState });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Performance.enable');
  // Customers' builds have no door.
  await devtools.send('Network.enable');
  await devtools.send('Network.setBlockedURLs', { urls: ['*/devDoor-*'] });
  await page.addInitScript(markFirstScreen);
  let [first, bytes] = [0, 0];
  page.on('response', async (response) => {
    if (!response.url().endsWith('.js')) return;
    const { length } = await response.body().catch(() => '');
    bytes += length;
    if (response.url().includes('/index-')) first = length;
  });
  await browser.startTracing(page, { categories: ['devtools.timeline'] });
  await page.goto(address);
  await page.waitForSelector('html[data-stood]');
  const stood = await page.evaluate(() => Number(document.documentElement.dataset.stood));
  await page.waitForTimeout(1500);
  const { until, all } = scriptTime(JSON.parse(await browser.stopTracing()));
  await devtools.send('HeapProfiler.collectGarbage');
  const { metrics } = await devtools.send('Performance.getMetrics');
  const memory = metrics.find(({ name }) => name === 'JSHeapUsedSize').value / 1e6;
  await context.close();
  return { wait: stood - greeting, until, all, memory, first: first / 1e3, bytes: bytes / 1e3 };
}

/** Microseconds for one action that no slice knows, through everything that stands between screen and slices. */
async function oneAction(address) {
  const page = await browser.newPage();
  await page.goto(address);
  await page.waitForFunction(() => globalThis.door);
  const times = await page.evaluate(async () => {
    const { dispatch } = globalThis.door;
    const round = async (count) => {
      const since = performance.now();
      for (let index = 0; index < count; index++) await dispatch({ type: 'bench/NOTHING' });
      return ((performance.now() - since) * 1000) / count;
    };
    await round(5000);
    return [await round(5000), await round(5000), await round(5000)];
  });
  await page.close();
  return middle(times);
}

/** Microseconds to find one answer among few and among many. */
async function cache(address) {
  const page = await browser.newPage();
  await page.goto(address);
  await page.waitForFunction(() => globalThis.door);
  const times = await page.evaluate(async () => {
    const { Cache } = globalThis.door;
    const answer = { status: 200, data: 'x'.repeat(200) };
    const costs = {};
    let kept = 0;
    for (let index = 0; index < 1000; index++) await Cache.getCachedResult({}, { id: 'bench' });
    for (const size of [10, 2000]) {
      for (; kept < size; kept++) await Cache.cacheResult(answer, { kept }, { id: 'bench' });
      const since = performance.now();
      for (let index = 0; index < 5000; index++) await Cache.getCachedResult({ kept: index % size }, { id: 'bench' });
      costs[size] = ((performance.now() - since) * 1000) / 5000;
    }
    return costs;
  });
  await page.close();
  return times;
}

/** What customers open from the home and its tabs. */
const PRESSED = [
  ...['AccountScreen', 'SettingScreen', 'MessageScreen', 'SaveScreen', 'CreditScreen', 'ATMScreen', 'ScanQrScreen'],
  ...['InternalTransfer', 'InterbankTransfer', 'BillPaymentV2Screen', 'IntroHalden', 'NewEkyc'],
  ...['QZBRewardsScreen', 'VoucherStoreScreen', 'PointManagementScreen', 'HistoryPointOverviewScreen'],
];

/**
 * Milliseconds that opening a screen from the home keeps the processor busy until it rests: for the first time, when its
 * code is loaded too, and once more.
 */
async function pressed(route) {
  const page = await browser.newPage(phone);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  const busy = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration').value * 1000;
  };
  await page.goto(`${bank.address}/?open=HomeScreen&as=thuha`);
  await page.waitForSelector('html[data-door]');
  const costs = [];
  while (costs.length < 2) {
    await page.waitForTimeout(1500);
    const before = await busy();
    await page.evaluate((name) => globalThis.door.push(name), route);
    await page.waitForTimeout(1500);
    costs.push((await busy()) - before);
    await page.keyboard.press('Escape');
  }
  await page.close();
  return costs;
}

async function pressedScreens() {
  const costs = [];
  for (const route of PRESSED) {
    const visits = [await pressed(route), await pressed(route), await pressed(route)];
    costs.push([route, ...[0, 1].map((turn) => Math.min(...visits.map((visit) => visit[turn])))]);
  }
  return costs.sort(([, one], [, other]) => other - one);
}

const runs = { newcomer: [], known: [] };
// One after the other, so that a busy minute of the machine falls on both.
for (let index = 0; index < RUNS; index++)
  for (const [name, [ours, smallest]] of Object.entries(starts))
    runs[name].push([await firstScreen(ours), await firstScreen(smallest)]);
const actions = [await oneAction(bank.address), await oneAction(smallestApp)];
const answers = await cache(bank.address);
const screens = await pressedScreens();
await browser.close();
end(bank);
files.close();

const WIDTH = 64;
const row = (label, [ours, other], digits = 0) => {
  const cells = [ours.toFixed(digits), other.toFixed(digits), (ours / other).toFixed(2)];
  console.log(`${label.padEnd(WIDTH)}${cells.map((cell) => cell.padStart(12)).join('')}`);
};
console.log(`\n${''.padEnd(WIDTH)}${['this app', 'smallest', 'relation'].map((name) => name.padStart(12)).join('')}`);
for (const [label, name] of [
  ['First screen of a newcomer', 'newcomer'],
  ['Home of a known customer', 'known'],
]) {
  const both = (figure) => [0, 1].map((app) => middle(runs[name].map((pair) => pair[app][figure])));
  row(`${label}: wait besides the greeting (ms)`, both('wait'));
  row('  script time until it stands (ms)', both('until'));
  row('  script time with the 1.5 s after it (ms)', both('all'));
  row('  memory (MB)', both('memory'), 1);
  row('  JavaScript that the greeting waits for (kB)', both('first'));
  row('  JavaScript in all (kB)', both('bytes'));
}
row('One dispatched action (µs)', actions, 1);
console.log('\nReading one kept answer:');
for (const [size, cost] of Object.entries(answers)) console.log(`  among ${size.padStart(5)}  ${cost.toFixed(1)} µs`);
console.log('\nA pressed screen, the slowest first; a mid-range phone takes some four times as long:');
console.log(`${''.padEnd(30)}${['first time', 'again'].map((name) => name.padStart(12)).join('')}`);
for (const [route, ...costs] of screens)
  console.log(`  ${route.padEnd(28)}${costs.map((cost) => `${cost.toFixed(0)} ms`.padStart(12)).join('')}`);
