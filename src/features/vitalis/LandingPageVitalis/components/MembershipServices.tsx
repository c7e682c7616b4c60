/*
 * Renders the same group list under two component names, each fixing one grouping, so the page can
 * switch by choosing a component.
 */
import type { Cards, CarePathwayCard } from '@/services/requests/carePathways';
import { type Sorting, serviceGroups } from '../serviceGroups';
import { CardList } from './CardList';

type Props = {
  data: Cards;
  /** Whether today's assessment is done. */
  isAssessed: boolean;
  handleCardClick: (card: CarePathwayCard) => void;
};

/**
 * Group names serve as keys, which works because they are unique within a grouping.
 */
const Groups = ({ data, sorting, isAssessed, handleCardClick }: Props & { sorting: Sorting }) =>
  serviceGroups(data, sorting, isAssessed).map((group) => (
    <CardList key={group.name} group={group} onPressCard={handleCardClick} />
  ));

export const MembershipServices = (props: Props) => <Groups {...props} sorting="membership" />;

export const TypeOfServices = (props: Props) => <Groups {...props} sorting="typeOfService" />;
