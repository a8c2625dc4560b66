namespace Tovana.Modules.Common.Selk;

/// <summary>Loads the lecture's table before the lecture begins. It stands in the list of the scene's loaders.</summary>
public sealed class MonoCodingLectureTableLoader : MonoLoader
{
    public AssetReference<BaseLectureTable>? refTable;

    /// <summary>Who gets the table; without one it is who shares its node.</summary>
    public CodingShareDataBase? shareData;

    protected override IResourceLoader CreateLoader() =>
        new CodingLectureTableLoader(refTable, shareData ??= Node.Get<CodingShareDataBase>() ?? throw new InvalidOperationException($"Nobody at \"{Node.Name}\" takes the table."));
}
