namespace Tovana.Contents.Coding.C0861;

/// <summary>What the dog can be told: something in its way, and an arrow that shows how it gets past.</summary>
internal static class CommandPictures
{
    private const float Width = 300, Height = 260, Line = 20;

    public static Picture Jump { get; } = Make("jump", [(DogSports.Hurdle, new(0, -36), 170)], new(118, -44), -70, static o => o.Move(-122, -84).Curve(-104, 138, 84, 138, 114, -30));

    public static Picture Zigzag { get; } = Make("zigzag", [.. new[] { -88, 0, 88 }.Select(static x => (DogSports.Pole, new Vector2(x, 0), 250f))], new(130, 52), 58,
        static o => o.Move(-138, -60).Curve(-112, -80, -70, 56, -44, 56).Curve(-18, 56, 18, -70, 44, -70).Curve(76, -70, 104, 8, 122, 40));

    public static Picture Climb { get; } = Make("climb", [(DogSports.Bridge(40), new(0, -64), 118)], new(126, -34), -42, static o => o.Move(-132, -42).Line(-34, 54).Curve(-20, 66, 20, 66, 34, 54).Line(118, -26));

    public static Picture GoThrough { get; } = Make("go through", [(DogSports.Tunnel(), new(0, 0), 130)], new(136, 0), 0, static o => o.Move(-140, 0).Line(124, 0));

    private static Picture Make(string name, IReadOnlyList<(Picture Picture, Vector2 At, float Height)> things, Vector2 tip, float angle, Action<Outline> way) => Picture.Draw($"how to {name}", Width, Height, p =>
    {
        foreach (var (picture, at, height) in things)
            p.Draw(picture, Rect.Around(at, picture.Size * (height / picture.Size.Y)));
        foreach (var (color, thickness) in new[] { (Color.White, Line + 12), (Colors.Green, Line) })
            p.Stroke(Shape.Draw(way), color, thickness);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        Vector2 ahead = new(cos, sin), aside = new(-sin, cos);
        p.Solid(Shape.Rounded(5, tip + (ahead * 20), tip - (ahead * 24) + (aside * 32), tip - (ahead * 24) - (aside * 32)), Colors.Green, 5);
    });
}
