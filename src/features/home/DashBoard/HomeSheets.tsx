/*
 * Queues and shows the sheets that appear over the home tab. Once a user id is known, a promotion
 * is fetched and put in `waiting`, and an effect moves it to `shown` when the tab is in front and
 * no other queued sheet is up. Closing the promotion queues the question about Islamic features
 * after a delay; the answer is saved through two requests and announced with an event. The notice
 * about an upgraded membership runs beside this queue, with its own state and a flag in the
 * key-value store.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { emit } from '@/base/events';
import { pngSource } from '@/base/images';
import { log, logs } from '@/base/log';
import { fontStyles } from '@/base/theme/theme';
import { checkValidation } from '@/features/home/PreLogin/checkValidation';
import { promotionPlace } from '@/features/shared/EntryRules/places';
import { PromoBannerView } from '@/features/shared/Promotion/PromoBannerView';
import { openAddress } from '@/platform/app';
import { keyValueStore } from '@/platform/keyValueStore';
import {
  getPromo,
  PromoBannerActivityClick,
  type PromoContent,
  saveProfileSettings,
  saveUserctivity,
} from '@/services/requests/userActivity';
import { useAuth } from '@/state/AuthProvider';
import { openByName } from '@/state/navigation';
import { usePopup } from '@/state/PopupProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';
import { IslamicModal } from './IslamicModal';

const QUESTION_AFTER_MS = 5000;
const NAMAZ = 'Namaz Timing';

/** Shows one sheet at a time while the home tab is focused: a promotion, then the question about Islamic features. */
export function HomeSheets({ isInFront }: { isInFront: boolean }) {
  const { profile, updateActivityStatus } = useAuth();
  const [promotion, setPromotion] = useState<PromoContent>();
  const [waiting, setWaiting] = useState<'promo' | 'islamic'>();
  const [shown, setShown] = useState<'promo' | 'islamic'>();
  const notSaved = useNotSaved();
  /** A phone may deliver both taps of a double tap before the sheet is rendered again. */
  const isOpen = useRef(false);
  const uuid = profile?.uuid;
  const isAsked = !!checkValidation(profile).resultNamazTiming;

  const fetchPromotion = useEffectEvent(async (user: string) => {
    // A stored value ends the run here, so neither the promotion nor the question is queued.
    if ((await keyValueStore.get('isPromoBanner')) !== null) return;
    const { data } = await getPromo('DASHBOARD', user);
    // Without a promotion the question is queued at once, with no delay before it.
    if (!data.success || !data.data) return setWaiting('islamic');
    setPromotion(data.data);
    setWaiting('promo');
    await keyValueStore.set('isPromoBanner', 'true');
  });
  // Depends on the id alone, so a profile reload with the same uuid does not fetch again.
  useEffect(() => {
    if (uuid) fetchPromotion(uuid).catch(logs('There is no promotion now.'));
  }, [uuid]);

  useEffect(() => {
    // A queued sheet stays in `waiting` until the tab is in front and the other sheet is closed.
    // With `isAsked` set, the question stays there unseen.
    if (!isInFront || shown || !waiting || (waiting === 'islamic' && isAsked)) return;
    isOpen.current = true;
    setShown(waiting);
    // Emptying the queue keeps the effect from showing the same sheet again as soon as `shown` is
    // cleared.
    setWaiting(undefined);
  }, [isInFront, shown, waiting, isAsked]);

  /** False when the sheet was closed already. */
  function close() {
    // A ref changes at once, unlike state, so of two quick taps the first gets true and the second
    // gets false.
    const wasOpen = isOpen.current;
    isOpen.current = false;
    setShown(undefined);
    return wasOpen;
  }

  function closePromotion() {
    // The timer starts only for the call that really closed the sheet. If the tab has lost focus
    // 5000 ms later, the question waits in the queue until it is back.
    if (close()) setTimeout(() => setWaiting('islamic'), QUESTION_AFTER_MS);
  }

  async function followPromotion() {
    // Checked here as well, because closePromotion does not tell whether it closed anything, and a
    // second tap would count the press and open the place twice.
    if (!promotion || !uuid || !isOpen.current) return;
    closePromotion();
    // An id of 0 still counts. The request is not awaited, so opening the place does not depend on
    // it.
    if (promotion.id !== undefined)
      PromoBannerActivityClick(uuid, promotion.id).catch(logs('The press was not counted.'));
    try {
      if (promotion.isExternalContent) await openAddress(promotion.contentPath);
      else openByName(...(await promotionPlace(promotion.contentPath, profile)));
    } catch {
      log('The promotion leads nowhere.');
    }
  }

  // `enabled` is true for "Yes" and the close button, false for "No" and the backdrop.
  async function answer(enabled: boolean) {
    if (!close()) return;
    // Runs beside the settings request below. The local status changes only when the reply says
    // 'success'.
    saveUserctivity({ uuid, activityCategory: NAMAZ, activitySubCategory: 'Disclaimer' })
      .then(({ data }) => data.status === 'success' && updateActivityStatus(NAMAZ))
      .catch(logs('The question will come again.'));
    // One answer sets both categories: "No" gives Prayer false and Tasbih false.
    const wanted = (['Prayer', 'Tasbih'] as const).map((activityCategory) => ({ activityCategory, enabled }));
    // The failure is handled here, so the event below is sent in either case.
    await saveProfileSettings({ uuid, profileSettingsCategory: wanted }).catch(notSaved);
    emit('refreshIslamicFeatures');
  }

  return (
    <>
      <PromoBannerView
        isVisible={shown === 'promo'}
        title={promotion?.header}
        subtitle={promotion?.content}
        image={promotion?.image && pngSource(promotion.image)}
        buttonTitle={promotion?.buttonTitle || 'Explore More'}
        bannerHandleButtonPress={followPromotion}
        onPressClose={closePromotion}
        onPressBackdrop={closePromotion}
      />
      <IslamicModal
        isVisible={shown === 'islamic'}
        onPressReceive={() => answer(true)}
        onPressClose={() => answer(true)}
        onPressIgnore={() => answer(false)}
        onBackdropPress={() => answer(false)}
      />
      <UpgradedSheet />
    </>
  );
}

/** Tells the member once that the membership was upgraded; the push message stores the flag for it. */
function UpgradedSheet() {
  const { profile } = useAuth();
  const { popupShow, setIsPopupShow } = usePopup();
  const [isVisible, setVisible] = useState(false);

  // A push message or a profile reload may set the flag.
  useEffect(() => {
    if (!profile?.uuid) return;
    // The stored value has to equal this user's uuid, so a flag left for another account shows
    // nothing.
    keyValueStore.get('membership-upgrade-success').then(
      (upgraded) => upgraded === profile.uuid && setVisible(true),
      () => {},
    );
  }, [profile, popupShow]);

  // Removing the flag is what keeps the notice from returning: if it stayed, the next profile
  // change would open the sheet again.
  function hide() {
    setVisible(false);
    setIsPopupShow(false);
    keyValueStore.remove('membership-upgrade-success').catch(() => {});
  }
  return (
    <Modal isVisible={isVisible} title="Your membership has been upgraded" onPressClose={hide} onPressBackdrop={hide}>
      <View style={styles.upgraded}>
        <FontedText text="Congratulations on unlocking the upgraded features. Now try them out!" style={styles.text} />
        <OrvantaButton isFullWidth text="OK" onPress={hide} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  upgraded: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 24, gap: 24 },
  text: { ...fontStyles.body, lineHeight: 23 },
});
