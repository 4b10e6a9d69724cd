/*
 * Holds the form fields for an account, a term with its rate, and an employee's code, plus the
 * fact that shows the employee later. Chosen values belong to the caller: they come in as props,
 * and picks go back through onPick or through the StaffField object. Only the open state of the
 * term sheet and its current tab are kept here. A picked term passes from SelectTermView to
 * TermField, which closes the sheet and then tells the caller, and RateRow can show the rate of
 * that same term.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { SourceAccountSheet } from '#/components/accounts/SourceAccountSheet';
import { Icon } from '#/components/basics/Icon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { FormRow, rowField } from '#/components/fields/FormRow';
import { TextInput } from '#/components/fields/TextInput';
import { KindTabs } from '#/components/pages/KindTabs';
import { PickList } from '#/components/pickers/PickList';
import { Sheet } from '#/components/sheets/Sheet';
import { type TextKey, t } from '#/core/translator';
import { bareCode } from '#/core/utils/bare';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { HoldingPeriod } from '../codes';
import type { CertificateAccount, Staff, TermOffer } from '../records';
import type { FoundStaff, StaffField } from '../useStaff';
import { day, perYear, resaleText, termText } from '../words';
import { FieldTitle, OrderFact, type TipTexts } from './facts';

const arrow = <Icon name="icon-detail" size={20} color={Colors.brand} />;

/**
 * The number falls back to the account string when it is missing or empty, which is why || stands
 * here. Parts without text are dropped: '123' with the alias 'Home' gives '123 - Home', and
 * without an alias just '123'.
 */
export const accountText = ({ indentifyNumber, accountInString, alias }: CertificateAccount) =>
  [indentifyNumber || accountInString, alias].filter(Boolean).join(' - ');

type AccountProps = {
  title: TextKey;
  accounts: readonly CertificateAccount[];
  /**
   * Undefined until something is chosen. The sheet finds the current choice by its acctNo.
   */
  account?: CertificateAccount;
  onPick: (account: CertificateAccount) => void;
};

/** The account that pays or is paid. */
export function AccountField({ title, accounts, account, onPick }: AccountProps) {
  // This sheet is opened through its handle, so unlike TermField there is no open state to keep
  // here.
  const sheet = useRef<{ show: () => void }>(null);
  return (
    <>
      <FormRow strong title={t(title)} bottomline onPress={() => sheet.current?.show()} right={arrow}>
        {account ? (
          <>
            <Text style={styles.chosen}>{accountText(account)}</Text>
            <AmountLabel value={account.availableBalance} currency="VND" style={styles.detail} />
          </>
        ) : (
          // As high as what is still to come: nothing moves away from under a finger.
          <Text style={styles.chosen}>{'\n'}</Text>
        )}
      </FormRow>
      <SourceAccountSheet ref={sheet} data={accounts} defaultValue={account?.acctNo} onSelect={onPick} />
    </>
  );
}

type TermProps = {
  title: TextKey;
  tip?: TipTexts;
  /**
   * All offers of both kinds; the picker splits them over its tabs.
   */
  termList: readonly TermOffer[];
  /**
   * Has to be the very object from termList, because the picker marks the chosen offer by
   * identity. An equal copy would leave nothing marked.
   */
  term?: TermOffer;
  /**
   * Marks the row with the request to choose something.
   */
  missing?: boolean;
  /** A certificate that goes on earns a rate of its own. */
  type?: 'buy' | 'extend';
  onPick: (term: TermOffer) => void;
};

const { CAN_EARLY_SELL, NOT_EARLY_SELL } = HoldingPeriod;
/**
 * Only 'extend' reads the average rate; 'buy' and a missing type both give the plain interest
 * rate.
 */
export const rateOf = ({ interestRate, interestRateAvg }: TermOffer, type?: 'buy' | 'extend') =>
  perYear(type === 'extend' ? interestRateAvg : interestRate);

/** For how long, at which rate, and whether there is a way out before the end. */
export function TermField({ title, tip, term, missing, ...picker }: TermProps) {
  const [open, setOpen] = useState(false);
  const prompt = t('certificatesOfDeposit.registerBuy.fields.termPlaceholder');
  // Stays undefined without a term, and the prompt then takes its place both on screen and in the
  // spoken label.
  const chosen = term && termText(term);
  // May come out undefined, false or as text: there is no due date without a term, nor for an
  // extension. The checks below drop the first two, so they are neither drawn nor spoken.
  const due = term && picker.type !== 'extend' && `${t('certificatesOfDeposit.dueDate')}: ${day(term.dueDate)}`;
  return (
    <>
      <FormRow
        {...(tip ? { titleRight: <FieldTitle title={title} tip={tip} /> } : { title: t(title) })}
        bottomline
        missing={missing && t('application.choose_this')}
      >
        <Touchable
          onPress={() => setOpen(true)}
          accessibilityLabel={[`${t(title)}: ${chosen ?? prompt}`, due].filter(Boolean).join(' ')}
          hitSlop={12}
          style={styles.choice}
        >
          <View style={styles.fill}>
            <Text style={term ? styles.chosen : styles.hint}>{chosen ?? prompt}</Text>
            {!!due && <Text style={styles.detail}>{due}</Text>}
          </View>
          {arrow}
        </Touchable>
      </FormRow>
      <Sheet visible={open} title={t(title)} onClose={() => setOpen(false)}>
        <SelectTermView
          {...picker}
          oldItem={term}
          onPick={(picked) => {
            // This handler stands after the spread of picker and so replaces the caller's onPick
            // in it. With the spread last, the sheet would stay open after a pick.
            setOpen(false);
            picker.onPick(picked);
          }}
        />
      </Sheet>
    </>
  );
}

/**
 * Splits the offers over two tabs by whether they can be sold early, and lists those of the
 * current tab with their rates.
 */
function SelectTermView({
  termList,
  oldItem,
  type,
  onPick,
}: Omit<TermProps, 'title' | 'tip' | 'term'> & { oldItem?: TermOffer }) {
  // Opens on the tab of the term chosen before, otherwise on the one without early sale. The value
  // is read on mount only, so a later oldItem does not switch the tab.
  const [kind, setKind] = useState<string>(oldItem?.flexStatus ?? NOT_EARLY_SELL);
  // Offers are matched by exact flexStatus, so each needs one of the two tab values to be found
  // through the tabs.
  const terms = termList.filter(({ flexStatus }) => flexStatus === kind);
  // The key on the list makes a new one for each tab, so nothing that it remembers carries over
  // from the other tab.
  return (
    <View style={styles.terms}>
      <KindTabs
        tabs={[
          [NOT_EARLY_SELL as string, t('certificatesOfDeposit.selectTermCanNotExtend')],
          [CAN_EARLY_SELL, t('certificatesOfDeposit.selectTermCanExtend')],
        ]}
        value={kind}
        onChange={setKind}
      />
      {terms.length ? (
        <PickList
          key={kind}
          data={terms}
          isChosen={(item) => item === oldItem}
          labelOf={(item) => `${termText(item)}, ${rateOf(item, type)}`}
          onPick={onPick}
        >
          {(item) => (
            <View style={styles.term}>
              <Text style={styles.chosen}>{termText(item)}</Text>
              <Text style={styles.rate}>{rateOf(item, type)}</Text>
            </View>
          )}
        </PickList>
      ) : (
        <View style={styles.none}>
          <Image source={Images.list_not_found} resizeMode="contain" style={styles.picture} />
          <Text style={styles.detail}>{t('certificatesOfDeposit.deal.emptyTerm')}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * Type has to be the same as the one given to TermField; otherwise this row and the picker would
 * show different rates for one term.
 */
type RateProps = { title: TextKey; tip: TipTexts; term?: TermOffer; type?: 'buy' | 'extend' };

/**
 * Without a term the row says that the rate follows the choice, and the line about resale is left
 * out.
 */
export const RateRow = ({ title, tip, term, type }: RateProps) => (
  <FormRow titleRight={<FieldTitle title={title} tip={tip} />} bottomline>
    <Text style={term ? styles.chosen : styles.hint}>
      {term ? rateOf(term, type) : t('certificatesOfDeposit.afterTerm')}
    </Text>
    {term && <Text style={styles.detail}>{resaleText(term.flexStatus)}</Text>}
  </FormRow>
);

/** An employee's code, and who that is. */
export const CDStaffCodeField = ({ field }: { field: StaffField }) => (
  <FormRow title={t('certificatesOfDeposit.registerBuy.fields.staffCode')} bottomline>
    <TextInput
      accessibilityLabel={t('certificatesOfDeposit.registerBuy.fields.staffCode')}
      placeholder={t('certificatesOfDeposit.registerBuy.fields.staffCodePlaceholder')}
      value={field.typed}
      onChangeText={field.change}
      read={bareCode}
      onBlur={() => void field.lookUp()}
      maxLength={150}
      autoCorrect={false}
      autoCapitalize="characters"
      returnKeyType="done"
      style={styles.field}
    />
    {field.staff && staffLines(field.staff).map((line) => <Text key={line}>{line}</Text>)}
    {field.staff === null && <Text style={styles.detail}>{t('certificatesOfDeposit.registerBuy.notInfo')}</Text>}
  </FormRow>
);

/**
 * Used by both the input field and StaffFact, so the two read alike. It takes a found employee
 * only. In both places null brings a message that nobody was found and undefined says nothing;
 * StaffFact has another message for null when the code is empty. A missing name leaves its label
 * standing alone.
 */
const staffLines = ({ staffName, branchName }: Staff) => [
  `${t('certificatesOfDeposit.registerBuy.fields.staffName')}: ${staffName ?? ''}`,
  `${t('certificatesOfDeposit.registerBuy.fields.staffDepartment')}: ${branchName ?? ''}`,
];

/** The same once an order is prepared. */
export const StaffFact = ({ code, staff }: { code: string; staff: FoundStaff }) => (
  <OrderFact
    label={t('certificatesOfDeposit.registerBuy.fields.staffCode')}
    sub={
      staff
        ? staffLines(staff)
        : [
            staff === null &&
              t(code ? 'certificatesOfDeposit.registerBuy.notInfo' : 'certificatesOfDeposit.extend.noInformation'),
          ]
    }
  >
    {code}
  </OrderFact>
);

/**
 * The row's own field style is spread first so that the font size here wins. The fixed height of
 * terms keeps the sheet from jumping when a tab has few offers or none.
 */
const styles = StyleSheet.create({
  chosen: { fontWeight: 'bold' },
  hint: { color: Colors.faint },
  detail: { color: Colors.quiet },
  field: { ...rowField, fontSize: 14 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: scaled(8) },
  fill: { flex: 1, gap: scaled(4) },
  terms: { height: scaled(420) },
  term: { flexDirection: 'row', justifyContent: 'space-between', gap: scaled(12) },
  rate: { fontWeight: '600', color: Colors.brand },
  none: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaled(12), padding: scaled(24) },
  picture: { width: scaled(120), height: scaled(100) },
});
