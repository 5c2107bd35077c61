import { useState } from 'react';
import { View } from 'react-native';
import { useTheme } from 'styled-components/native';
import { ActionSheet } from '@/shared/ActionSheet';
import { Search } from '@/shared/moreIcons';
import { SettingsSwitch } from '@/shared/SettingsSwitch';
import { Slider } from '@/shared/Slider';
import { TabSwitch } from '@/shared/TabSwitch';
import { FakeTextInput, TextInput } from '@/shared/TextInput';
import type { Example } from '@/shared/Gallery';
import { Button, Dropdown, InputLabel } from '../SharedComponents';

const wide = { width: '100%' } as const;

const FieldExample = ({ start = '' }) => {
  const [text, setText] = useState(start);
  return (
    <TextInput
      useDefaultStyle
      showClearButton
      icon={<Search />}
      accessibilityLabel="Stop"
      placeholder="Search for a stop"
      value={text}
      onChangeText={setText}
      containerStyle={wide}
    />
  );
};

const SwitchExample = ({ start = false }) => {
  const [isOn, setOn] = useState(start);
  return <SettingsSwitch accessibilityLabel="Tell me about detours" value={isOn} onValueChange={setOn} />;
};

const TabsExample = () => {
  const [shown, setShown] = useState('stops');
  return (
    <View style={{ alignSelf: 'stretch', marginHorizontal: -16 }}>
      <TabSwitch
        headerColor={useTheme().coloredHeader.background}
        tabs={[
          { id: 'stops', title: 'My stops' },
          { id: 'lines', title: 'My lines' },
        ]}
        selected={shown}
        onSelect={setShown}
      />
    </View>
  );
};

const MenuExample = () => {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Button type="secondary" text="More" onPress={() => setOpen(true)} />
      <ActionSheet
        show={isOpen}
        options={['Rename', 'Share', 'Delete']}
        destructiveIndex={2}
        onSelect={close}
        onCancel={close}
      />
    </>
  );
};

export const inputs: Example[] = [
  {
    name: 'TextInput',
    states: {
      empty: <FieldExample />,
      filled: <FieldExample start="Market Square" />,
      wrong: (
        <TextInput
          error
          useErrorBorder
          useDefaultStyle
          accessibilityLabel="Email"
          value="noor@"
          containerStyle={wide}
        />
      ),
      'not editable': (
        <TextInput
          useDefaultStyle
          editable={false}
          accessibilityLabel="Name"
          value="Noor"
          containerStyle={wide}
        />
      ),
    },
  },
  {
    name: 'FakeTextInput',
    states: {
      empty: (
        <FakeTextInput
          useDefaultStyle
          accessibilityRole="button"
          placeholder="Choose a place"
          containerStyle={wide}
        />
      ),
      filled: (
        <FakeTextInput
          useDefaultStyle
          showClearButton
          accessibilityRole="button"
          value="Station Road 12, East-Saint-Peter"
          containerStyle={wide}
        />
      ),
    },
  },
  {
    name: 'Dropdown, InputLabel',
    states: {
      label: <InputLabel label="Operator" />,
      usual: <Dropdown value="Ravelo" />,
      disabled: <Dropdown disabled value="Ravelo" />,
    },
  },
  {
    name: 'Slider',
    states: {
      'with a unit': (
        <Slider
          steps={[250, 500, 750, 1000, 1500, 2000]}
          value={2}
          units=" m"
          onSlideComplete={() => undefined}
          accessibility={{
            onChange: 'acc_favorite_stops_widget_number_of_stops_value',
            minusButtonLabel: 'previous',
            minusButtonHint: 'previous',
            plusButtonLabel: 'next',
            plusButtonHint: 'next',
          }}
        />
      ),
    },
  },
  {
    name: 'SettingsSwitch',
    states: { off: <SwitchExample />, on: <SwitchExample start /> },
  },
  { name: 'TabSwitch', states: { "on a header's edge": <TabsExample /> } },
  { name: 'ActionSheet', states: { usual: <MenuExample /> } },
];
