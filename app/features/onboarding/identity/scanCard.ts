import { Config } from '#/core/config';
import { type ChipReadResult, readChip } from '#/platform/chipKit';
import { inVendorCamera } from '#/platform/vendorCamera';
import { chipFailure } from './outcomes';

export type ChipReading = Required<Pick<ChipReadResult, 'header' | 'body'>>;

type Scan = {
  chip?: ChipReading;
  /** The kit had a complaint about what it has read. */
  isDoubtful?: boolean;
  failure?: { code: number; message: string };
};

/** Reads the identity card at the phone. Nothing comes back when there is nothing to tell, as after a change of mind. */
export async function scanCard(): Promise<Scan> {
  const { header, body, code } = (await inVendorCamera(() => readChip(Config.URL_TRUSTING))) ?? {};
  if (header && body) return { chip: { header, body }, isDoubtful: !!code };
  const message = chipFailure(code);
  return message && code ? { failure: { code, message } } : {};
}
