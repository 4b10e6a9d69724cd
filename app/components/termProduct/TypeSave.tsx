import { Text } from '#/components/basics/Text';
import { FormRow } from '#/components/fields/FormRow';
import { t } from '#/core/translator';

/** Which product the form is for. */
export const TypeSave = ({ typeSave }: { typeSave: string }) => (
  <FormRow title={t('saving.type_save')} bottomline>
    <Text style={{ fontWeight: 'bold' }}>{typeSave}</Text>
  </FormRow>
);
