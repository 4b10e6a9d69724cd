import { View } from 'react-native';
import { Topbar } from '#/components/pages/Topbar';
import type { ScreenProps } from '#/core/routes';
import { Helpers } from '#/themes/helpers';
import { PdfView } from './PdfView';
import type { ViewerRoutes } from './viewerRoutes';

export default function TutorialDetailScreen({ route }: ScreenProps<ViewerRoutes['TutorialDetailScreen']>) {
  const { title, item } = route.params;
  return (
    <View style={Helpers.fill}>
      <Topbar title={title || 'Hướng dẫn sử dụng'} subTitle={item.label} rightIcon={null} />
      <PdfView uri={item.link} />
    </View>
  );
}
