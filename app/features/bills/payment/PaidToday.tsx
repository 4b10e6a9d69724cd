import { Text } from '#/components/basics/Text';
import { FormRow } from '#/components/fields/FormRow';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';

/** When it is paid, where nothing else can be chosen. */
export const PaidToday = () => (
  <FormRow title={t('transfer.time')} bottomline>
    <Text>{Utils.currentDateToStringServerDate()}</Text>
  </FormRow>
);
