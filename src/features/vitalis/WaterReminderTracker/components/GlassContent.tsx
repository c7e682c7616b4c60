import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { images } from '@/features/shared/Images/images';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { open } from '@/state/navigation';
import { Link } from '@/ui/buttons/Link';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { type Glasses, glassesOf, withGoal, withOneMore } from '../glasses';
import { changeToday, readToday } from '../records';
import { Amount } from './Amount';
import { CustomizeGoalModal } from './CustomizeGoalModal';
import { card } from './card';
import { GlassList } from './GlassList';

/** Today's glasses and goal, reloaded whenever `visit` changes. */
export function GlassContent({ visit }: { visit: unknown }) {
  const stored = useQuietLoad(visit, readToday);
  /** The optimistic value, shown until it is stored. */
  const [expected, setExpected] = useState<Glasses>();
  const tellNotSaved = useNotSaved();
  const latest = useRef(0);
  const [isGoalShown, setGoalShown] = useState(false);
  const hideGoal = () => setGoalShown(false);
  const today = expected ?? stored.data ?? (stored.hasFailed ? glassesOf() : undefined);
  if (!today) return <ListState isLoading />;

  async function change(by: (day: Glasses) => Glasses) {
    const turn = ++latest.current;
    setExpected(today && by(today));
    await changeToday(by).catch(tellNotSaved);
    await stored.reload();
    if (turn === latest.current) setExpected(undefined);
  }

  return (
    <View style={card.box}>
      <View style={[styles.row, styles.head]}>
        <Picture source={images.Drop} contentFit="contain" style={styles.drop} />
        <FontedText role="heading" text="Water Intake Tracker" style={[fontStyles.h4, styles.title]} />
        <Link
          type="LINK"
          text="Customise goal"
          testID="button-customize-goal"
          onPress={() => setGoalShown(true)}
          containerStyle={card.linkAtEnd}
        />
      </View>
      <Amount {...today} />
      <GlassList {...today} onAdd={() => void change(withOneMore)} />
      <FontedText text="Note:1 glass of water equivalent to 250 ml." color={COLORS.darkgray2} style={styles.text} />
      <View style={card.rule} />
      <View style={styles.row}>
        <FontedText
          text="View your water intake history to track patterns in drinking habits and to keep yourself motivated towards your goals."
          style={[styles.text, styles.invitation]}
        />
        <Picture source={require('../pictures/GlassTimer.svg')} contentFit="contain" style={styles.timer} />
      </View>
      <Link
        type="LINK"
        text="View water intake history"
        onPress={() => open('WaterReminderTrackerHistory')}
        containerStyle={card.linkAtStart}
      />
      <CustomizeGoalModal
        title="Customise Goal"
        showModal={isGoalShown}
        clickHandler={hideGoal}
        goal={today.goal}
        onPress={(goal) => {
          hideGoal();
          void change(withGoal(goal));
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  drop: { width: 24, height: 24, marginRight: 8 },
  head: { flexWrap: 'wrap' },
  title: { flexGrow: 1, flexBasis: '35%' },
  text: textStyles.regular,
  invitation: { flex: 1 },
  timer: { width: 72, height: 72, marginLeft: 16 },
});
