import { EventTracker } from '#/analytics/EventTracker';
import { useVisit } from '#/components/hooks/useVisit';
import { InfoRows } from '#/components/lists/InfoRows';
import { FormPage } from '#/components/pages/FormPage';
import { useCommand } from '#/core/hold';
import { navigate, push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { ACCOUNT_TYPE } from '../codes';
import { NoticeBox } from '../components/NoticeBox';
import { NumberFacts } from '../components/NumberFacts';
import { Section } from '../components/Section';
import { handleApiError, tell } from '../notices';
import { programmeOf } from '../programme';
import { interpretationOf } from '../readings';
import type { PremiumNumbersRoutes } from '../routes';
import { quillaNtbOperations } from '../state';

const NOT_THIS_ONE = {
  'AC-046': ['quilla_ntb.ntb_error_code_046', 'quilla.select_other_number'],
  'AC-045': ['quilla_ntb.ntb_error_code_045', 'quilla_ntb.chooseAgain'],
} as const;

/** What a newcomer's number costs. It is kept for them, and anybody can pay for it by code. */
export default function NtbQuillaInfoPaymentScreen({
  route,
}: ScreenProps<PremiumNumbersRoutes['NtbQuillaInfoPaymentScreen']>) {
  const { accInfo, productType = ACCOUNT_TYPE.TK_MIEN_PHI, interpretation } = route.params;
  const { accountNo, fee, type } = accInfo;
  const held = useSelector(({ quillaNtb }) => quillaNtb.quillaBeautyAccount);
  const officerId = held?.officerId ?? '';
  const [send, busy] = useCommand();
  useVisit(route.key, () => {
    const screen_id = `id_${route.name}`;
    EventTracker.log('quilla_payment_apprb_enter_screenview', { data: { screen_id } });
    EventTracker.log('quilla_payment_apprb_custom', {
      data: { screen_id, screen_name: route.name },
      dataCustom: { quilla_account: accountNo, referral_code: officerId },
    });
  });

  const confirm = async () => {
    const registered = await send(
      quillaNtbOperations.quillaNtbRegister({
        paymentType: 'QR',
        bAccountInfo: { accountNo, ...fee, type: type || 'VIP' },
        productType,
        interpretationType: interpretationOf(productType, interpretation),
        saleNumber: officerId,
      }),
      { tellsTimeout: true },
    );
    if (!registered.ok) {
      const known = NOT_THIS_ONE[registered.failure.code as keyof typeof NOT_THIS_ONE];
      if (!known) return handleApiError(registered.failure);
      const [message, way] = known;
      return tell(t(message, { number: accountNo }), [[way, () => navigate('OpenAccountSelect')]]);
    }
    const { tokenTransaction, billNumber } = registered.data ?? {};
    const order = { tokenTransaction: tokenTransaction ?? '', billNumber: billNumber ?? '' };
    // The number is held by now: nobody leaves without the code that pays for it.
    const made = await send(quillaNtbOperations.quillaNtbGenQr(order), { tellsTimeout: true });
    push('NtbQuillaPaymentResultScreen', {
      accInfo,
      ...(made.ok
        ? { quillaGenQrCompleted: made.data ?? undefined }
        : { quillaGenQrError: Array.isArray(made.failure.data) ? made.failure.data[0] : undefined }),
    });
  };

  return (
    <FormPage
      title={t('quilla.paymentInfo')}
      subTitle=""
      topbar={programmeOf(route.name).bar}
      busy={busy}
      button={t('application.title_confirm')}
      onContinue={confirm}
    >
      <NumberFacts accInfo={accInfo} />
      <NoticeBox>{t('quilla_ntb.notice_hold_account_in_4_hours')}</NoticeBox>
      <InfoRows infos={[{ label: t('quilla.paymentMethod'), content: t('quilla.methodQR') }]} />
      {!!officerId && (
        <Section title={t('quilla.referenceInfo')}>
          <InfoRows infos={[{ label: officerId, content: held?.hubName }]} />
        </Section>
      )}
    </FormPage>
  );
}
