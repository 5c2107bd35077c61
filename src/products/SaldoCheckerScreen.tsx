import { useRef, useState } from 'react';
import { Dimensions, View, type LayoutChangeEvent, type ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { dismissKeyboard } from '@/device/keyboard';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { Button } from '@/shared/Button';
import { ArrowUp, History } from '@/shared/moreIcons';
import { ProductsHeader } from '@/shared/ProductsHeader';
import { productsHeaderDimensions } from '@/shared/productsHeaderDimensions';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { SceneContainer } from '@/shared/SceneContainer';
import { Text } from '@/shared/Text';
import { TextInput, type TextInputCommands } from '@/shared/TextInput';
import { productsSelectors } from '@/shop/store';
import { useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { CardPicture } from './saldo/CardPicture';
import { formatCardNumber } from './saldo/formatCardNumber';
import { SaldoIcon } from './saldo/SaldoIcon';
import { SaldoResult } from './saldo/SaldoResult';
import { useSaldo } from './saldo/useSaldo';

/** Sixteen characters in four groups. */
const WHOLE_LENGTH = 19;
const SCROLLED_FAR = 250;
const pictureHeight = Dimensions.get('window').width / 4;

const Content = styled.View`
  padding: 0 24px 32px;
`;

const LastCard = styled(SafeTouchable)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  margin-bottom: 16px;
  padding: 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const ToTop = styled(SafeTouchable)`
  position: absolute;
  right: 12px;
  bottom: 12px;
  width: 50px;
  height: 50px;
  align-items: center;
  justify-content: center;
  border: 2px solid ${({ theme }) => theme.card.defaultBorder};
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

/** Shows how many journeys are left on a ticket card. Works without a login. */
export const SaldoCheckerScreen = () => {
  const navigate = useNavigate();
  const scroll = useRef<ScrollView>(null);
  const field = useRef<TextInputCommands>(null);
  const [text, setText] = useState('');
  const [height, setHeight] = useState(0);
  const [isFar, setFar] = useState(false);
  const lastCard = useAppSelector(productsSelectors.getMostRecentSaldoCheckerCardNumber);
  const { check, isChecking, error, setError, result } = useSaldo();

  const type = (typed: string) => {
    setText(typed);
    setError('');
  };
  const checkLastCard = () => {
    dismissKeyboard();
    type(lastCard ?? '');
    void check(lastCard ?? '');
  };
  const showResult = ({ nativeEvent }: LayoutChangeEvent) => {
    const y = nativeEvent.layout.y + 32;
    dismissKeyboard();
    setTimeout(() => scroll.current?.scrollTo({ y, animated: true }), 10);
  };
  const startAgain = () => {
    scroll.current?.scrollTo({ y: 0, animated: true });
    setText('');
    field.current?.focus();
  };

  return (
    <SceneContainer>
      <ProductsHeader
        ref={scroll}
        title="Saldochecker"
        contentContainerStyle={{ paddingHorizontal: 0 }}
        onScroll={({ nativeEvent }) => setFar(nativeEvent.contentOffset.y > SCROLLED_FAR)}
        onScrollLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <Content>
          <View style={{ height: pictureHeight, marginTop: 8, marginBottom: 16 }}>
            <CardPicture />
          </View>
          <Text>{t('saldo_checker_description')}</Text>
          <TextInput
            ref={field}
            useDefaultStyle
            // oxlint-disable-next-line jsx-a11y/no-autofocus -- the screen is about this field
            autoFocus
            accessibilityLabel={t('saldo_checker_result_card_no')}
            autoCapitalize="characters"
            autoCorrect={false}
            returnKeyType="search"
            placeholder="Bijv. D002 1ABC 1ABC 1ABC 1ABC"
            maxLength={WHOLE_LENGTH}
            value={formatCardNumber(text)}
            onChangeText={type}
            onSubmitEditing={() => void check(text)}
            showClearButton
            useErrorBorder
            error={Boolean(error)}
            containerStyle={{ height: 52, marginVertical: 16, paddingVertical: 0 }}
          />
          {error ? (
            <Text small color="card.errorBorder" accessibilityRole="alert" style={{ marginBottom: 16 }}>
              {error}
            </Text>
          ) : null}
          {lastCard && (
            <LastCard accessibilityRole="button" onPress={checkLastCard}>
              <SaldoIcon size={25} />
              <Text style={{ flex: 1 }}>{formatCardNumber(lastCard)}</Text>
              <History large />
            </LastCard>
          )}
          <Button
            text={t('saldo_checker_button')}
            disabled={text.length < WHOLE_LENGTH}
            loading={isChecking}
            onPress={() => void check(text)}
          />
          {result && (
            <View
              key={`${result.cardNumber} ${result.updatedAt}`}
              onLayout={showResult}
              style={{ minHeight: height - productsHeaderDimensions.maxHeaderHeight, marginVertical: 16 }}
            >
              <SaldoResult saldo={result} onBuyPress={() => navigate(Screens.BUY_PRODUCTS)} />
            </View>
          )}
        </Content>
      </ProductsHeader>
      {isFar && result && (
        <ToTop
          accessibilityRole="button"
          accessibilityLabel={t('saldo_checker_description')}
          onPress={startAgain}
        >
          <ArrowUp large />
        </ToTop>
      )}
    </SceneContainer>
  );
};
