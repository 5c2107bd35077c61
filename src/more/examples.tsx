import type { Example } from '@/shared/Gallery';
import { MenuItem } from './menu/MenuItem';
import { MenuPicture } from './menu/MenuPicture';
import { ListGroup } from './settings/ListGroup';
import { ListItem } from './settings/ListItem';
import { PopupExample } from './settings/PopupExample';
import { Value } from './settings/SettingsTexts';
import { SwitchItem } from './settings/SwitchItem';

const nothing = () => undefined;

export const moreExamples: Example[] = [
  {
    name: 'MenuItem',
    states: {
      plain: <MenuItem image={<MenuPicture name="settings" />} title="Settings" onPress={nothing} />,
      'with news': (
        <MenuItem
          image={<MenuPicture name="inbox" hasNews />}
          title="Inbox"
          notifications={3}
          onPress={nothing}
        />
      ),
      new: <MenuItem showAsNew image={<MenuPicture name="bell" />} title="Travel info" onPress={nothing} />,
    },
  },
  {
    name: 'ListItem',
    states: {
      'a value, a choice and a switch': (
        <ListGroup>
          <ListItem
            text="Language"
            renderCustom={() => <Value>English</Value>}
            showChevron
            onPress={nothing}
          />
          <ListItem boldText text="Automatically" onPress={nothing} />
          <SwitchItem text="Show vehicle numbers" value onChange={nothing} showBottomSeparator={false} />
        </ListGroup>
      ),
    },
  },
  { name: 'PopupExample', states: { usual: <PopupExample /> } },
];
