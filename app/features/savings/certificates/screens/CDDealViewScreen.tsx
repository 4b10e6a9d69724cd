/*
 * Lays out one waiting deal for reading; it sends no order. Which rows appear, and which field
 * fills each, follows from the route's type together with isOwn and isEnding. The accounts are
 * loaded only to put a fuller text and a balance beside the number the deal already carries.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Page } from '#/components/pages/Page';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { scaled } from '#/themes/scale';
import { CDInfoSection } from '../components/CDInfoSection';
import { DealTag } from '../components/DealTag';
import { FactCard, OrderFact } from '../components/facts';
import { accountText } from '../components/fields';
import { amountOf, isEnding, isOwn } from '../deals';
import { accountFilter } from '../operations';
import type { CertificatesRoutes } from '../routes';
import { useAccounts } from '../useAccounts';
import { day, money, perYear } from '../words';

/**
 * The keys are the possible values of type, so a new type needs a heading here. The const
 * assertion keeps the translation keys as literals.
 */
const HEADINGS = {
  sell: 'certificatesOfDeposit.viewItem.cDSell',
  buy: 'certificatesOfDeposit.viewItem.cDBuy',
  buyBackEarly: 'certificatesOfDeposit.viewItem.cDBuyEarly',
} as const;

/** One deal that waits, to read. */
export default function CDDealViewScreen({ route }: ScreenProps<CertificatesRoutes['CDDealViewScreen']>) {
  const { data: deal, type } = route.params;
  const { bankAccount } = deal;
  const { accounts } = useAccounts(accountFilter(['CA']));

  const own = isOwn(type, deal);
  const isSale = type === 'sell';
  // Decides the tag row and part of the date. A buy is tagged and so shows newPayDate; an untagged
  // buyBackEarly shows payDate, unless isEnding holds, which makes it newPayDate too. A sale that
  // is not own has no date row.
  const isTagged = own || type === 'buy';
  // Finds nothing until the accounts are there, or when the deal's account is not among them. The
  // row then shows the bare number without a balance and sets isOpen.
  const account = accounts.find(({ acctNo }) => acctNo === bankAccount);
  return (
    <Page ground title={t('certificatesOfDeposit.title')} subTitle={t(HEADINGS[type])}>
      <ScrollView contentContainerStyle={styles.content}>
        <FactCard>
          {!!bankAccount && (
            <OrderFact
              label={t('certificatesOfDeposit.account')}
              isOpen={!account}
              sub={account && [money(account.availableBalance)]}
            >
              {account ? accountText(account) : bankAccount}
            </OrderFact>
          )}
          {isTagged && (
            <OrderFact label={t('certificatesOfDeposit.deal.tranType')} tag={<DealTag idType={deal.idType} />} />
          )}
          <OrderFact
            label={t(isSale ? 'certificatesOfDeposit.deal.payValBan' : 'certificatesOfDeposit.deal.payValMua')}
          >
            {money(own ? deal.realValue : amountOf(type, deal))}
          </OrderFact>
          {(own || !isSale) && (
            <OrderFact
              label={t(isSale ? 'certificatesOfDeposit.deal.tranDate' : 'certificatesOfDeposit.deal.dueDateMua')}
            >
              {day(isTagged || isEnding(deal) ? deal.newPayDate : deal.payDate)}
            </OrderFact>
          )}
          <OrderFact label={t('certificatesOfDeposit.viewItem.interestRate')}>
            {perYear(isEnding(deal) ? deal.totalInterestRate : deal.interestRate)}
          </OrderFact>
          <OrderFact
            label={t(
              isSale ? 'certificatesOfDeposit.viewItem.fullNameBuy' : 'certificatesOfDeposit.viewItem.fullNameSell',
            )}
          >
            {deal.refFullName}
          </OrderFact>
        </FactCard>
        <CDInfoSection data={deal} />
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: scaled(12), padding: scaled(12), paddingBottom: scaled(32) },
});
