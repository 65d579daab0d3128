import { useRoute } from '@react-navigation/native';

/** What this screen was opened with. It stays the same while another screen, such as the terms, lies over it. */
export const useScreenParams = () => useRoute().params as Record<string, unknown> | undefined;
