namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>The height at which the beam of a balance turns, and where its pans hang, seen from the middle of its foot's picture.</summary>
    public const float BalancePivot = 150, BalanceArm = 330;

    /// <summary>The foot of a balance.</summary>
    public static Picture BalanceFoot(Color color) => Make(420, 420, p =>
    {
        p.Solid(Craft.Box(0, -176, 330, 56, 28), color.Darker(0.1f), 12);
        p.Board(color, 8, new(-40, -150), new(40, -150), new(13, BalancePivot), new(-13, BalancePivot));
        p.Fill(Craft.Box(-9, 0, 7, 210, 3), Color.White.WithAlpha(0.3f));
    }, $"{color}");

    /// <summary>The beam of a balance, which turns about its middle.</summary>
    public static Picture BalanceBeam(Color color) => Make((BalanceArm * 2) + 60, 90, p =>
    {
        p.Solid(Shape.Rounded(12, new(-BalanceArm - 20, -12), new(-BalanceArm - 20, 12), new(0, 26), new(BalanceArm + 20, 12), new(BalanceArm + 20, -12), new(0, -14)), color.Darker(0.14f), 7);
        p.Fill(Shape.Circle(34), color.Lighter(0.2f));
        p.Fill(Shape.Circle(14), Gold);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Circle(new(side * BalanceArm, 0), 10), Gold);
    }, $"{color}");

    /// <summary>A pan on its cords; it hangs from the middle of its upper edge, and things stand on it.</summary>
    public static Picture BalancePan() => Make(400, 280, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(0, 134).Line(side * 168, -84)), Colors.Steel.Darker(0.1f), 7);
        p.Solid(Shape.Draw(static o => o.Move(-186, -82).Line(186, -82).Curve(150, -134, 0, -134).Curve(-150, -134, -186, -82).Close()), Gold, 9);
        p.Fill(Craft.Box(0, -84, 380, 13, 6), Gold.Lighter(0.35f));
    }, "");

    /// <summary>How high the plank of a seesaw turns, and how far its seats are from there.</summary>
    public const float SeesawPivot = 210, SeesawArm = 430;

    /// <summary>What carries the plank of a seesaw; it stands on the middle of its lower edge.</summary>
    public static Picture SeesawStand() => Make(260, SeesawPivot + 20, static p =>
    {
        var steel = Color.Rgb(0x7B86A8);
        p.Fill(Shape.Ellipse(new(-130, -(SeesawPivot / 2) - 10, 260, 34)), Colors.Shadow);
        p.Solid(Shape.Rounded(14, new(-100, -SeesawPivot / 2), new(100, -SeesawPivot / 2), new(24, SeesawPivot / 2), new(-24, SeesawPivot / 2)), steel, 12);
    }, "");

    /// <summary>The plank of a seesaw, with a seat and a handle on each end; it turns about its middle.</summary>
    public static Picture SeesawPlank(Color color) => Make((SeesawArm * 2) + 200, 180, p =>
    {
        p.Solid(Craft.Box(0, 0, (SeesawArm * 2) + 190, 40, 18), color, 10);
        foreach (var side in new[] { -1, 1 })
        {
            p.Stroke(Shape.Draw(o => o.Move(side * 268, 14).Line(side * 268, 76)), Color.Rgb(0x7B86A8), 12);
            p.Stroke(Shape.Draw(o => o.Move(side * 242, 78).Line(side * 294, 78)), color.Darker(0.3f), 16);
            p.Solid(Craft.Box(side * SeesawArm, 18, 170, 20, 10), Color.Rgb(0xFFF3DC), 6);
        }
        p.Fill(Shape.Circle(new(0, 0), 17), Color.Rgb(0xFFF3DC));
    }, $"{color}");

    /// <summary>A crocodile whose jaws are the sign between two numbers: above 0 it opens them to the left, which is the bigger one, below 0 to the right; at 0 they are shut.</summary>
    public static Picture Crocodile(int comparison) => Make(390, 400, p => p.At(Matrix3x2.CreateScale(comparison < 0 ? -1 : 1, 1), p =>
    {
        var (skin, gum) = (Color.Rgb(0x5DB356), Color.Rgb(0xE86A78));
        var open = comparison == 0 ? 0 : 27;
        foreach (var jaw in new[] { -1, 1 })
            p.At(Craft.Turned(104, jaw * (comparison == 0 ? 16 : 12), -jaw * open), p =>
            {
                // Seen from the corner of the mouth, the jaw points to the left.
                var (edge, thick) = (jaw * 4, jaw * 58);
                for (var i = 0; i < 6 && comparison != 0; i++)
                    p.Fill(Shape.Polygon(new(-66 - (i * 32), edge), new(-42 - (i * 32), edge), new(-54 - (i * 32), edge - (jaw * 23))), Color.White);
                p.Fill(Shape.Rounded(22, new(20, edge), new(-256, edge), new(-250, thick * 0.72f), new(20, thick)), jaw > 0 ? skin : skin.Darker(0.12f));
                p.Fill(Craft.Box(-112, edge + (jaw * 3), 264, 9, 4), gum);
                if (jaw < 0)
                    return;
                p.Fill(Shape.Circle(new(-226, 44), 13), skin.Lighter(0.15f));
                p.Fill(Shape.Circle(new(-229, 47), 5), Colors.Ink);
                p.Fill(Shape.Circle(new(-26, 66), 32), skin);
                p.Fill(Shape.Circle(new(-28, 68), 22), Color.White);
                p.Fill(Shape.Circle(new(-33, 66), 12), Colors.Ink);
                p.Fill(Shape.Circle(new(-36, 71), 4), Color.White);
            });
        p.Fill(Shape.Circle(new(112, 0), 66), skin);
        foreach (var y in new[] { -36, 0, 36 })
            p.Fill(Shape.Circle(new(138, y), 9), skin.Darker(0.2f));
    }), $"{Math.Sign(comparison)}");
}
