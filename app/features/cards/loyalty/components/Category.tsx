import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '#/components/basics/Text';
import { TickMark } from '#/components/basics/TickMark';
import { Touchable } from '#/components/basics/Touchable';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { isRefusal } from '#/core/api/outcomes';
import { useCommand } from '#/core/hold';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import { categoryLink } from '../../codes/cardDetail';
import { CardNoticeModal } from '../../components/CardNoticeModal';
import { VoucherStatus } from '../codes';
import { pointsIn } from '../description';
import { useLoyaltyCard } from '../useLoyaltyCard';

const PICTURES = [Images.discountIcon, Images.pointIcon, Images.KernoIcon];

const openTerms = () => push('ekycWebview', { urlRequest: categoryLink, title: t('loyalty.open_category_title') });

/** The kind of spending that earns cashback: the one in force, the next one, and the choice. Its owner loads both lists. */
export function Category({ cardId }: { cardId?: string }) {
  const { loyaltyCardSuccess: categories, cardGroupHistoryData, onConfirmCardLoyalty } = useLoyaltyCard(cardId);
  const inForce = categories.find(({ selected }) => selected);
  const [wished, setWished] = useState<string>();
  const [asked, setAsked] = useState(false);
  const [command, busy] = useCommand();
  const chosen = wished ?? inForce?.id;
  const isInForce = !!chosen && chosen === inForce?.id;
  const entryOf = (status: number) => cardGroupHistoryData.findLast((entry) => entry.status === status);
  const [applying, waiting] = [entryOf(VoucherStatus.Approving), entryOf(VoucherStatus.Pendding)];

  const save = async () => {
    setAsked(false);
    const answer = await command(onConfirmCardLoyalty(chosen), { tellsRefusal: true, tellsTimeout: true });
    if (answer.ok) Utils.toast(t('loyalty.save_success_mess'));
    else if (isRefusal(answer.failure)) Utils.toast(answer.failure.message || t('loyalty.save_failed_mess'));
    else if (!answer.failure.unsent) Utils.toast(t('outcome.change_unknown'));
  };
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.list}>
        <View style={styles.card}>
          <Fact
            label={t('loyalty.applying')}
            name={(applying ?? waiting)?.groupName}
            end={t('loyalty.effective_to')}
            date={applying && waiting ? applying.dateTo : t('loyalty.when_change')}
          />
          {applying && waiting && (
            <Fact
              label={t('loyalty.waiting_apply')}
              name={waiting.groupName}
              end={t('loyalty.effective_from')}
              date={waiting.dateTo}
            />
          )}
        </View>
        <Text style={styles.title}>{t('loyalty.change_category')}</Text>
        {categories.map(({ id, description, text }, index) => (
          <Touchable
            key={id}
            wait={0}
            accessibilityRole="radio"
            accessibilityState={{ checked: id === chosen }}
            onPress={() => setWished(id)}
            style={[styles.card, id === chosen && styles.chosen]}
          >
            <View style={styles.row}>
              {PICTURES[index] && <Image source={PICTURES[index]} resizeMode="contain" style={styles.picture} />}
              <Text style={styles.name}>{description}</Text>
              <TickMark size={22} checked={id === chosen} />
            </View>
            {pointsIn(text).map((label) => (
              <Text key={label} style={styles.point}>
                • {label}
              </Text>
            ))}
          </Touchable>
        ))}
      </ScrollView>
      {!isInForce && <TermsConditionRow isMoveScreen isUnderLineText isChecked onTermPress={openTerms} />}
      <ConfirmButton
        width="100%"
        text={t('loyalty.save')}
        disabled={isInForce}
        loading={busy}
        onPress={() => setAsked(true)}
      />
      <CardNoticeModal
        visible={asked}
        title={t('loyalty.open_category_title')}
        content={t('loyalty.save_success')}
        onContinue={save}
        onClose={() => setAsked(false)}
      />
    </View>
  );
}

const Fact = (fact: { label: string; name?: string; end: string; date?: string }) => (
  <View style={styles.row}>
    <View style={styles.fill}>
      <Text style={styles.quiet}>{fact.label}</Text>
      <Text style={styles.strong}>{fact.name}</Text>
    </View>
    <View>
      <Text style={styles.quiet}>{fact.end}</Text>
      <Text>{fact.date}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: scaled(16) },
  list: { gap: scaled(12), paddingVertical: scaled(16) },
  card: {
    gap: scaled(8),
    padding: scaled(16),
    borderRadius: Corners.card,
    borderWidth: 1,
    borderColor: Colors.white,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.primary3 },
  title: { fontSize: 16, fontWeight: 'bold' },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaled(12) },
  fill: { flex: 1 },
  picture: { width: 32, height: 32 },
  name: { flex: 1, fontWeight: 'bold', color: Colors.primary3 },
  point: { lineHeight: 20 },
  quiet: { fontSize: 12, color: Colors.quiet },
  strong: { fontWeight: '600' },
});
