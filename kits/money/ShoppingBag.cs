namespace Tovana.Modules.Money;

/// <summary>A paper bag for what was bought, whose top folds down.</summary>
public static class ShoppingBag
{
    private const float Hinge = 112;

    public static Vessel Make(Color paper) => new(
        Picture.Draw($"bag back {paper}", 380, 440, p =>
        {
            p.Stroke(Shape.Draw(static o => o.Move(-74, 110).Curve(-70, 216, 70, 216).Line(74, 110)), paper.Darker(0.35f), 13);
            p.Fill(Craft.Box(0, 60, 306, 108, 8), paper.Darker(0.42f));
        }),
        Picture.Draw($"bag front {paper}", 380, 440, p =>
        {
            p.Solid(Shape.Rounded(12, new(-158, 72), new(-146, -206), new(146, -206), new(158, 72)), paper, 12);
            p.Fill(Craft.Box(0, -176, 292, 16, 6), paper.Lighter(0.4f));
            p.Draw(Pictures.Star, Rect.Around(new(0, -62), new(130)));
        }),
        Picture.Draw($"bag top {paper}", 380, 440, p =>
        {
            p.Solid(Shape.Rounded(10, new(-156, Hinge), new(-156, 30), new(156, 30), new(156, Hinge)), paper.Lighter(0.22f), 9);
            p.Solid(Shape.Circle(new(0, 46), 22), Colors.Red, 6);
        }),
        new(-130, -180, 260, 250))
    {
        Hinge = Hinge,
        FoldedLid = Picture.Draw($"bag inside {paper}", 380, 440, p =>
            p.Fill(Shape.Rounded(10, new(-153, Hinge - 4), new(-145, Hinge + 44), new(145, Hinge + 44), new(153, Hinge - 4)), paper.Darker(0.28f))),
    };
}
