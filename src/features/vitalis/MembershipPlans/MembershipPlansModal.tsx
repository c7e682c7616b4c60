import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';
import { SubTitleWithBullets } from './components/SubTitleWithBullets';
import { type PlanBullet, type PlanModalContent, useTwin } from './planContent';

type Props = {
  isVisible?: boolean;
  showCloseButton?: boolean;
  /** Also called for the backdrop and the hardware back button. */
  onPressClose?: () => void;
  modalContent?: PlanModalContent;
  /** The loading or error state, shown until the content arrives. */
  loading?: ComponentProps<typeof ListState>;
  /** Called when a plan with a URL is tapped. */
  onClickBulletItem?: (item: PlanBullet) => void;
  showPrimaryBtn?: boolean;
  primarBtnText?: string;
  onPressPrimary?: () => void;
};

/** Lists the insurance plans that qualify for a membership. */
export function MembershipPlansModal({
  isVisible = false,
  showCloseButton = false,
  onPressClose,
  modalContent,
  loading,
  onClickBulletItem,
  showPrimaryBtn = false,
  primarBtnText = 'Upgrade Membership',
  onPressPrimary,
}: Props) {
  const { height } = useWindowDimensions();
  return (
    <Modal
      isVisible={isVisible}
      height={height * 0.94}
      showCloseButton={showCloseButton}
      onPressClose={onPressClose}
      onPressBackdrop={onPressClose}
      footer={
        showPrimaryBtn && (
          <View style={styles.foot}>
            <OrvantaButton
              isFullWidth
              text={primarBtnText}
              testID="MembershipPlansModal_primary_btn"
              onPress={onPressPrimary}
            />
          </View>
        )
      }
    >
      <ScrollView contentContainerStyle={styles.content}>
        {modalContent ? (
          <Sections content={modalContent} onClickBulletItem={onClickBulletItem} />
        ) : (
          <ListState {...loading} />
        )}
      </ScrollView>
    </Modal>
  );
}

function Sections({ content, onClickBulletItem }: { content: PlanModalContent } & Pick<Props, 'onClickBulletItem'>) {
  const twin = useTwin();
  const { title, titleInBd, subTitle, subTitleInBd, plans1, subTitle2, subTitle2InBd, plans2 } = content;
  const { subTitle3, subTitle3InBd, plans3 } = content;
  const press = { onClickBulletItem };
  return (
    <>
      <FontedText role="heading" text={twin(title, titleInBd)} style={fontStyles.h3} />
      <SubTitleWithBullets title={twin(subTitle, subTitleInBd)} data={plans1} {...press} />
      {!!subTitle2 && <SubTitleWithBullets title={twin(subTitle2, subTitle2InBd)} data={plans2} {...press} />}
      {!!subTitle3 && <SubTitleWithBullets title={twin(subTitle3, subTitle3InBd)} data={plans3} {...press} />}
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 16, gap: 24 },
  foot: { padding: 16, borderTopWidth: 1, borderTopColor: COLORS.gray, backgroundColor: COLORS.white },
});
