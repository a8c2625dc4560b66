namespace Tovana.Engine;

/// <summary>The catalogue of a folder on the web, as it is written there.</summary>
public sealed record ContentIndex(IReadOnlyList<ContentFile> Files, IReadOnlyList<ContentIndex.Asset> Assets)
{
    private const int DigestLength = 64;

    /// <summary>Something that can be loaded; its files are named by their paths.</summary>
    public sealed record Asset(string Address, string Type, IReadOnlyList<string> Labels, IReadOnlyList<string> Files);

    /// <summary>Reads it, and refuses what the rest relies on: files are kept under their digests and found by their paths.</summary>
    public static ContentIndex Read(string text)
    {
        var index = Json.Read<ContentIndex>(text);
        return index is { Files: not null, Assets: not null }
            && index.Files.All(static file => file is { Path: not null, Digest.Length: DigestLength } && file.Digest.All(char.IsAsciiHexDigit))
            && index.Files.DistinctBy(static file => file.Path).Count() == index.Files.Count
            && index.Assets.All(static asset => asset is { Address: not null, Type: not null, Labels: not null, Files: not null })
                ? index
                : throw new InvalidDataException("This is no catalogue.");
    }
}
