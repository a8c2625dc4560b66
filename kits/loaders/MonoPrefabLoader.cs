namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable;

/// <summary>A prefab loader that a scene lists among its parts.</summary>
public sealed class MonoPrefabLoader : MonoLoader
{
    public string[] addresses = [];

    protected override IResourceLoader CreateLoader() => new PrefabLoader(addresses);
}
