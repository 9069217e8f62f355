import type { ClipData, PictureData, SceneData } from 'jsx';

/** What a bundle holds, without loading any of it. The build writes one for each folder of `bundles/`. */
export interface BundleIndex {
  /** Runs scripts that no scene or prefab brings along, so that their classes register. */
  scripts?: () => Promise<unknown>;
  /** By name, which they are told. Loading one also runs the scripts it needs. */
  scenes: Record<string, (name: string) => Promise<SceneData>>;
  /** By path, such as "Prefab/BackPopup". */
  prefabs: Record<string, () => Promise<SceneData>>;
  /** By path, such as "Common/video". */
  pictures: Record<string, PictureData>;
  /** A long list of further ones, fetched when a picture is first missed. */
  morePictures?: () => Promise<Record<string, PictureData>>;
  /** By path, such as "Audio/click". */
  clips: Record<string, ClipData>;
  /** Addresses by path, such as "Font/default". */
  fonts?: Record<string, string>;
}

/** Every bundle by name. */
export type BundleTable = Record<string, () => Promise<BundleIndex>>;
