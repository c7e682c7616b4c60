import type { ComponentProps } from 'react';
import { Shortcut } from '@/features/home/DashBoard/Shortcut';
import { ShortcutPages } from '@/features/home/DashBoard/ShortcutPages';
import type { PolicyShortcut } from '../shortcuts';
import { ShortcutPlaceholder } from './ShortcutPlaceholder';

type Props = Pick<ComponentProps<typeof ShortcutPages>, 'len' | 'pageWidth'> & {
  data?: (PolicyShortcut & { isPending?: boolean })[];
  onClickHandler?: (shortcut: PolicyShortcut) => void;
};

/** What can be done with a policy, as tiles. */
export const IconCarousel = ({ data = [], onClickHandler, ...pages }: Props) => (
  <ShortcutPages
    {...pages}
    tiles={data.map((shortcut) =>
      shortcut.isPending ? (
        <ShortcutPlaceholder key={shortcut.id} />
      ) : (
        <Shortcut
          key={shortcut.id}
          source={shortcut.image}
          title={shortcut.name}
          isNew={shortcut.isNew}
          onPress={() => onClickHandler?.(shortcut)}
          style={{ width: '25%' }}
        />
      ),
    )}
  />
);
