import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import { useLatest } from 'app/hooks/useLatest';
import { os } from 'app/platform/os';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import type { EditableAction } from 'mobile-ui/list-table/EditableAction';
import { ListTable } from 'mobile-ui/list-table/ListTable';
import type { SavedCard } from '../hooks/useCheckoutPaymentMethod';

interface ISavedCardsProps {
  cards: SavedCard[];
  onChoose: (cardId: string) => Promise<boolean>;
  onRemove: (cardIds: string[]) => Promise<boolean>;
}

/** The saved cards. A person chooses or deletes one by a swipe on iOS, and by a menu on Android. */
export function SavedCards({ cards, onChoose, onRemove }: ISavedCardsProps) {
  const t = useTranslation('CHECKOUT.PAYMENT_METHOD');
  // The list keeps the bulk handler that it had when editing began.
  const cardIds = useLatest(cards.map(({ id }) => id));
  const named = (text: string) => (os.name === 'ios' ? { accessibilityLabel: text } : { text });

  const actions: EditableAction<string>[] = [
    {
      id: 'select-card',
      type: 'button',
      ...named(t('SELECT_CARD')),
      icon: <Icon name={IconName.Check} />,
      action: (_type, _id, cardId) => onChoose(cardId),
    },
    {
      id: 'delete-card',
      type: 'delete',
      ...named(t('DELETE_CARD')),
      icon: <Icon name={IconName.LumoTrash} />,
      action: (_type, _id, cardId) => onRemove([cardId]),
    },
  ];

  return (
    <ListTable.Container
      title={t('SAVED_METHODS')}
      editable
      editableActions={actions}
      commitSwipeRightActive
      useActionsAsContextActions={os.name === 'android'}
      bulkEditable
      bulkEditActions={[
        { id: 'delete-all', label: I18n.t('UTILS.REMOVE_ALL'), requiresSelection: false },
        { id: 'delete', label: I18n.t('UTILS.REMOVE') },
      ]}
      onBulkEditAction={(id, selectedIds) => onRemove(id === 'delete-all' ? cardIds.current : [...selectedIds])}
    >
      {cards.map(({ id, label, selected, BrandIcon }) => (
        <ListTable.CardCell
          key={id}
          data={id}
          title={label}
          titleTextVariation="Body2"
          accessibilityLabel={label}
          avatar={BrandIcon}
          selected={selected}
          onPress={onChoose}
        />
      ))}
    </ListTable.Container>
  );
}
