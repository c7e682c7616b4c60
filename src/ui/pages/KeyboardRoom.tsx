import { createContext, type ReactNode, useContext } from 'react';
import { KeyboardAvoidingView, type StyleProp, View, type ViewStyle } from 'react-native';

const HasRoom = createContext(false);

type Props = { style?: StyleProp<ViewStyle>; children?: ReactNode };

/**
 * The root view of a page with fields: it ends above the keyboard. It must begin at the top of the screen, header
 * included, since it measures itself within its parent. Inside another one it is a plain view.
 */
export function KeyboardRoom(props: Props) {
  if (useContext(HasRoom)) return <View {...props} />;
  return (
    <HasRoom value>
      <KeyboardAvoidingView behavior="padding" {...props} />
    </HasRoom>
  );
}
