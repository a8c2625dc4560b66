namespace Tovana.Contents.Math.MO673;

/// <summary>The balloon beside the questions, and the little clouds that it passes.</summary>
internal static class SmallBalloon
{
    public static Picture Envelope { get; } = Picture.Draw("balloon above a basket", 270, 320, static p =>
    {
        var balloon = Shape.Draw(static o => o.Move(0, 156).Curve(128, 150, 130, 40).Curve(120, -50, 46, -100).Line(-46, -100).Curve(-120, -50, -130, 40).Curve(-128, 150, 0, 156).Close());
        foreach (var x in new[] { -44, 44 })
            p.Stroke(Shape.Draw(o => o.Move(x, -96).Line(x * 1.15f, -158)), Colors.Brown, 6);
        p.Fill(balloon, Colors.Red);
        p.Within(balloon, static p =>
        {
            p.Fill(Shape.Ellipse(new(-62, -140, 124, 320)), Colors.Yellow);
            p.Fill(Shape.Ellipse(new(-22, -140, 44, 320)), Colors.Red);
            p.Fill(Shape.Box(new(-140, -104, 280, 26)), Colors.Blue);
        });
    });

    public static Picture Basket { get; } = Picture.Draw("basket of a balloon", 150, 100, static p =>
    {
        var straw = Color.Rgb(0xD9A05B);
        p.Solid(Shape.Rounded(18, new(-62, 34), new(62, 34), new(50, -46), new(-50, -46)), straw, 9);
        p.Fill(Craft.Box(0, 36, 142, 20, 10), straw.Darker(0.25f));
    });

    public static Picture Way { get; } = Picture.Draw("clouds on the way", 420, 1080, static p =>
    {
        for (var i = 0; i < 4; i++)
        {
            var (x, y) = (i % 2 == 0 ? -88 : 92, 60 + (i * 130));
            foreach (var (dx, dy, radius) in new[] { (-34, 0, 24), (0, 14, 34), (36, 0, 26) })
                p.Fill(Shape.Circle(new(x + dx, y + dy), radius), Color.White.WithAlpha(0.9f));
        }
    });
}
