import { captureKit } from '#/platform/captureKit';
import { CUSTOMER, captureIdentity, NEWCOMER, openCapture } from './captureIdentity';

// The camera counts as open for a second longer, which would keep a finished run waiting.
beforeEach(() => jest.useFakeTimers());

test.each([
  ['newcomers', NEWCOMER, /^flash_/, '1'],
  ['customers', CUSTOMER, /^active$/, '3'],
])(
  'the service for %s sees a face alive in its own way, and compares its own picture',
  async (_, liveness, mode, picture) => {
    const selfie = jest.spyOn(captureKit, 'startSelfieCapturing').mockResolvedValue({
      selfieSanityResult: { isGood: true },
      livenessResult: { isLive: true },
      selfieImages: ['0', '1', '2', '3'].map((image_id) => ({ frontal_image: { image_id } })),
    });
    const match = jest.spyOn(captureKit, 'matchFace').mockResolvedValue({ score: 0.5, matchResult: 'MATCHED' });
    const card = { idFrontImage: { image_id: 'card' } };
    await captureIdentity(
      { frontCardImage: card, backCardImage: card },
      liveness,
      jest.fn(),
      jest.fn(),
      async () => {},
    );
    expect(selfie).toHaveBeenCalledWith(expect.objectContaining({ livenessMode: expect.stringMatching(mode) }));
    expect(match).toHaveBeenCalledWith(picture, 'card');
  },
);

test('a kit that never answers lets the customer try again, and opens no camera over another page', async () => {
  jest.spyOn(captureKit, 'getCardTypes').mockReturnValue(new Promise(() => {}));
  const opened = openCapture(
    async () => {},
    async () => {},
  );
  await expect(opened).rejects.toMatchObject({ code: 'timeout_error' });

  const camera = jest.spyOn(captureKit, 'startIdCapturing');
  const left = () => new Promise<void>(() => {});
  void captureIdentity({}, CUSTOMER, jest.fn(), jest.fn(), left);
  await jest.runAllTimersAsync();
  expect(camera).not.toHaveBeenCalled();
});
