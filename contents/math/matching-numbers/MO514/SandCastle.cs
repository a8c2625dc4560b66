namespace Tovana.Contents.Math.MO514.Scripts;

/// <summary>A castle of sand with a wide gate. It stands on the ground below its middle.</summary>
internal static class SandCastle
{
    public const float Width = 680, Height = 600;
    public const float GateWidth = 464, GateHeight = 290, GateBottom = 26;

    private const float Tower = 290, TowerWidth = 100, TowerHeight = 430, WallHeight = 350;

    private static readonly Color s_sand = Color.Rgb(0xF5D596), s_shade = Color.Rgb(0xDDB26B);

    /// <summary>The blue room behind the gate.</summary>
    public static Picture Inside { get; } = Picture.Draw("inside of a castle", GateWidth + 20, GateHeight + 20, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(GateWidth + 20, GateHeight + 20)), 60), Paint.Linear(new(0, GateHeight / 2), new(0, -GateHeight / 2), Color.Rgb(0x9BE3F5), Color.Rgb(0x2F8CC4)));
        p.Fill(Shape.Ellipse(new(-260, -190, 520, 90)), Color.Rgb(0xEACB8C));
    });

    /// <summary>A light around the gate that says: touch here.</summary>
    public static Picture Shine { get; } = Picture.Draw("shine around a gate", GateWidth + 120, GateHeight + 120, static p =>
    {
        var gate = Rect.Around(Vector2.Zero, new(GateWidth, GateHeight));
        for (var width = 44; width > 8; width -= 8)
            p.Stroke(Shape.Box(gate, 56), Color.Rgb(0xFFE45C, width > 20 ? 0.3f : 1), width);
    });

    /// <summary>One wing of the gate, as it hangs from a hinge at the left.</summary>
    public static Picture Wing(Color color) => Picture.Draw($"wing {color}", GateWidth / 2, GateHeight, p =>
    {
        var area = Rect.Around(Vector2.Zero, new(GateWidth / 2, GateHeight));
        p.Within(Shape.Box(new(area.Left, area.Bottom, GateWidth, GateHeight), 56), p =>
        {
            p.Fill(Shape.Box(area), color);
            for (var x = area.Left + 46; x < area.Right; x += 46)
                p.Fill(Shape.Box(new(x, area.Bottom, 6, area.Height)), color.Darker(0.14f));
            foreach (var y in new[] { area.Bottom + 54, area.Top - 84 })
                p.Fill(Shape.Box(new(area.Left, y, area.Width - 14, 26), 10), color.Darker(0.22f));
            p.Fill(Shape.Box(new(area.Right - 4, area.Bottom, 4, area.Height)), color.Darker(0.3f));
        });
        p.Fill(Shape.Circle(new(area.Right - 28, 0), 14), Color.Rgb(0xFFD75E));
    });

    public static Picture Make(Color roof) => Picture.Draw($"sand castle {roof}", Width + 40, Height * 2, p =>
    {
        var gate = Shape.Box(new(-GateWidth / 2, GateBottom, GateWidth, GateHeight), 56);
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Rounded(18, new((side * Tower) - 74, TowerHeight), new((side * Tower) + 74, TowerHeight), new(side * Tower, Height - 10)), roof);
        var wall = Shape.Box(new(-Width / 2, 0, Width, WallHeight), 14);
        for (var x = -200f; x <= 200; x += 80)
            wall = wall.Add(Shape.Box(new(x - 24, WallHeight - 20, 48, 56), 10));
        foreach (var side in new[] { -1, 1 })
            wall = wall.Add(Shape.Box(new((side * Tower) - (TowerWidth / 2), 0, TowerWidth, TowerHeight + 6), 12));
        p.Fill(wall.Cut(gate), s_sand);
        p.Within(wall.Cut(gate), p =>
        {
            p.Fill(Shape.Box(new(-Width / 2, 0, Width, 22)), s_shade);
            foreach (var side in new[] { -1, 1 })
            {
                p.Fill(Shape.Box(new((side * Tower) - (TowerWidth / 2), TowerHeight - 26, TowerWidth, 14)), s_shade);
                p.Fill(Shape.Box(new((side * Tower) - 18, 320, 36, 62), 18), Color.Rgb(0x3E86B5));
                Shell(p, new(side * Tower, 180), roof.Lighter(0.25f));
            }
            p.Stroke(gate, s_shade, 26);
        });
    });

    /// <summary>A number on a flag; its pole stands on the roof.</summary>
    public static Picture Flag(int number, Color color) => Picture.Draw($"flag {number} {color}", 200, 360, p =>
    {
        p.Fill(Shape.Box(new(-6, 0, 12, 176), 6), Color.Rgb(0xA9713F));
        p.Fill(Shape.Rounded(12, new(4, 168), new(98, 168), new(98, 62), new(4, 62)), color);
        p.Text($"{number}", new(8, 62, 86, 106), new TextStyle { Size = 92, Color = Color.White, Align = new(0.5f) });
    });

    private static void Shell(Painter p, Vector2 at, Color color)
    {
        p.Fill(Shape.Pie(at - new Vector2(0, 20), 40, 20, 140), color);
        for (var i = -1; i <= 1; i++)
            p.Stroke(Shape.Draw(o => o.Move(at.X, at.Y - 18).Line(at.X + (i * 16), at.Y + 12)), color.Darker(0.18f), 4);
    }
}
