import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { cardSurface } from './cardStyle';

type Props = ViewProps & { customContainerStyle?: StyleProp<ViewStyle> };

/** An empty card, its content side by side. */
export const CardBG = ({ customContainerStyle, ...rest }: Props) => (
  <View style={[cardSurface, { flexDirection: 'row', padding: 15 }, customContainerStyle]} {...rest} />
);
