/*
 * Draws the call-to-action card with its border forced on: `hasBorder` stands after the spread of
 * `rest`, so nothing passed in `rest` can switch it off.
 */
import { logs } from '@/base/log';
import { IconPlaceholder } from '@/ui/photos/placeholders';
import { type TextIconCardProps, TextIconCardWithCTA } from './TextIconCardWithCTA';

export const TextIconCardWithCTABorder = ({
  cardTitle = 'cardTitle prop',
  description = 'description prop',
  icon = IconPlaceholder,
  onCustomEntryCardPress = logs('onCustomEntryCardPress prop'),
  ...rest
}: TextIconCardProps) => (
  <TextIconCardWithCTA {...{ cardTitle, description, icon, onCustomEntryCardPress }} {...rest} hasBorder />
);
