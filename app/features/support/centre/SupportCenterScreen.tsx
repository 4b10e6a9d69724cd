import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { openLink } from '#/platform/links';
import { Colors } from '#/themes/colors';
import { contacts } from './contacts';
import { SupportEntry, SupportHeading, SupportPage } from './SupportEntry';

/** The customer's door to help. */
export default function SupportCenterScreen() {
  return (
    <SupportPage title={t('optrans.support_center')} background={Colors.supportGround}>
      <SupportHeading>{t('optrans.support')}</SupportHeading>
      <SupportEntry
        leadsOn
        icon="question"
        title={t('optrans.product_support')}
        onPress={() => push('ProductSupportScreen')}
      />
      <SupportEntry leadsOn icon="qzb_guide" title={t('optrans.manuals')} onPress={() => push('TutorialScreen')} />
      <SupportEntry leadsOn icon="icon-hoidap" title={t('faq.title')} onPress={() => push('FaqScreen')} />
      <SupportHeading>{t('optrans.require_support')}</SupportHeading>
      <SupportEntry
        leadsOn
        icon="plus-circle"
        title={t('optrans.create_new_request')}
        onPress={() => push('CreateRequestSummaryScreen')}
      />
      <SupportEntry leadsOn icon="noti-list" title={t('optrans.my_request')} onPress={() => push('MessageScreen')} />
      <SupportHeading>{t('optrans.contact')}</SupportHeading>
      <SupportEntry icon="message" title={t('optrans.contact_zalo')} onPress={() => openLink(contacts.zalo)} />
      <SupportEntry icon="icon-ttr-share" title={t('optrans.contact_fb')} onPress={() => openLink(contacts.facebook)} />
      <SupportEntry leadsOn icon="map-marker" title={t('optrans.atm')} onPress={() => push('ATMScreen')} />
      <SupportEntry
        leadsOn
        icon="icon-hotline"
        title={t('optrans.other_contact')}
        onPress={() => push('ContactSummaryScreen')}
      />
    </SupportPage>
  );
}
