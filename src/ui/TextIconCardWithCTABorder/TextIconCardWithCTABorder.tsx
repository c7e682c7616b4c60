import { IconPlaceholder, onlyLogs } from '../placeholders';
import { type TextIconCardProps, TextIconCardWithCTA } from '../TextIconCardWithCTA/TextIconCardWithCTA';

export const TextIconCardWithCTABorder = ({
  cardTitle = 'cardTitle prop',
  description = 'description prop',
  icon = IconPlaceholder,
  onCustomEntryCardPress = onlyLogs('onCustomEntryCardPress prop'),
  ...rest
}: TextIconCardProps) => (
  <TextIconCardWithCTA {...{ cardTitle, description, icon, onCustomEntryCardPress }} {...rest} hasBorder />
);
