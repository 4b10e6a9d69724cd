/*
 * Loads one certificate by its id and draws it in cards whose presence depends on the status that
 * dealStatus derives from it. A proposed change runs from Progress through the prepare function of
 * useChange, which fetches the proposal and opens a sheet; agreeing there calls goOn, which looks
 * up the current order and hands it to carryOut. Progress, Figures and Sale get the deal as a prop
 * and keep no copy of it. The state they do hold concerns what is open or explained.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Collapsible } from '#/components/basics/Collapsible';
import { Loader, LoadingMark } from '#/components/basics/Loading';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { Touchable } from '#/components/basics/Touchable';
import { Page } from '#/components/pages/Page';
import { Sheet } from '#/components/sheets/Sheet';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { showErrorMessagesByRes, useAnswers } from '../answers';
import { type ChangeKind, IDSellType, StatusOwn } from '../codes';
import { CDDealActions } from '../components/CDDealActions';
import { CDDealProgress } from '../components/CDDealProgress';
import { CDInfoRow } from '../components/facts';
import { CDBondInfo, CDChangeConfirmInfo, CDTermInfo } from '../components/figures';
import { changeKindOf, checkRenderBondNote, checkTitle, dealStatus, isTradable, resaleDay } from '../deal';
import { CDStatusBadge } from '../holdings';
import { certificatesOfDepositOperations } from '../operations';
import type { CDDealDetail, Prepared } from '../records';
import type { CertificatesRoutes } from '../routes';
import { ownEnds, useCertificateOrder } from '../useCertificateOrder';
import { useLoaded } from '../useLoaded';
import { day, money } from '../words';

/** One certificate of the customer's: what it is worth, where it stands, and what can be done with it. */
export default function CDDealScreen({ route }: ScreenProps<CertificatesRoutes['CDDealScreen']>) {
  const { id } = route.params;
  // The request is asked for on each visit, since a sale or a change made on a later screen can
  // alter the deal. While a deal is at hand it stays drawn during loading; the loading mark is for
  // the time when there is none.
  const { data: deal, loading } = useLoaded(() => certificatesOfDepositOperations.getListCDById(id), {
    eachVisit: true,
    backTo: 'SaveScreen',
  });
  // Called before the deal has arrived, because hooks must run in the same order on each render.
  // Until then deal is undefined, which both goOn and the sheet check for. Below, the ordinary
  // actions are left out as long as changeKindOf finds a change in the status, so the two paths
  // are not offered together.
  const change = useChange(deal);
  return (
    <Page ground title={t('certificatesOfDeposit.title')}>
      {deal && (
        <ScrollView contentContainerStyle={styles.content}>
          <Progress deal={deal} onConfirm={change.prepare} />
          <Figures deal={deal} />
          <Sale deal={deal} />
        </ScrollView>
      )}
      {deal && !changeKindOf(dealStatus(deal)) && <CDDealActions deal={deal} />}
      {change.sheet}
      {loading && !deal && <LoadingMark style={styles.loading} />}
      <Loader modalVisible={change.waiting} />
    </Page>
  );
}

/** A change that was proposed: the customer looks at it, accepts its terms and confirms it. */
function useChange(deal?: CDDealDetail) {
  // The proposal is kept apart from the open flag, so closing the sheet does not empty it while it
  // goes away. The kind is stored with it because the answer of prepare3p is spread in without one
  // being added anywhere else.
  const [prepared, setPrepared] = useState<Prepared & { kind: ChangeKind }>();
  const [open, setOpen] = useState(false);
  const [answerTo, preparing] = useAnswers();
  const { carryOut, waiting } = useCertificateOrder();

  // A falsy answer ends the attempt before any state is touched: the sheet stays shut and an
  // earlier proposal stays as it was. Otherwise the new proposal replaces the old one and the
  // sheet opens on it.
  const prepare = async (kind: ChangeKind) => {
    const order = await answerTo(certificatesOfDepositOperations.prepare3p(kind));
    if (!order) return;
    setPrepared({ ...order, kind });
    setOpen(true);
  };
  // Runs when the customer agrees in the sheet. The sheet closes before the first request, so if a
  // later step fails the customer has to begin again with prepare. The guard also narrows both
  // values for the lines that follow.
  const goOn = async () => {
    if (!prepared || !deal) return;
    setOpen(false);
    // Which proposal it is stands in the list as it is now: there may be another one by the time the customer agrees.
    const now = await answerTo(certificatesOfDepositOperations.getListCD());
    if (!now) return;
    // The match is made on seacctId, the one identifier the deal and the list share here. A
    // missing list or no match falls back to an empty object, so orderId is undefined and the next
    // line reports an error instead of sending an order without an id.
    const { orderId, tranType } = now.currentCDList?.find(({ seacctId }) => seacctId === deal.seacctId) ?? {};
    if (!orderId) return showErrorMessagesByRes();
    // Two sources meet here: prepared is the proposal the customer has read, while the id and type
    // come from the list fetched a moment ago. The type is passed on as tranType gives it, not as
    // prepared.kind.
    await carryOut(prepared, ownEnds(), [{ id: orderId, idType: tranType }]);
  };
  // The key ties the content to one proposal: another orderId makes React mount it anew, so
  // nothing ticked or entered for the previous proposal carries over.
  const sheet = prepared && deal && (
    <Sheet visible={open} title={t('certificatesOfDeposit.deal.confirmInfo')} onClose={() => setOpen(false)}>
      <CDChangeConfirmInfo
        key={prepared.orderId}
        idType={prepared.kind}
        detail={deal}
        termsId={prepared.tncTermMappingId}
        onPressNext={goOn}
      />
    </Sheet>
  );
  // Two separate waits become one flag: preparing covers the requests made through answerTo,
  // waiting the order itself. The screen's Loader needs both, as goOn passes from one to the
  // other.
  return { prepare, sheet, waiting: preparing || waiting };
}

type DealProps = { deal: CDDealDetail };

/**
 * Shows one of three things: a bare note, the progress card, or nothing. The note is tried first
 * and takes the place of the whole card.
 */
function Progress({ deal, onConfirm }: DealProps & { onConfirm: (kind: ChangeKind) => void }) {
  // What is explained and whether the sheet is visible are separate, so the title and text do not
  // switch to the other kind while the sheet closes.
  const [explained, setExplained] = useState<ChangeKind>();
  const [explaining, setExplaining] = useState(false);
  const status = dealStatus(deal);
  const kind = changeKindOf(status);
  const heading = checkTitle(status);
  // For a status other than paymentBasic this is false and checkRenderBondNote is not called. With
  // paymentBasic it is whatever key that function returns, and an empty result falls through to
  // the card.
  const note = status === 'paymentBasic' && checkRenderBondNote(deal);
  if (note)
    return (
      <View style={styles.note}>
        <Text>{t(note)}</Text>
      </View>
    );
  // Either one is enough for a card: a heading without a change, or a change without a heading.
  if (!heading && !kind) return null;
  // Anything but CHANGE_DATE, undefined included, selects the change3p texts. Before the first tap
  // that does no harm, since the sheet is not visible yet.
  const isDate = explained === IDSellType.CHANGE_DATE;
  return (
    <View style={styles.card}>
      {heading && <Text style={styles.heading}>{t(heading)}</Text>}
      <CDDealProgress
        dealStatus={status}
        detail={deal}
        idType={kind}
        onConfirm={onConfirm}
        onShowInfo={(about) => {
          setExplained(about);
          setExplaining(true);
        }}
      />
      <Sheet
        visible={explaining}
        title={t(isDate ? 'certificatesOfDeposit.deal.changeDate' : 'certificatesOfDeposit.deal.change3p')}
        onClose={() => setExplaining(false)}
      >
        <View style={styles.explained}>
          <Text>
            {t(isDate ? 'certificatesOfDeposit.deal.changeDateDes1' : 'certificatesOfDeposit.deal.change3pDes')}
          </Text>
          {isDate && <Text>{t('certificatesOfDeposit.deal.changeDateDes2')}</Text>}
        </View>
      </Sheet>
    </View>
  );
}

/**
 * Being tradable switches several parts at once: the purchase date and CDBondInfo appear instead
 * of CDTermInfo, and the link in the top row leads to the purchase contract instead of the
 * details. A tradable deal without buyContract gets no link there.
 */
function Figures({ deal }: DealProps) {
  const { ownCode, investmentValue, status, buyContract, purchaseDate } = deal;
  const tradable = isTradable(deal);
  // A pair or nothing: the first element is a translation key and goes through t, the second is
  // shown as it is.
  const resale = resaleDay(deal);
  return (
    <View style={styles.card}>
      <Text style={styles.heading}>{ownCode}</Text>
      <View style={styles.top}>
        <Text style={styles.label}>{t('certificatesOfDeposit.viewItem.payVal')}</Text>
        {!tradable && (
          <TextLink
            text={t('certificatesOfDeposit.viewItem.cDInfo')}
            onPress={() => push('CdDetailScreen', { data: deal })}
            style={styles.link}
          />
        )}
        {tradable && !!buyContract && (
          <TextLink
            text={t('certificatesOfDeposit.requestDocument')}
            onPress={() =>
              push('CDViewContract', {
                contract: buyContract,
                title: 'certificatesOfDeposit.deal.viewConTractBuyTitle',
              })
            }
            style={styles.link}
          />
        )}
      </View>
      <Text style={styles.amount}>{money(investmentValue)}</Text>
      <CDInfoRow title={t('certificatesOfDeposit.item_status')} content={<CDStatusBadge data={status} />} />
      {tradable && <CDInfoRow title={t('certificatesOfDeposit.viewItem.purchaseDate')} content={day(purchaseDate)} />}
      {resale && <CDInfoRow title={t(resale[0])} content={resale[1]} />}
      <View style={styles.line} />
      {tradable ? <CDBondInfo data={deal} /> : <CDTermInfo data={deal} />}
      {!!deal.cashFollow && (
        <TextLink
          text={t('certificatesOfDeposit.cashFlowHistory.title')}
          onPress={() => push('CDCashFlowHistory', { data: deal })}
        />
      )}
    </View>
  );
}

/** How the certificate will be sold when it is due: most customers only want to know that it will. */
function Sale({ deal }: DealProps) {
  const [expanded, setExpanded] = useState(false);
  const status = dealStatus(deal);
  // This is the status derived by dealStatus, whereas the check inside the Collapsible reads the
  // raw deal.status. The two are different values and cannot stand in for each other.
  if (status !== 'confirmLeg1' && status !== 'confirmed') return null;
  // The sentence opens the card but does not close it. Collapsed, it ends in "... " followed by
  // the bold invitation; expanded, it ends in a colon, introduces the steps and is disabled, and
  // the link under the steps closes them again.
  return (
    <View style={styles.card}>
      <Touchable
        wait={0}
        onPress={() => setExpanded(true)}
        accessibilityState={{ expanded }}
        disabled={expanded}
        style={styles.more}
      >
        <Text>
          {`${t('certificatesOfDeposit.deal.descriptionViewMore')}${expanded ? ':' : '... '}`}
          {!expanded && <Text style={styles.moreText}>{t('certificatesOfDeposit.deal.viewMore')}</Text>}
        </Text>
      </Touchable>
      <Collapsible open={expanded}>
        {deal.status !== StatusOwn.NOT_OWN && (
          <View style={styles.steps}>
            <CDDealProgress dealStatus={status} detail={deal} />
            <TextLink text={t('certificatesOfDeposit.deal.collapse')} onPress={() => setExpanded(false)} />
          </View>
        )}
      </Collapsible>
    </View>
  );
}

/**
 * The negative vertical margin of link lets it keep its own height without making the top row
 * taller. In more, minHeight keeps the sentence easy to hit with a finger.
 */
const styles = StyleSheet.create({
  loading: { alignSelf: 'center', marginTop: scaled(40) },
  content: { padding: scaled(12), gap: scaled(12), paddingBottom: scaled(32) },
  card: { padding: scaled(16), borderRadius: Corners.card, backgroundColor: Colors.white },
  note: {
    padding: scaled(16),
    borderWidth: 1,
    borderColor: Colors.chart1,
    borderRadius: Corners.card,
    backgroundColor: Colors.infoTint,
  },
  heading: { marginBottom: scaled(12), fontSize: 16, fontWeight: 'bold', color: Colors.brand },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaled(8) },
  label: { flexShrink: 1, color: Colors.quiet },
  link: { marginVertical: scaled(-12), paddingHorizontal: 0 },
  amount: { marginVertical: scaled(4), fontSize: 28, fontWeight: 'bold' },
  line: { height: 1, marginVertical: scaled(4), backgroundColor: Colors.line },
  explained: { gap: scaled(12), padding: scaled(16), paddingBottom: scaled(32) },
  more: { minHeight: 44, justifyContent: 'center' },
  moreText: { fontWeight: 'bold', color: Colors.brand },
  steps: { paddingTop: scaled(12) },
});
