/*
 * Turns intro scenes into components, with light and dark drawings exported separately, so
 * choosing between them is left to the caller.
 */
import { Drawing, type DrawingData, type DrawingProps } from './Drawing';
import { introScenes } from './introScenes';

/**
 * Called once per scene while the module loads, so each component keeps its identity between
 * renders. The caller's props are spread after `of`.
 */
const scene = (drawing: DrawingData) => (props: DrawingProps) => <Drawing of={drawing} {...props} />;

export const BeOmData = scene(introScenes.BeOmData);
export const CrossFingersDark = scene(introScenes.CrossFingersDark);
export const Dekning = scene(introScenes.Dekning);
export const DekningDark = scene(introScenes.DekningDark);
export const Dovendyr = scene(introScenes.Dovendyr);
export const DovendyrDark = scene(introScenes.DovendyrDark);
export const Gris = scene(introScenes.Gris);
export const GrisDark = scene(introScenes.GrisDark);
export const HearteyesCurly = scene(introScenes.HearteyesCurly);
export const HearteyesCurlyDm = scene(introScenes.HearteyesCurlyDm);
export const TavikPlus = scene(introScenes.TavikPlus);
export const TavikPlusDark = scene(introScenes.TavikPlusDark);
