namespace Tovana.Engine;

/// <summary>Makes assets of one type from their files, named by their paths, away from the game's thread.</summary>
public sealed record AssetReader(Type Type, Func<string, IReadOnlyList<(string Path, byte[] Content)>, object> Read)
{
    /// <summary>The types that the engine reads itself.</summary>
    internal static IReadOnlyDictionary<string, AssetReader> Common { get; } = new Dictionary<string, AssetReader>
    {
        ["sound"] = new(typeof(SoundClip), static (address, files) => WavReader.Read(address, files[0].Content)),
        ["picture"] = new(typeof(Sprite), static (_, files) => ToSprite(files[0])),
        ["atlas"] = new(typeof(SpriteAtlas), static (address, files) => new SpriteAtlas(Path.GetFileName(address), files.Select(ToSprite))),
    };

    private static Sprite ToSprite((string Path, byte[] Content) file) =>
        new(Texture.Decode(file.Content), name: Path.GetFileNameWithoutExtension(file.Path));
}
