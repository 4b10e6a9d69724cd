import type { Call } from '../app/platform/recorder';
import type { Phone } from './journey';

/** What the event-analytics service has learned with the events of this name. */
export const reported = ({ page }: Phone, event: string) =>
  page.evaluate((wanted) => {
    const { door } = globalThis as unknown as { door: { recorded(): Call[] } };
    return door
      .recorded()
      .filter(({ service, call, args }) => `${service} ${call} ${args[0]}` === `eventAnalytics logEvent ${wanted}`)
      .map(({ args }) => (args[1] as { attributes: object }).attributes);
  }, event);
