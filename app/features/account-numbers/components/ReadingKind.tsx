import { Text } from '#/components/basics/Text';
import { FormRow } from '#/components/fields/FormRow';
import { RadioRows } from '#/components/fields/RadioRows';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';

const KINDS = [
  [true, 'fengshui.type_horos1'],
  [false, 'fengshui.type_horos2'],
] as const;

type Props = { isHoros: boolean; onChange: (isHoros: boolean) => void };

/** What a feng-shui number is read out of: the lunar calendar or the stars. */
export const ReadingKind = ({ isHoros, onChange }: Props) => (
  <FormRow bottomline title={t('fengshui.type_fengshui_account')}>
    <Text style={{ lineHeight: 20, color: Colors.quiet }}>{t('fengshui.desc_type_fengshui')}</Text>
    <RadioRows options={KINDS} value={isHoros} onChange={onChange} style={{ paddingTop: scaled(4), gap: scaled(4) }} />
  </FormRow>
);
