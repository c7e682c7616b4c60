import { useKeepAwake } from 'expo-keep-awake';

/** The phone does not fall asleep while the page is there. Development builds never do. */
export const useAwakePhone = () => useKeepAwake(undefined, { suppressDeactivateWarnings: true });
