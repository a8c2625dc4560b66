namespace Tovana.Contents.Logic.LM602;

/// <summary>A small house. Its door stands on the middle of its lower edge, or to the left where there is a window beside it.</summary>
public static class SmallHouse
{
    public const float Width = 334, Height = 530;

    private const float Wall = 306, Foot = -Height / 2, Eaves = 95, Top = 255;

    /// <param name="beside">How much wider it is for the window beside the door: none for 0.</param>
    public static Picture Draw(HouseRoof roof, Color color, float beside) => Picture.Draw($"small house {roof} {color} {beside}", Width + beside, Height, p =>
    {
        if (roof == HouseRoof.Dome)
            DrawIgloo(p, color, beside);
        else if (roof == HouseRoof.Station)
            DrawStation(p, color);
        else
            DrawHouse(p, roof, color, beside);
        if (beside > 0)
            DrawWindow(p, new((Width / 2) - 30, -60), color);
    });

    /// <summary>Of snow, whatever colour its door has.</summary>
    private static void DrawIgloo(Painter p, Color color, float beside)
    {
        var (half, snow, gap) = ((Wall + beside) / 2, Color.Rgb(0xF6FBFF), Color.Rgb(0xC4DCEC));
        var dome = Dome(half);
        p.Solid(dome, snow, 12);
        p.Within(dome, p =>
        {
            for (var (y, row) = (160f, 0); y > Foot; y -= 62, row++)
            {
                p.Fill(Craft.Box(0, y, half * 2, 6), gap);
                for (var x = -half + (row % 2 * 50); x < half; x += 100)
                    p.Fill(Craft.Box(x, y - 31, 6, 62), gap);
            }
        });
        p.Solid(Shape.Circle(new(0, 206), 24), color, 6);
    }

    private static void DrawStation(Painter p, Color color)
    {
        var (half, metal) = (Wall / 2, Color.Rgb(0xD8DEEA));
        var dome = Dome(half);
        p.Fill(Craft.Box(0, 214, 8, 76, 4), metal.Darker(0.4f));
        p.Solid(Shape.Circle(new(0, 246), 15), color, 5);
        p.Solid(dome, metal, 12);
        p.Within(dome, p =>
        {
            p.Fill(Craft.Box(0, 96, half * 2, 34), color);
            foreach (var x in new[] { -1, 1 })
                p.Fill(Craft.Box(x * (half - 14), (Foot + 78) / 2, 6, 78 - Foot), metal.Darker(0.14f));
        });
        p.Solid(Shape.Circle(new(0, 140), 17), Color.Rgb(0xFFE9A8), 5);
    }

    private static Shape Dome(float half) => Shape.Draw(o => o.Move(-half, Foot).Line(-half, 50).Curve(-half, 240, half, 240, half, 50).Line(half, Foot).Close());

    private static void DrawHouse(Painter p, HouseRoof roof, Color color, float beside)
    {
        var (width, deep) = (Width + beside, color.Darker(0.14f));
        var body = Craft.Box(0, (Foot + Eaves) / 2, Wall + beside - 20, Eaves - Foot + 20, 6);
        p.Solid(body, color.Lighter(0.62f), 12);
        switch (roof)
        {
            case HouseRoof.Pointed:
                p.Solid(Craft.Box(width / 4, 185, 40, 100, 5), Color.Rgb(0xC9785A), 6);
                p.Solid(Shape.Rounded(18, new(-width / 2, Eaves), new(width / 2, Eaves), new(0, Top)), color, 12);
                p.Fill(Shape.Circle(new(0, 150), 25), Color.White);
                p.Fill(Shape.Circle(new(0, 150), 17), Color.Rgb(0xFFE08A));
                break;
            case HouseRoof.Striped:
                p.Within(body, p =>
                {
                    for (var x = 25 - (width / 2); x <= width / 2; x += 50)
                        p.Fill(Craft.Box(x, 0, 25, Height), color.Lighter(0.2f));
                });
                p.Solid(Shape.Rounded(12, new(-width / 2, Eaves), new(width / 2, Eaves), new(width / 2, Eaves + 22), new(0, Top - 20), new(-width / 2, Eaves + 22)), color, 12);
                break;
            default:
                p.Solid(Craft.Box(0, Eaves + 22, width - 4, 60, 6), deep, 8);
                for (var x = 47 - (width / 2); x <= width / 2; x += 80)
                    p.Solid(Craft.Box(x, Eaves + 70, 48, 56, 5), deep, 8);
                break;
        }
    }

    private static void DrawWindow(Painter p, Vector2 at, Color color)
    {
        p.Solid(Craft.Box(at.X, at.Y, 118, 138, 12), color, 8);
        p.Fill(Craft.Box(at.X, at.Y, 90, 110, 6), Color.Rgb(0xFFE9A8));
        p.Fill(Craft.Box(at.X, at.Y, 8, 110), color);
        p.Fill(Craft.Box(at.X, at.Y, 90, 8), color);
    }
}
