namespace Tovana.Stock;

/// <summary>The pictures on the cards of lectures, each taken in its lecture: "./look cards" takes them anew.</summary>
public static class LecturePictures
{
    /// <summary>The pixels of a picture; cards are never much larger. Each card has a window of this shape.</summary>
    public const int Width = 320, Height = 224;

    /// <summary>Where the files lie, seen from the project's folder.</summary>
    public const string Folder = "stock/Cards", Ending = ".webp";

    private static readonly Lazy<Dictionary<string, Picture>> s_pictures = new(static () => typeof(LecturePictures).Assembly.GetManifestResourceNames()
        .Where(static name => name.EndsWith(Ending, StringComparison.Ordinal)).Select(static name => name[..^Ending.Length]).ToDictionary(static code => code, Make));

    /// <summary>The picture of a lecture by its code, or null as long as none was taken. It is opened when it is drawn.</summary>
    public static Picture? Find(string? code) => code is null ? null : s_pictures.Value.GetValueOrDefault(code);

    private static Picture Make(string code) => Picture.Draw(code, Width, Height, painter =>
    {
        using var photo = Open(code);
        painter.Draw(new Sprite(photo), Rect.Around(Vector2.Zero, new(Width, Height)));
    });

    private static Texture Open(string code)
    {
        using var file = typeof(LecturePictures).Assembly.GetManifestResourceStream(code + Ending)!;
        var bytes = new byte[file.Length];
        file.ReadExactly(bytes);
        return Texture.Decode(bytes);
    }
}
