namespace Tovana.Engine;

/// <summary>A setting that names an asset of one type by its key.</summary>
public sealed record AssetReference<T>(string RuntimeKey) where T : class
{
    /// <summary>Whether it names anything.</summary>
    public bool IsValid => RuntimeKey.Length > 0;
}
