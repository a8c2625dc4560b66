namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable;

/// <summary>An atlas loader that a scene lists among its parts.</summary>
public sealed class MonoAtlasLoader : MonoLoader
{
    public string[] addresses = [];

    protected override IResourceLoader CreateLoader() => new AtlasLoader(addresses);
}
