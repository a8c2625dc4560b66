namespace Tovana.Engine;

/// <summary>The catalogue of a folder on the web, as it is written there.</summary>
public sealed record ContentIndex(IReadOnlyList<ContentFile> Files, IReadOnlyList<ContentIndex.Asset> Assets)
{
    private const int DigestLength = 64;

    /// <summary>Something that can be loaded; its files are named by their paths.</summary>
    public sealed record Asset(string Address, string Type, IReadOnlyList<string> Labels, IReadOnlyList<string> Files);

    /// <summary>Reads it, and refuses digests that are none: files are kept under their names.</summary>
    public static ContentIndex Read(string text)
    {
        var index = Json.Read<ContentIndex>(text);
        if (index is not { Files: not null, Assets: not null }
            || !index.Files.All(static file => file.Digest is { Length: DigestLength } digest && digest.All(char.IsAsciiHexDigit)))
            throw new InvalidDataException("This is no catalogue.");
        return index;
    }
}
