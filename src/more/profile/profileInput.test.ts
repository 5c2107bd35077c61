import { findErrors, hasChanged, toInput } from './profileInput';

const ann = { givenName: 'Ann', familyName: null, birthday: null };

test('a name can change but not vanish, and a missing one may stay missing', () => {
  expect(findErrors(ann, { ...ann, givenName: '  ' })).toEqual({
    givenName: 'verify_name_no_firstname_entered',
  });
  expect(findErrors(ann, { ...ann, givenName: 'Anna' })).toEqual({});
});

test('what nobody touched is left out, for another phone may have changed it, and blanks are cut', () => {
  expect(toInput(ann, { ...ann, givenName: ' Anna ' })).toEqual({ givenName: 'Anna' });
  expect(toInput(ann, { ...ann, familyName: '' })).toEqual({ familyName: '' });
  expect([hasChanged(ann, { ...ann }), hasChanged(ann, { ...ann, givenName: 'Ann ' })]).toEqual([
    false,
    true,
  ]);
});
