namespace Tovana.Contents.Math.MO678;

/// <summary>A hill in the forest with a campfire on each of its clearings.</summary>
internal static class FireHill
{
    private const float Width = 420, Height = 1080;

    /// <summary>Where the fires burn.</summary>
    public static Vector2[] Places { get; } = [.. Enumerable.Range(0, 8).Select(static i => new Vector2(i % 2 == 0 ? -72 : 72, 310 - (i * 88)))];

    public static SkeletonData Fire { get; } = Rigs.Prop(Picture.Draw("campfire", 200, 220, static p =>
    {
        p.Draw(Pictures.Get("fire"), Rect.Around(new(0, 22), new(170)));
        foreach (var turn in new[] { 16, -16 })
            p.At(Craft.Turned(0, -76, turn), static p => p.Solid(Craft.Box(0, 0, 180, 34, 17), Colors.Brown, 8));
    }), height: 108);

    public static Picture Slope { get; } = Picture.Draw("hill with clearings", Width, Height, static p =>
    {
        var (grass, sand) = (Color.Rgb(0x5E9B55), Color.Rgb(0xD8BE8E));
        var hill = Shape.Draw(static o => o.Move(-210, -540).Line(-210, 440).Curve(-140, 500, -20, 486).Curve(120, 470, 160, 250).Curve(196, 0, 190, -540).Close());
        p.Fill(hill, grass);
        p.Within(hill, p =>
        {
            p.Fill(Shape.Box(new(-210, -540, 420, 100)), grass.Darker(0.12f));
            foreach (var place in Places)
                p.Fill(Shape.Ellipse(Rect.Around(new(place.X, place.Y + 6), new(150, 46))), sand);
        });
        foreach (var (x, y, size) in new[] { (-160, 410, 120), (70, 400, 130), (-20, 452, 100) })
            p.Draw(Pictures.Get("evergreen tree"), Rect.Around(new(x, y), new(size)));
    });
}
