using Tovana.Contents.Math.MO662;

namespace Tovana.Contents.Math.MO672;

/// <summary>An old tree with stairs up to a tree house, in which there is honey.</summary>
internal static class HoneyTree
{
    private const float Width = 560, Height = 1080;

    public static Picture Tree { get; } = Picture.Draw("honey tree", Width, Height, static p =>
    {
        var (bark, leaf) = (Color.Rgb(0xA9714B), Color.Rgb(0x5FB046));
        var trunk = Shape.Draw(static o => o.Move(-150, -540).Curve(-92, -470, -88, -300).Curve(-96, 0, -72, 420).Line(72, 420).Curve(96, 0, 88, -300).Curve(92, -470, 150, -540).Close());
        p.Fill(trunk, bark);
        p.Within(trunk, p =>
        {
            p.Fill(Shape.Box(new(40, -540, 120, 1000)), bark.Darker(0.08f));
            foreach (var (x, y) in new[] { (-50, -360), (20, -200), (-40, -60), (36, 60), (-20, 190) })
                p.Stroke(Shape.Draw(o => o.Move(x - 18, y).Curve(x, y + 20, x + 22, y)), bark.Darker(0.22f), 8);
        });
        foreach (var (side, y) in new[] { (-1, -250), (1, -60), (-1, 110) })
        {
            p.Stroke(Shape.Draw(o => o.Move(70 * side, y).Curve(120 * side, y + 10, 150 * side, y + 50)), bark, 24);
            p.Fill(Shape.Circle(new(160 * side, y + 66), 44), leaf);
        }
        foreach (var (x, y, radius) in new[] { (-150, 440, 100), (150, 435, 104), (0, 500, 140), (-90, 380, 70), (100, 376, 74) })
            p.Fill(Shape.Circle(new(x, y), radius), leaf);
        foreach (var (x, y, radius) in new[] { (-120, 480, 60), (130, 476, 62) })
            p.Fill(Shape.Circle(new(x, y), radius), leaf.Lighter(0.12f));
        p.Stairs(-500, 270);
        House(p, 290);
        p.Platform(290, 330, 200);
    });

    private static void House(Painter p, float floor)
    {
        var wall = Color.Rgb(0xF0C27A);
        p.Solid(Craft.Box(0, floor + 66, 190, 132, 6), wall, 7);
        p.Fill(Craft.Box(0, floor + 62, 112, 98, 14), Color.Rgb(0x6B4630));
        p.Draw(Pictures.Get("honey pot"), Rect.Around(new(0, floor + 58), new(92)));
        p.Solid(Shape.Rounded(12, new(-128, floor + 124), new(0, floor + 222), new(128, floor + 124)), Colors.Red, 7);
    }
}
