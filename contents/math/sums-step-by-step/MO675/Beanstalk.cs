namespace Tovana.Contents.Math.MO675;

/// <summary>The beanstalk that has grown into the clouds, and the golden egg up there.</summary>
internal static class Beanstalk
{
    private const float Width = 560, Height = 1080;

    private static readonly Color s_stem = Color.Rgb(0x4E9F3D), s_leaf = Color.Rgb(0x7CC652);

    /// <summary>Where one stands on each leaf, from the lowest up.</summary>
    public static Vector2[] Leaves { get; } = [.. Enumerable.Range(0, 7).Select(static i => new Vector2(i % 2 == 0 ? 66 : -66, -430 + (i * 110)))];

    public static SkeletonData GoldenEgg { get; } = Rigs.Prop(Picture.Draw("golden egg", 200, 220, static p =>
    {
        var egg = Shape.Draw(static o => o.Move(0, 106).Curve(64, 96, 74, -6).Curve(70, -78, 0, -80).Curve(-70, -78, -74, -6).Curve(-64, 96, 0, 106).Close());
        p.Fill(egg, Things.Gold);
        p.Within(egg, static p =>
        {
            p.Fill(Shape.Box(new(26, -100, 70, 220)), Things.Gold.Darker(0.1f));
            p.Fill(Shape.Ellipse(new(-44, 20, 30, 52)), Color.White.WithAlpha(0.75f));
        });
        var straw = Color.Rgb(0xC98F4A);
        p.Fill(Shape.Draw(static o => o.Move(-98, -50).Curve(-60, -66, 0, -64).Curve(60, -66, 98, -50).Curve(84, -108, 0, -108).Curve(-84, -108, -98, -50).Close()), straw);
        foreach (var x in new[] { -62, -24, 18, 56 })
            p.Stroke(Shape.Draw(o => o.Move(x - 16, -66).Line(x + 14, -96)), straw.Darker(0.18f), 7);
    }), height: 220);

    public static Picture Stalk { get; } = Picture.Draw("beanstalk", Width, Height, static p =>
    {
        var way = Shape.Draw(static o => o.Move(0, -560).Curve(-50, -420, 20, -320).Curve(60, -220, 0, -110).Curve(-56, 0, 6, 110).Curve(56, 210, 0, 320).Curve(-30, 420, 10, 560));
        p.Stroke(way, s_stem, 54);
        p.Stroke(way, s_stem.Lighter(0.16f), 16);
        foreach (var leaf in Leaves)
        {
            var side = MathF.Sign(leaf.X);
            p.Fill(Shape.Draw(o => o.Move(0, leaf.Y - 30).Curve(70 * side, leaf.Y + 22, 168 * side, leaf.Y - 4).Curve(110 * side, leaf.Y - 62, 0, leaf.Y - 30).Close()), s_leaf);
            p.Stroke(Shape.Draw(o => o.Move(10 * side, leaf.Y - 28).Curve(70 * side, leaf.Y - 18, 140 * side, leaf.Y - 10)), s_stem, 7);
        }
        foreach (var (x, y, radius) in new[] { (-150, 500, 76), (150, 495, 80), (0, 530, 110), (-80, 455, 58), (85, 450, 60), (-200, 545, 60), (205, 545, 60) })
            p.Fill(Shape.Circle(new(x, y), radius), Color.White);
    });
}
