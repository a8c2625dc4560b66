namespace Tovana.Contents.Math.MM607;

/// <summary>A large clock on two posts, without its numbers, and the numbers.</summary>
internal static class ParkClock
{
    public const float NumberSize = 146, HandSize = 2.3f;

    /// <summary>From the middle of the clock to that of the whole picture, with its posts.</summary>
    public const float Sunk = -65;

    private const float Radius = 400, Numbers = 305, Height = 950;

    public static Picture Look { get; } = Picture.Draw("clock in the park", 900, Height, static p => p.At(0, -Sunk, static p =>
    {
        foreach (var x in new[] { -230, 230 })
            p.Solid(Craft.Box(x, -400, 44, 280, 12), Colors.Wood.Darker(0.25f), 8);
        p.Lift(Shape.Circle(Radius), 16);
        p.Solid(Shape.Circle(Radius), Colors.Purple, 16);
        p.Fill(Shape.Circle(Radius - 32), Color.Rgb(0xFFFBEF));
        for (var minute = 0; minute < 60; minute++)
            p.Fill(Shape.Circle(Toward(minute / 5f) * (Radius - 16), minute % 5 == 0 ? 9 : 4), Color.White.WithAlpha(0.85f));
        p.Fill(Shape.Circle(24), Colors.Orange);
    }));

    /// <summary>Where a number is missing.</summary>
    public static Picture Gap { get; } = Picture.Draw("gap on the clock", 160, 160, static p =>
    {
        p.Fill(Shape.Circle(74), Color.Rgb(0xE9E1F5));
        p.Stroke(Shape.Circle(70), Colors.Purple.WithAlpha(0.55f), 8);
    });

    public static Picture Number(int number) => Things.NumberBall($"{number}", Colors.Eight[number % Colors.Eight.Count]);

    /// <summary>Seen from the middle of the clock.</summary>
    public static Vector2 PlaceOf(int number) => Toward(number) * Numbers;

    private static Vector2 Toward(float hour)
    {
        var (sin, cos) = MathF.SinCos(hour * MathF.Tau / 12);
        return new(sin, cos);
    }
}
