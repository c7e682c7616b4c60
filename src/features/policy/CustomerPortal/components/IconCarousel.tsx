/*
 * Maps shortcuts to tiles and hands them to `ShortcutPages` along with the paging props. A pending
 * shortcut is drawn as a placeholder without a press handler, under the same key as its later
 * tile.
 */
import type { ComponentProps } from 'react';
import { Shortcut } from '@/features/shared/Shortcuts/Shortcut';
import { ShortcutPages } from '@/features/shared/Shortcuts/ShortcutPages';
import { ShortcutPlaceholder } from '@/features/shared/Shortcuts/ShortcutPlaceholder';
import type { PolicyShortcut } from '../shortcuts';

/**
 * `len` and `pageWidth` are passed on unchanged.
 */
type Props = Pick<ComponentProps<typeof ShortcutPages>, 'len' | 'pageWidth'> & {
  data?: (PolicyShortcut & { isPending?: boolean })[];
  /**
   * Receives the whole shortcut, so the caller can decide by any of its fields what to open.
   */
  onClickHandler?: (shortcut: PolicyShortcut) => void;
};

/** A policy's shortcuts as tiles. */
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
