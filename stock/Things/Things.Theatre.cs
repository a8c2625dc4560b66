namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>One half of a theatre's curtain, as high as the screen.</summary>
    public static Picture StageCloth(Color color) => Make(1210, 1080, p =>
    {
        const int Folds = 13;
        const float Fold = 1210f / Folds;
        // Folds that pass are stripes that flicker, and a whole screen of them can bring on a seizure: they stay pale, and no pure red.
        var cloth = color.Lighter(0.15f);
        p.Fill(Shape.Box(new(-605, -540, 1210, 1080)), cloth);
        for (var i = 0; i < Folds; i++)
        {
            var x = -605 + (i * Fold);
            p.Fill(Shape.Box(new(x, -540, Fold * 0.36f, 1080)), cloth.Darker(0.06f));
            p.Fill(Shape.Box(new(x + (Fold * 0.36f), -540, Fold * 0.16f, 1080)), cloth.Darker(0.03f));
            p.Fill(Shape.Box(new(x + (Fold * 0.74f), -540, Fold * 0.1f, 1080)), cloth.Lighter(0.03f));
        }
        p.Fill(Shape.Box(new(-605, -540, 1210, 46)), Gold.Darker(0.08f));
        for (var x = -600; x < 610; x += 22)
            p.Fill(Shape.Box(new(x, -540, 9, 40), 4), Gold.Lighter(0.3f));
    }, $"{color}");

    /// <summary>What hangs over the curtain of a theatre, wider than any screen.</summary>
    public static Picture Valance(Color color) => Make(2400, 190, p =>
    {
        const int Arcs = 10;
        const float Arc = 2400f / Arcs;
        for (var i = 0; i < Arcs; i++)
        {
            var x = -1200 + ((i + 0.5f) * Arc);
            var cloth = Shape.Draw(o => o.Move(x - (Arc / 2), 95).Line(x - (Arc / 2), -10).Curve(x - (Arc * 0.3f), -86, x, -86).Curve(x + (Arc * 0.3f), -86, x + (Arc / 2), -10).Line(x + (Arc / 2), 95).Close());
            p.Fill(cloth, color.Darker(0.08f));
            p.Within(cloth, p =>
            {
                for (var fold = 0; fold < 3; fold++)
                    p.Stroke(Shape.Draw(o => o.Move(x - (Arc / 2), 60 - (fold * 34)).Curve(x, -16 - (fold * 40), x + (Arc / 2), 60 - (fold * 34))), color.Darker(0.24f), 7);
            });
            p.Stroke(Shape.Draw(o => o.Move(x - (Arc / 2), -10).Curve(x - (Arc * 0.3f), -86, x, -86).Curve(x + (Arc * 0.3f), -86, x + (Arc / 2), -10)), Gold, 12);
        }
        for (var i = 0; i <= Arcs; i++)
        {
            p.Fill(Shape.Circle(new(-1200 + (i * Arc), -8), 15), Gold);
            p.Fill(Shape.Box(new(-1206 + (i * Arc), -60, 12, 44), 5), Gold.Darker(0.12f));
        }
        p.Fill(Shape.Box(new(-1200, 72, 2400, 24)), Gold);
    }, $"{color}");
}
