import { Figtree_300Light } from '@expo-google-fonts/figtree/300Light';
import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { NotoSansBengali_400Regular } from '@expo-google-fonts/noto-sans-bengali/400Regular';
import { NotoSansBengali_600SemiBold } from '@expo-google-fonts/noto-sans-bengali/600SemiBold';
import { NotoSansBengali_700Bold } from '@expo-google-fonts/noto-sans-bengali/700Bold';

/** Noto Sans Bengali has Latin glyphs too, so one file serves body text in both languages. It has no italics. */
export const fontFiles = {
  'OrvantaCircular-Light': Figtree_300Light,
  'OrvantaCircular-Normal': Figtree_400Regular,
  'OrvantaCircular-Medium': Figtree_500Medium,
  'OrvantaCircular-Bold': Figtree_700Bold,
  'NotoSans-Regular': NotoSansBengali_400Regular,
  'NotoSans-SemiBold': NotoSansBengali_600SemiBold,
  'NotoSans-Bold': NotoSansBengali_700Bold,
};
