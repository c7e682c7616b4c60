import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';

const Page = () => (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
    <Text>Blank</Text>
  </View>
);
const Stack = createNativeStackNavigator({ screens: { Page } }).getComponent();

registerRootComponent(() => (
  <NavigationContainer>
    <Stack />
  </NavigationContainer>
));
