import { useState } from 'react';
import { useAsk } from '#/core/ask';
import type { ScreenProps } from '#/core/routes';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { group } from '#/core/utils/amounts';
import { Images } from '#/themes/images';
import { AbsentAccount } from '../components/AbsentAccount';
import { AccountPage } from '../components/AccountPage';
import { money } from '../money';
import type { AccountsRoutes } from '../routes';
import { accountOperations } from '../state/account';
import type { LoanAccount } from '../state/records';
import { useHeld } from '../useHeld';

/** Rounded half up to three decimals; the rate comes as a fraction. */
const percent = (rate: number) => String(Math.round(Number((rate * 100_000).toPrecision(12))) / 1000);

const rateText = (rate: LoanAccount['interestRate'] | string | null | undefined) =>
  rate === null || rate === undefined || rate === '' ? '-' : `${percent(Number(rate))}%/${t('saving.year')}`;

export default function LoanAcountScreen({ route }: ScreenProps<AccountsRoutes['LoanAcountScreen']>) {
  const index = route.params?.index ?? 0;
  return <LoanAt key={index} index={index} />;
}

/** Stays with the loan that stood there first: the list may change its order. */
function LoanAt({ index }: { index: number }) {
  const loans = useSelector((state) => state.account.accountCredit);
  const [pressed, setPressed] = useState(loans[index]?.acctNo);
  if (!pressed && loans[index]?.acctNo) setPressed(loans[index].acctNo);
  const loan = useHeld(loans.find(({ acctNo }) => acctNo === pressed));
  return loan ? <Loan loan={loan} /> : <AbsentAccount title={t('account.title_rent')} />;
}

function Loan({ loan }: { loan: LoanAccount }) {
  const { acctNo, currencyCode } = loan;
  const [ask] = useAsk();
  const infos = [
    { label: t('account.os_principal'), content: money(loan.osPrincipal, currencyCode) },
    { label: t('account.overdraft_limit'), content: money(loan.originalBalance, currencyCode) },
    {
      label: t('account.full_release_date'),
      content: Utils.toStringServerDate(loan.fullReleaseDate || loan.issuedDate),
    },
    { label: t('account.maturity_date'), content: Utils.toStringServerDate(loan.maturityDate) },
    { label: t('account.interest_rate'), content: rateText(loan.interestRate) },
  ];
  return (
    <AccountPage
      title={t('account.title_rent')}
      acctNo={acctNo}
      name={loan.alias}
      number={loan.accountInString}
      amount={group(loan.osPrincipal)}
      currency={currencyCode}
      picture={Images.loan_house}
      infos={infos}
      latest={() => accountOperations.historyByLoanAccount(acctNo, 0)}
      onRefresh={() => ask(accountOperations.getAcountList(), { tellsTimeout: true })}
    />
  );
}
