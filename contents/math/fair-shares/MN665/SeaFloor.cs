namespace Tovana.Contents.Math.MN665;

/// <summary>What divers find at the bottom of the sea.</summary>
public static class SeaFloor
{
    private static readonly Color s_wood = Color.Rgb(0xA5643A), s_gold = Color.Rgb(0xFFC93C), s_mud = Color.Rgb(0x7A5A44), s_rock = Color.Rgb(0x5E7C93), s_rope = Color.Rgb(0xFFF1CF);

    /// <summary>The lid of an open chest, and its dark inside.</summary>
    public static Picture ChestBack { get; } = Picture.Draw("back of a sunken chest", 560, 480, static p =>
    {
        p.Solid(Craft.Box(0, 130, 500, 190, 80), s_wood.Darker(0.12f), 16);
        p.Fill(Craft.Box(0, 96, 440, 120, 40), s_wood.Darker(0.5f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, 40), new(470, 70))), s_wood.Darker(0.6f));
    });

    /// <summary>Before all that lies in it.</summary>
    public static Picture ChestFront { get; } = Picture.Draw("front of a sunken chest", 560, 480, static p =>
    {
        p.Solid(Craft.Box(0, -90, 520, 260, 30), s_wood, 18);
        foreach (var x in new[] { -200, 200 })
            p.Fill(Craft.Box(x, -90, 44, 258), s_gold);
        p.Fill(Craft.Box(0, 18, 520, 30, 10), s_gold);
        p.Solid(Craft.Box(0, -30, 90, 100, 20), s_gold, 10);
        p.Fill(Shape.Circle(new(0, -22), 14), s_wood.Darker(0.6f));
        p.Fill(Craft.Box(0, -46, 10, 34, 5), s_wood.Darker(0.6f));
    });

    /// <summary>Higher ground, as wide as every screen.</summary>
    public static Picture Ground(Color color) => Picture.Draw($"sea ground {color}", 2400, 360, p =>
    {
        p.Fill(Shape.Draw(static o => o.Move(-1200, -180).Line(-1200, 160).Curve(-700, 180, -300, 170).Curve(200, 152, 600, 168).Curve(900, 178, 1200, 160).Line(1200, -180).Close()), color);
        foreach (var (x, y) in new[] { (-980, 60), (-420, 20), (-40, 70), (380, 10), (820, 66), (1060, -20) })
            p.Fill(Shape.Ellipse(Rect.Around(new(x, y), new(70, 16))), color.Darker(0.1f));
    });

    /// <summary>Soft ground before the chest.</summary>
    public static Picture Mud { get; } = Picture.Draw("mud", 980, 220, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -10), new(960, 180))), s_mud);
        p.Fill(Shape.Ellipse(Rect.Around(new(-30, 14), new(820, 110))), s_mud.Lighter(0.12f));
        foreach (var (x, y, size) in new[] { (-330, 20, 22), (-250, -30, 14), (310, 8, 24), (240, -40, 13), (-60, -52, 17) })
        {
            p.Fill(Shape.Circle(new(x, y), size), s_mud.Darker(0.15f));
            p.Fill(Shape.Circle(new(x - (size * 0.3f), y + (size * 0.3f)), size * 0.3f), Color.White.WithAlpha(0.5f));
        }
    });

    /// <summary>Some of those who live in the sea.</summary>
    public static Picture Animals { get; } = Picture.Draw("animals of the sea", 200, 200, static p =>
    {
        p.Draw(Pictures.Get("squid"), Rect.Around(new(-46, 44), new(104)));
        p.Draw(Pictures.Get("crab"), Rect.Around(new(50, 40), new(92)));
        p.Draw(Pictures.Get("tropical-fish"), Rect.Around(new(4, -44), new(104)));
    });

    /// <summary>A mask for divers: one sees their eyes through the glass.</summary>
    public static Picture Mask { get; } = Picture.Draw("mask of a diver", 250, 120, static p =>
    {
        var glass = Craft.Box(0, 0, 196, 98, 44);
        foreach (var x in new[] { -108, 108 })
            p.Fill(Craft.Box(x, 0, 34, 26, 8), Colors.Ink);
        p.Fill(glass, Color.Rgb(0xD8F4FF).WithAlpha(0.3f));
        p.Stroke(glass, Colors.Orange, 15);
        p.Stroke(Shape.Draw(static o => o.Move(-66, 8).Line(-44, 30)), Color.White, 9);
    });

    /// <summary>A net on a stick, with nothing in it.</summary>
    public static Picture EmptyNet { get; } = Picture.Draw("empty net", 150, 300, static p =>
    {
        p.Fill(Craft.Box(0, -70, 16, 160, 8), s_wood);
        var bag = Shape.Draw(static o => o.Move(-62, 80).Curve(-60, -40, 0, -46).Curve(60, -40, 62, 80).Close());
        Mesh(p, bag, new(150, 300));
        p.Stroke(Shape.Ellipse(Rect.Around(new(0, 84), new(128, 46))), s_wood, 12);
    });

    /// <summary>A full net: one sees through its meshes what is in it.</summary>
    /// <param name="room">How large that is.</param>
    public static Picture Net(Vector2 room) => Picture.Draw($"full net {room}", room.X + 60, room.Y + 60, p =>
    {
        var size = room + new Vector2(36);
        var bag = Shape.Box(Rect.Around(default, size), size.Y * 0.4f);
        Mesh(p, bag, size);
        p.Stroke(bag, s_rope, 9);
    });

    private static void Mesh(Painter p, Shape bag, Vector2 size) => p.Within(bag, p =>
    {
        const float Step = 34;
        p.Fill(Shape.Box(Rect.Around(default, size)), s_rope.WithAlpha(0.16f));
        for (var x = -size.X - size.Y; x < size.X + size.Y; x += Step)
            foreach (var side in new[] { -1, 1 })
                p.Stroke(Shape.Draw(o => o.Move(x, -size.Y / 2).Line(x + (side * size.Y), size.Y / 2)), s_rope.WithAlpha(0.75f), 4);
    });

    /// <summary>A cave with corals, in which many live.</summary>
    public static Picture Cave { get; } = Picture.Draw("sea cave", 520, 460, static p =>
    {
        var rock = Shape.Draw(static o => o.Move(-250, -225).Curve(-250, 60, -150, 150).Curve(-40, 250, 80, 200).Curve(230, 150, 250, -225).Close());
        p.Solid(rock, s_rock, 20);
        p.Fill(Craft.Box(0, -130, 250, 190).Add(Shape.Circle(new(0, -40), 125)), s_rock.Darker(0.6f));
        p.Draw(Pictures.Get("coral"), Rect.Around(new(-185, -150), new(130)));
        p.Draw(Pictures.Get("coral"), Rect.Around(new(196, -170), new(100)));
        p.Draw(Pictures.Get("octopus"), Rect.Around(new(20, -50), new(120)));
    });
}
