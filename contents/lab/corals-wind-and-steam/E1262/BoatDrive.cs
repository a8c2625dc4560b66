namespace Tovana.Contents.Exp.E1262;

/// <summary>What moves a boat, as it looks when it has been traced.</summary>
internal static class BoatDrive
{
    public const float MastHeight = 700;

    private const float Rim = 40;

    public static Picture Mast { get; } = Picture.Draw("mast", 60, MastHeight, static p =>
    {
        p.Solid(Craft.Box(0, 0, 24, MastHeight - 10, 12), Colors.Wood, 6);
        p.Fill(Shape.Circle(new(0, (MastHeight / 2) - 18), 17), Color.Rgb(0xFFC93C));
    });

    /// <summary>A breath of wind that one can see.</summary>
    public static Picture Gust { get; } = Picture.Draw("gust of wind", 420, 90, static p =>
    {
        p.Stroke(Shape.Draw(static o => o.Move(-195, -16).Curve(-60, 16, 90, -16).Curve(190, -34, 180, 12).Curve(164, 40, 140, 14)), Color.White.WithAlpha(0.9f), 11);
        p.Stroke(Shape.Draw(static o => o.Move(-120, -36).Curve(-20, -14, 80, -36)), Color.White.WithAlpha(0.7f), 9);
    });

    /// <summary>A straight pole as long as this way from its foot.</summary>
    public static Picture Pole(Vector2 way) => Picture.Draw("long pole", MathF.Abs(way.X) + Rim, way.Y + Rim, p =>
    {
        var line = Shape.Draw(o => o.Move(-way.X / 2, -way.Y / 2).Line(way.X / 2, way.Y / 2));
        p.Stroke(line, Colors.Wood.Darker(0.25f), 26);
        p.Stroke(line, Colors.Wood.Lighter(0.15f), 14);
    });

    /// <summary>A striped sail between a mast and a boom, which meet at its lower corner.</summary>
    public static Picture Sail(Vector2 boom, Vector2 mast) => Picture.Draw("sail of three corners", MathF.Abs(boom.X) + Rim, mast.Y + Rim, p =>
    {
        var (left, bottom) = (-boom.X / 2, -mast.Y / 2);
        var cloth = Shape.Draw(o => o.Move(left, bottom).Line(left, -bottom).Curve(left + (boom.X * 0.68f), 20, -left, bottom).Close());
        p.Solid(cloth, Color.White, 8);
        p.Within(cloth, p =>
        {
            foreach (var y in new[] { 0.12f, 0.46f, 0.8f })
                p.Fill(Craft.Box(0, bottom + (mast.Y * y), MathF.Abs(boom.X) + Rim, mast.Y * 0.15f), Colors.Red.Lighter(0.1f));
        });
    });
}
