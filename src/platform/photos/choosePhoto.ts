/**
 * A square picture from the phone's library, in base 64; nothing when the guest leaves the picker. The system's picker
 * hands over that one picture only, and so needs no permission.
 */
export async function choosePhoto() {
  const { launchImageLibraryAsync } = await import('expo-image-picker');
  const { assets } = await launchImageLibraryAsync({
    allowsEditing: true,
    aspect: [1, 1],
    base64: true,
    quality: 0.3,
  });
  return assets?.[0]?.base64 ?? undefined;
}
