import { useEffect } from 'react';
import { Pressable, StyleSheet, Text, View, type ViewProps } from 'react-native';
import { getPreferredLanguages } from '../../facts';
import { phone } from '../phone';
import { failToScan, scan } from './scanning';

const words = {
  en: {
    title: 'A web page has no such camera. Scan:',
    city: 'A tram in the city',
    far: 'A bus far outside it',
  },
  nl: {
    title: "Een webpagina heeft zo'n camera niet. Scan:",
    city: 'Een tram in de stad',
    far: 'Een bus ver daarbuiten',
  },
  fr: {
    title: "Une page web n'a pas ce type de caméra. Scannez :",
    city: 'Un tram en ville',
    far: 'Un bus loin de la ville',
  },
};
const isSpoken = (code: string): code is keyof typeof words => code in words;

/** How long the partner's software waits for a camera without permission. */
const TIMEOUT = 2500;

const look = StyleSheet.create({
  ground: {
    backgroundColor: '#26323a',
    justifyContent: 'flex-end',
    alignItems: 'center',
    padding: 16,
    gap: 8,
  },
  text: { color: '#ffffff', textAlign: 'center' },
  code: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: '#ffffff',
  },
});

/** Simulates the camera and the codes in front of it. */
export const Camera = ({ style }: Pick<ViewProps, 'style'>) => {
  const isAllowed = phone.state.hasCamera;
  useEffect(() => {
    if (isAllowed) return undefined;
    const timer = setTimeout(() => failToScan('The camera may not be used'), TIMEOUT);
    return () => clearTimeout(timer);
  }, [isAllowed]);
  if (!isAllowed) return null;

  const text = words[getPreferredLanguages().find(isSpoken) ?? 'en'];
  const code = (name: string, content: string) => (
    <Pressable accessibilityRole="button" onPress={() => scan(content)} style={look.code}>
      <Text>{name}</Text>
    </Pressable>
  );
  return (
    <View style={[style, look.ground]}>
      <Text style={look.text}>{text.title}</Text>
      {code(text.city, 'wov/tram/city')}
      {code(text.far, 'wov/bus/far')}
    </View>
  );
};
