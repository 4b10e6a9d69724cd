import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { softTokenSelectors } from '#/flows/softToken/engine';
import type { Challenge } from '../records';

/** The challenge, if this phone's soft token can make a code of it. The customer reads that there is none otherwise. */
export async function withCode(challenge?: Challenge | null): Promise<(Challenge & { qrString: string }) | undefined> {
  const { qrString } = challenge ?? {};
  if (qrString && (await softTokenSelectors.getQROtp(qrString))) return { ...challenge, qrString };
  Utils.toast(t('transfer.no_code'));
}
