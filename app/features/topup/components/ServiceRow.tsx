import { Image } from 'react-native';
import { MenuItem } from '#/components/lists/MenuItem';
import { Images } from '#/themes/images';
import type { TopUpService } from '../services';

type Props = { text: string; service?: TopUpService; onPress: () => void };

const toll = <Image source={Images.service_toll} style={{ width: 36, height: 36 }} resizeMode="contain" />;

/** One kind of top-up in a list. */
export const ServiceRow = ({ text, service, onPress }: Props) => (
  <MenuItem text={text} icon={service?.icon} iconSvg={service && !service.icon && toll} onPress={onPress} />
);
