namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable;

/// <summary>Loads things that are put into the scene later.</summary>
public sealed class PrefabLoader(params string[] addresses) : AddressableAssetLoader<NodeSource>(addresses);
