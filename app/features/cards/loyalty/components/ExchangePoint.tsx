/*
 * Shows the points of one card and exchanges them for a sum of money. The programme is waited for
 * first and the points after it; until both are there, Loaded stands in for the page. The form
 * then offers the sums that the points allow and hands the chosen one to refundLoyalty, whose
 * result opens a message box. The way out of that box matters: closing it rebuilds the form and
 * reads the points again, while a retry only hides it, so the chosen sum and the agreement are
 * still in place.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { MarkedText } from '#/components/basics/MarkedText';
import { Text } from '#/components/basics/Text';
import { TextLink } from '#/components/basics/TextLink';
import { ConfirmButton } from '#/components/buttons/ConfirmButton';
import { TermsConditionRow } from '#/components/fields/TermsRow';
import { Loaded } from '#/components/messages/Loaded';
import { MessageBox } from '#/components/messages/MessageBox';
import { callHotline } from '#/core/hotline';
import { pop } from '#/core/navigation';
import { Translator, t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { openLink } from '#/platform/links';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled } from '#/themes/scale';
import { Corners } from '#/themes/sizes';
import type { CreditItem } from '../../card';
import { optionsOf, sectionsOf } from '../description';
import type { Programme } from '../state';
import type { Exchanged, PointState } from '../usePoint';
import { CardRefund } from './CardRefund';
import { written } from './written';

type FormProps = { options: readonly number[]; state: PointState; onExchange: (sum: number) => void };

/** A sum, and the agreement to the terms. While the exchange runs neither changes. */
function ExchangeForm({ options, state, onExchange }: FormProps) {
  // busy shuts off touches for the whole form. points.loading reaches only the button, so a sum
  // can still be picked while the balance is being read.
  const { points, busy, openTerms } = state;
  // Undefined until a sum is picked, which keeps the button disabled. optionsOf lets through only
  // sums above 0, so the falsy tests below cannot take a real choice for a missing one.
  const [sum, setSum] = useState<number>();
  const [agreed, setAgreed] = useState(false);
  return (
    <View pointerEvents={busy ? 'none' : 'auto'}>
      <CardRefund listData={options} activeChoose={sum} setActiveChoose={setSum} />
      <TermsConditionRow
        isMoveScreen
        isUnderLineText
        text={t('loyalty.term')}
        onChecked={setAgreed}
        onTermPress={() => void openTerms()}
      />
      <ConfirmButton
        width="60%"
        text={t('loyalty.refund')}
        loading={busy || points.loading}
        disabled={!agreed || !sum}
        onPress={() => sum && onExchange(sum)}
      />
    </View>
  );
}

type EndProps = { ended?: Exchanged; visible: boolean; onClose: () => void; onRetry: () => void };

/** How an exchange has ended. Its words stay while the box goes. */
function ExchangeEnd({ ended, visible, onClose, onRetry }: EndProps) {
  // Offered after a refusal. It hides the box through onRetry, so the points are not read again,
  // and leaves the page last.
  const call = () => {
    onRetry();
    callHotline();
    pop();
  };
  // One function for each way to end, so only the text that is needed gets built. The sum is
  // passed to whichever is picked, but only done writes it.
  const says = {
    done: (sum: number) => (
      <>
        <Text style={styles.strong}>{t('loyalty.success_content_1')}</Text>
        {t('loyalty.success_content_2')}
        {written(sum)}
        {t('loyalty.success_content_3')}
      </>
    ),
    unknown: () => t('loyalty.outcome_unknown'),
    // A reason, if there is one, stands on its own line between the two texts; the second is
    // trimmed because the line break already parts them. Without a reason the texts follow each
    // other as they are translated.
    refused: () => (
      <>
        <Text style={styles.strong}>{t('loyalty.failed_content_1')}</Text>
        {ended?.reason ? `\n${ended.reason}\n${t('loyalty.failed_content_2').trim()}` : t('loyalty.failed_content_2')}
      </>
    ),
  };
  // Only a refusal offers a retry. An unknown outcome gets the close button just as success does,
  // so an exchange that may have gone through leads to a fresh read of the points and not straight
  // to a second attempt.
  return (
    <MessageBox
      visible={visible}
      title={t('loyalty.notify')}
      buttons={
        ended?.end === 'refused'
          ? [
              { text: t('loyalty.call_center'), onPress: call },
              { text: t('loyalty.retry'), onPress: onRetry, look: 'plain' },
            ]
          : [{ text: t('loyalty.close'), onPress: onClose }]
      }
    >
      <Text style={styles.message}>{ended && says[ended.end](ended.sum)}</Text>
    </MessageBox>
  );
}

type Props = { creditItem: CreditItem; state: PointState };

/** What the card has collected, and money for it. */
export function ExchangePoint({ creditItem, state }: Props) {
  const { config, points, refundLoyalty } = state;
  const [ended, setEnded] = useState<Exchanged>();
  const [isTold, setIsTold] = useState(false);
  // Serves as the key of the form: going from 0 to 1 mounts a new one, with no sum chosen and the
  // terms not agreed to.
  const [round, setRound] = useState(0);

  // The points are asked for once the programme is known.
  const load = config.data ? points : config;
  // A failure takes the page even when earlier data is still held. The data is blanked for Loaded
  // because there is nothing to draw from one answer without the other. Past this point both are
  // present.
  if (load.failure || !points.data || !config.data)
    return <Loaded from={{ ...load, data: undefined }} failed={t('loyalty.message_error')} />;

  // An empty list means that no sum can be chosen; the page then names the programme's minOption
  // in place of the form.
  const options = optionsOf(points.data.options);
  const exchange = async (sum: number) => {
    const end = await refundLoyalty(sum);
    // Without a result there is nothing to tell: no box opens, and the form keeps its sum and
    // agreement.
    if (!end) return;
    setEnded(end);
    setIsTold(true);
  };
  /** What may have been exchanged is read anew before anything else can be. */
  const close = () => {
    setIsTold(false);
    setRound(round + 1);
    points.retry();
  };
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <View style={[styles.box, styles.balance]}>
        <Image source={Images.pointIcon} resizeMode="contain" style={styles.picture} />
        <View>
          <Text style={styles.quiet}>{t('loyalty.save_point')}</Text>
          <Text style={styles.points}>
            {written(points.data.point)} {t('loyalty.point')}
          </Text>
        </View>
      </View>
      <View style={styles.box}>
        <Text style={styles.title}>{t('loyalty.refund_now')}</Text>
        {options.length ? (
          <ExchangeForm key={round} options={options} state={state} onExchange={(sum) => void exchange(sum)} />
        ) : (
          <Text style={styles.text}>
            {t('loyalty.not_condition')}{' '}
            <Text style={styles.strong}>
              {written(config.data.minOption)} {t('loyalty.point')}
            </Text>
          </Text>
        )}
      </View>
      <Description programme={config.data} inSections={Utils.checkMassAffCard(creditItem)} />
      <ExchangeEnd ended={ended} visible={isTold} onClose={close} onRetry={() => setIsTold(false)} />
    </ScrollView>
  );
}

function Description({ programme, inSections }: { programme: Programme; inSections: boolean }) {
  // A missing detailUrl becomes empty text, which draws no link.
  const { descriptionVi, descriptionEn, detailUrl = '' } = programme;
  // Every locale other than vi reads the English text.
  const description = Translator.locale === 'vi' ? descriptionVi : descriptionEn;
  // With inSections the description is parsed as a list; text that is no list gives no sections,
  // so only the heading and a possible link remain. Otherwise the description is shown as it
  // stands.
  return (
    <View style={styles.box}>
      <Text style={styles.title}>{t('loyalty.detail_title')}</Text>
      {inSections ? (
        <>
          {sectionsOf(description).map(({ title, lines }) => (
            <View key={title}>
              <MarkedText style={styles.text}>{title}</MarkedText>
              {lines.map((line) => (
                <Text key={line} style={[styles.text, styles.line]}>
                  {line}
                </Text>
              ))}
            </View>
          ))}
          {!!detailUrl && <TextLink text={t('transfer_new.see_detail')} onPress={() => openLink(detailUrl.trim())} />}
        </>
      ) : (
        <Text style={styles.text}>{description}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: scaled(16), gap: scaled(12) },
  box: { gap: scaled(8), padding: scaled(16), borderRadius: Corners.card, backgroundColor: Colors.white },
  balance: { flexDirection: 'row', alignItems: 'center', gap: scaled(12) },
  picture: { width: 36, height: 36 },
  quiet: { fontSize: 12, color: Colors.quiet },
  points: { fontSize: 28, fontWeight: 'bold', color: Colors.text },
  title: { fontSize: 16, fontWeight: 'bold' },
  text: { lineHeight: 21 },
  line: { marginLeft: scaled(8) },
  strong: { fontWeight: 'bold' },
  message: { lineHeight: 22, textAlign: 'center' },
});
