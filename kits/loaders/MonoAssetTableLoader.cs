namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.AssetTable;

/// <summary>A loader of localised assets that a scene lists among its parts.</summary>
public sealed class MonoAssetTableLoader : MonoLoader
{
    /// <summary>The name of the collection.</summary>
    public string tableReference = "";

    protected override IResourceLoader CreateLoader() => new AssetTableLoader(tableReference);
}
