import { useKeepAwake } from 'expo-keep-awake';

/** Keeps the screen on while the component is mounted. Development builds always keep it on. */
export const useAwakePhone = () => useKeepAwake(undefined, { suppressDeactivateWarnings: true });
