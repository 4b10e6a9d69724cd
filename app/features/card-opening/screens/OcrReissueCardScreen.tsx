import { useRef, useState } from 'react';
import { usePause } from '#/components/hooks/usePause';
import { FormPage } from '#/components/pages/FormPage';
import { reasonIn } from '#/core/answers';
import { useAsk } from '#/core/ask';
import { Config } from '#/core/config';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { bankNow } from '#/core/utils/bankNow';
import {
  type Captured,
  CaptureFailure,
  CUSTOMER,
  captureIdentity,
  fieldsOf,
  openCapture,
} from '#/features/onboarding/capture/captureIdentity';
import { tellCapture, tellGuide } from '#/features/onboarding/capture/captureViews';
import { codedText, isUnsaid } from '#/features/onboarding/capture/verdicts';
import { openAppSettings } from '#/platform/links';
import { NoteBlock } from '../components/NoteBlock';
import { FLOWS } from '../flows';
import { holderOn } from '../holder';
import type { CardOpeningRoutes } from '../routes';
import { type OcrTokenResult, openCardOperations } from '../state/opencard';

/** The only card that the bank takes here: the one with a chip. */
const NEW_CCCD_CODE = 'vn.cccd_new';

/** One access to the kit, and what was pictured with it. */
type Session = { token: OcrTokenResult; captured: Captured };
const isOver = ({ exprireAt }: OcrTokenResult) => !!exprireAt && Utils.toDateObject(exprireAt) < bankNow();

/** Whoever asks for a card to be made anew shows their identity card, and the face that belongs to it. */
export default function OcrReissueCardScreen({ route }: ScreenProps<CardOpeningRoutes['OcrReissueCardScreen']>) {
  const { itemCard } = route.params;
  const [ask] = useAsk();
  const [busy, setBusy] = useState(false);
  const pause = usePause();
  const session = useRef<Session>(undefined);

  const open = async () => {
    if (session.current && !isOver(session.current.token)) return session.current;
    const answer = await ask(openCardOperations.getOCRToken(), { repeatable: true });
    const token = answer.ok && answer.data;
    if (!token) return undefined;
    const { access_key, secret } = token.respDomain;
    await openCapture((kit) => kit.initialize(access_key, secret, Config.URL_TRUSTING, token.xrequestId, true), pause);
    session.current = { token, captured: {} };
    return session.current;
  };
  const tellAgain = (message: string) =>
    Utils.showActionAlert({
      message,
      actionTex1: t('application.try_again'),
      action1: () => void start(),
      actionTex2: t('action.action_close'),
    });
  const tell = (failure: CaptureFailure) => {
    const { code } = failure;
    tellGuide(failure);
    if (code === 'permission_missing_error')
      return Utils.confirm(t('ekyc.alert'), t('ekyc.Allow_access_cammera'), openAppSettings);
    if (!isUnsaid(code)) tellAgain(codedText(failure));
  };
  const verify = async ({ token, captured }: Session) => {
    // The pictures have done their work, whatever comes of it.
    session.current = undefined;
    if (fieldsOf(captured.frontCardImage).card_type?.value !== NEW_CCCD_CODE)
      return tellAgain(t('account.reissue_screen.validate_cccd'));
    const body = { ...holderOn(captured), requestId: token.xrequestId };
    const answer = await ask(openCardOperations.verifyCustomerInfoV2(body), { tellsTimeout: true, tellsRefusal: true });
    if (answer.ok) return push('ConfirmCustomerInfo', { itemCard, verifyCustomer: answer.data });
    tellAgain(reasonIn(answer.failure) ?? t('ekyc.sdk_error.system_error'));
  };
  async function start() {
    setBusy(true);
    try {
      const now = await open();
      if (!now) return;
      // Only the cameras that open by themselves count as screens.
      await captureIdentity(
        now.captured,
        CUSTOMER,
        () => {},
        (step, isFirst) => !isFirst && tellCapture(step),
        pause,
      );
      await verify(now);
    } catch (error) {
      tell(error instanceof CaptureFailure ? error : new CaptureFailure('FRON', 'kit', 'system_error'));
    } finally {
      setBusy(false);
    }
  }
  return (
    <FormPage
      title={t(FLOWS.reissue.title)}
      subTitle={t('account.reissue_screen.sub_title')}
      busy={busy}
      button={t('account.ocr_screen.btn_confirm')}
      onContinue={start}
    >
      <NoteBlock
        picture="ekyc_identifier"
        title="ekyc.step1"
        lines={[`${t('ekyc.step1_1_1')} <b>${t('ekyc.step1_1_2')}</b> ${t('ekyc.step1_1_3')}`, t('ekyc.step1_2')]}
      />
      <NoteBlock picture="ekyc_face" title="ekyc.step2" lines={[t('ekyc.step2_1'), t('ekyc.step2_2')]} />
    </FormPage>
  );
}
