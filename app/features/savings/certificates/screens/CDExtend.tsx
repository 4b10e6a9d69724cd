/*
 * Collects a new term and an optional staff code, then has the extension prepared. The term from
 * useTerm feeds the term field, the due date and the rate row, so these change together. Continue
 * sends the choice and opens CDExtendViewItem with the prepared figures.
 */
import { StyleSheet } from 'react-native';
import { Text } from '#/components/basics/Text';
import { FormRow } from '#/components/fields/FormRow';
import { FormPage } from '#/components/pages/FormPage';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { useAnswers } from '../answers';
import { CDStaffCodeField, RateRow, TermField } from '../components/fields';
import { certificatesOfDepositOperations as operations } from '../operations';
import type { CertificatesRoutes } from '../routes';
import { useStaff } from '../useStaff';
import { useTerm } from '../useTerm';
import { day } from '../words';

/** The form for another term of a certificate. */
export default function CDExtend({ route }: ScreenProps<CertificatesRoutes['CDExtend']>) {
  const { data: deal, extendList } = route.params;
  const { term, setTerm } = useTerm(extendList);
  const staff = useStaff();
  const [answerTo, preparing] = useAnswers();

  // Without a term the press does nothing; the term field is marked as missing in the same state.
  const goOn = async () => {
    if (!term) return;
    const { productId, terms, termsType } = term;
    // The extension request is already under way when beside receives it, since arguments are
    // evaluated first. The result is a pair: the prepared extension and the seller.
    const [prepared, seller] = await staff.beside(
      answerTo(operations.extend(deal.seacctId, { productId, terms, termsType, staffCode: staff.code }), 'back'),
    );
    // Only the extension decides whether to go on; seller is handed over as it comes.
    if (!prepared) return;
    const { seacctId, purchaseDate } = deal;
    // Both fields follow the spread, so the deal's values replace those of the same name in
    // prepared. The next screen reads seacctId from this merged data.
    push('CDExtendViewItem', {
      data: { ...prepared, seacctId, purchaseDate },
      termSelected: term,
      staff: seller,
      staffCode: staff.code,
    });
  };

  return (
    <FormPage
      title={t('certificatesOfDeposit.title')}
      subTitle={t('certificatesOfDeposit.extend.title')}
      busy={preparing || staff.waiting}
      onContinue={goOn}
    >
      <TermField
        title="certificatesOfDeposit.periodExtend"
        termList={extendList}
        term={term}
        missing={!term}
        type="extend"
        onPick={setTerm}
      />
      <FormRow title={t('certificatesOfDeposit.newDueDate')} bottomline>
        <Text style={term ? styles.chosen : styles.hint}>
          {term ? day(term.dueDate) : t('certificatesOfDeposit.afterTerm')}
        </Text>
      </FormRow>
      <RateRow
        title="certificatesOfDeposit.extend.interestRate"
        tip="interestRateEarlySell"
        term={term}
        type="extend"
      />
      <CDStaffCodeField field={staff} />
    </FormPage>
  );
}

/**
 * The same line shows either a date or a hint, so weight and colour tell them apart.
 */
const styles = StyleSheet.create({ chosen: { fontWeight: 'bold' }, hint: { color: Colors.faint } });
