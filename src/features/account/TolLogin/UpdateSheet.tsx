import { logs } from '@/base/log';
import { config } from '@/config';
import { openAddress } from '@/platform/app';
import { device } from '@/platform/device';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';

const store = device.os === 'ios' ? config.APPLE_STORE_LINK : config.GOOGLE_PLAY_STORE_LINK;

/** Forces an update when the server no longer supports this build; it cannot be dismissed. */
export const UpdateSheet = ({ isVisible }: { isVisible: boolean }) => (
  <NoticeSheet
    isVisible={isVisible}
    title="New Version Avaiable"
    text="There are new features avaiable, please update your app."
    button="Update"
    onPress={() => void openAddress(store).catch(logs('The store did not open.'))}
  />
);
