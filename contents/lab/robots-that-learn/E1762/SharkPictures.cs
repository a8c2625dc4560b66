namespace Tovana.Contents.Exp.E1762;

/// <summary>The pictures from which the robot learns, and those with which it is tested.</summary>
internal static class SharkPictures
{
    private const float Width = 206, Height = 146;

    /// <param name="Says">What the robot sees there, if that is told.</param>
    public sealed record Shot(Picture Look, string Says, Sighting Kind = Sighting.WhaleShark);

    /// <summary>Whole ones, then what they have, then a small one.</summary>
    public static IReadOnlyList<Shot> Lessons { get; } =
    [
        new(Whole("whale shark"), ""),
        new(Whole("grey whale shark"), ""),
        new(Whole("green whale shark"), ""),
        new(Near(new(0.5f, 0.55f), 3.6f), E1762_SoundKey.kr_E1762_ppi_23, Sighting.PartOfOne),
        new(Near(new(0.9f, 0.45f), 3), E1762_SoundKey.kr_E1762_ppi_24, Sighting.PartOfOne),
        new(Near(new(0.56f, 0.85f), 3), E1762_SoundKey.kr_E1762_pong_13, Sighting.PartOfOne),
        new(Near(new(0.1f, 0.6f), 2.6f), E1762_SoundKey.kr_E1762_pong_12, Sighting.PartOfOne),
        new(Whole("young whale shark", 0.6f), E1762_SoundKey.kr_E1762_ppi_21, Sighting.YoungOne),
    ];

    public static IReadOnlyList<Shot> Tests { get; } =
    [
        new(Whole("whale shark"), E1762_SoundKey.Is1),
        new(Whole("young whale shark"), E1762_SoundKey.Is2),
        new(Whole("grey whale shark"), E1762_SoundKey.Is3),
        new(Whole("green whale shark"), E1762_SoundKey.Is1),
        new(Whole("dark whale shark"), E1762_SoundKey.Is2),
        new(Whole("whale"), E1762_SoundKey.IsWhale, Sighting.SomebodyElse),
        new(Whole("shark"), E1762_SoundKey.IsShark, Sighting.SomebodyElse),
        new(Whole("turtle"), E1762_SoundKey.IsTurtle, Sighting.SomebodyElse),
    ];

    public static Picture Whole(string animal, float share = 0.96f) => Shoot($"{animal} {share}", Animals.Get(animal).ToPicture("swim"), new(0.5f), share);

    /// <param name="at">What is in the middle, from the lower left corner of the whole animal to the upper right one.</param>
    private static Picture Near(Vector2 at, float zoom) => Shoot($"whale shark at {at}", Animals.Get("whale shark").ToPicture("swim"), at, zoom);

    /// <summary>As a camera under water sees it.</summary>
    private static Picture Shoot(string name, Picture animal, Vector2 at, float zoom) => Picture.Draw($"photo of {name}", Width, Height, p =>
    {
        var photo = Craft.Box(0, 0, Width, Height, 16);
        p.Fill(photo, Color.Rgb(0xA9DDF2));
        var size = animal.Size * (Width * zoom / animal.Size.X);
        p.Within(photo, p => p.Draw(animal, Rect.Around((new Vector2(0.5f) - at) * size, size)));
    });
}
