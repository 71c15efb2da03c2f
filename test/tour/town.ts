/** For the temple and the road. */
export const town: Record<string, unknown> = {
  GodEvilGeneralWnd: { level: 2 },
};
