import { type ComponentRef, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import { ResultActions } from '#/components/results/ResultFrame';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { savePhoto } from '#/platform/savePhoto';
import { snapshot } from '#/platform/snapshot';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { NumberKeepsake } from '../components/NumberKeepsake';
import type { AccountNumbersRoutes } from '../routes';

/** The picture that comes with a feng-shui number. */
export default function FengshuiPicture({ route }: ScreenProps<AccountNumbersRoutes['FengshuiPicture']>) {
  const { type, dateOfBirth, vaNumber, vaType } = route.params.dataFengshui;
  const picture = useRef<ComponentRef<typeof View>>(null);
  const save = () =>
    snapshot(picture.current)
      .then(savePhoto)
      .then(() => Utils.toast(t('application.saved')))
      .catch(() => Utils.toast(t('application.picture_not_saved')));
  return (
    <View style={styles.page}>
      <Topbar title={t('manager_va.title_photo')} />
      <NumberKeepsake ref={picture} isHoros={type !== '2'} dob={Utils.stringToDate(dateOfBirth)} number={vaNumber} />
      <View style={styles.actions}>
        <ResultActions
          actions={[
            {
              icon: 'icon-qr',
              text: t('main.qrcode'),
              onPress: () => push('GenerateQRSuccess', { data: { rolloutAccountNo: vaNumber, vaType } }),
            },
            { icon: 'lixi-download', text: t('manager_va.download'), onPress: save },
          ]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: scaled(16), backgroundColor: Colors.ground },
  actions: { paddingBottom: scaled(16) },
});
