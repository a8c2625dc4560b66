namespace Tovana.Contents.Exp;

/// <summary>By which a rope or a cable is pulled.</summary>
internal static class PullRing
{
    public static Picture Look { get; } = Picture.Draw("ring to pull", 130, 130, static p =>
    {
        p.Stroke(Shape.Circle(46), Color.White, 38);
        p.Stroke(Shape.Circle(46), Colors.Orange.Darker(0.12f), 24);
        p.Stroke(Shape.Circle(new(0, 3), 46), Colors.Orange, 14);
    });
}
