namespace Tovana.Contents.Coding.C0165;

/// <summary>An open book with a place for each photo.</summary>
internal static class Album
{
    public const float Height = 560;

    private const float Width = 900, PhotoHeight = 168;

    private static readonly Vector2[] s_places = [new(-320, 130), new(-130, -20), new(-320, -160), new(130, 110), new(310, -110)];

    public static Picture Of(IReadOnlyList<Picture> photos) => Picture.Draw($"album with {photos.Count} photos", Width, Height, p =>
    {
        p.Solid(Craft.Box(0, 0, Width - 20, Height - 20, 26), Colors.Green, 10);
        foreach (var side in new[] { -1, 1 })
        {
            p.Fill(Craft.Box(side * 212, 4, 416, Height - 64, 14), Color.Rgb(0xFFF8E6));
            p.Fill(Craft.Box(side * 14, 4, 24, Height - 64, 8), Color.Rgb(0xE9DDBE));
        }
        foreach (var (i, place) in s_places.Index())
            p.At(Craft.Turned(place.X, place.Y, (i % 2 * 8) - 4), p =>
            {
                var size = new Vector2(PhotoHeight * 1.5f, PhotoHeight);
                if (i >= photos.Count)
                {
                    p.Stroke(Craft.Box(0, 0, size.X, size.Y, 12), Color.Rgb(0xDCCDA6), 5);
                    return;
                }
                p.Solid(Craft.Box(0, 0, size.X + 18, size.Y + 18, 8), Color.White, 6);
                p.Draw(photos[i], Rect.Around(default, size));
            });
    });
}
