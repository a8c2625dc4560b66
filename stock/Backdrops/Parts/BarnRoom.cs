namespace Tovana.Stock;

/// <summary>A barn as one sees it from inside.</summary>
internal static class BarnRoom
{
    private const float Left = -Backdrop.Width / 2, Bottom = -Backdrop.Height / 2, BoardWidth = 80;

    /// <summary>Upright boards, no two beside each other of the same shade.</summary>
    public static void BarnWall(this Scenery s, Color wood)
    {
        s.Wall(wood, isPapered: false);
        for (var board = 0; board <= Backdrop.Width / BoardWidth; board++)
        {
            var x = Left + ((board - 0.5f) * BoardWidth);
            s.Box(x, Rooms.FloorLine, BoardWidth, 800, 0, wood.Darker(board * 3 % 5 * 0.025f));
            s.Box(x, Rooms.FloorLine, 5, 800, 0, wood.Darker(0.2f));
            s.Oval(x + 22, Rooms.FloorLine + 60 + (board * 137 % 460), 12, 20, wood.Darker(0.16f));
        }
    }

    /// <summary>Small, with a cross of wood before the sky.</summary>
    public static void BarnWindow(this Scenery s, float x, float y)
    {
        s.Box(x - 112, y - 102, 224, 204, 10, Palette.Bark);
        s.Within(Shape.Box(new(x - 94, y - 84, 188, 168), 4), inside =>
        {
            var o = inside.Outside;
            o.Glow(Shape.Box(new(x - 94, y - 84, 188, 168)), Paint.Linear(new(0, y + 84), new(0, y - 84), o.Light.Sky));
            o.Oval(x - 50, y - 90, 230, 90, o.Light.Land);
            o.Oval(x + 70, y - 100, 200, 90, o.Light.Land.Lighter(0.2f));
        });
        s.Box(x - 7, y - 86, 14, 172, 0, Palette.Bark);
        s.Box(x - 96, y - 7, 192, 14, 0, Palette.Bark);
    }

    /// <summary>Trodden earth, on which straw lies everywhere.</summary>
    public static void StrawFloor(this Scenery s)
    {
        s.Fill(s.Ground(Shape.Box(Rect.FromEdges(Left, Bottom, -Left, Rooms.FloorLine))), Palette.Straw.Darker(0.16f), Palette.Straw);
        s.Box(Left, Rooms.FloorLine - 10, Backdrop.Width, 14, 0, Palette.Bark.WithAlpha(0.35f));
        for (var i = 0; i < 150; i++)
        {
            var (x, y, turn) = (Left + 70 + (i * 317 % 2200), Bottom + 12 + (i * 97 % 290), (i * 53 % 80) - 40);
            s.At(Craft.Turned(x, y, turn), s => s.Box(0, 0, 52 - (y * 0.02f), 6, 3, i % 3 == 0 ? Palette.Straw.Darker(0.2f) : Palette.Straw.Lighter(0.35f)));
        }
    }

    /// <summary>A floor under the roof on which hay lies, and the posts that carry it.</summary>
    /// <param name="height">Where it is.</param>
    /// <param name="foot">Where the posts stand.</param>
    /// <param name="depth">From its upper edge to the roof.</param>
    /// <param name="postX">How far the posts are from the middle.</param>
    public static void Hayloft(this Scenery s, float height, float foot, float depth, float postX)
    {
        s.Box(Left, height, Backdrop.Width, depth, 0, Palette.Bark.Darker(0.25f));
        for (var i = 0; i <= 20; i++)
            s.Circle(Left + (i * 120), height + 20 + (i * 3 % 4 * 11), 88, Palette.Straw.Darker(i % 2 * 0.07f));
        for (var i = 1; i < 59; i++)
            s.At(Craft.Turned(Left + 20 + (i * 40), height + 34 + (i * 29 % 70), (i * 47 % 100) - 50), static s => s.Box(-24, 0, 48, 6, 3, Palette.Straw.Lighter(0.35f)));
        foreach (var side in new[] { -1, 1 })
        {
            s.Shadow(side * postX, foot, 130);
            s.Box((side * postX) - 30, foot, 60, height - foot, 4, Palette.Bark.Lighter(0.08f));
            s.Box((side * postX) + 14, foot, 16, height - foot, 4, Palette.Bark);
            s.Line(Palette.Bark.Lighter(0.08f), 34, new(side * postX, height - 160), new(side * (postX - 150), height - 6));
        }
        s.Box(Left, height - 34, Backdrop.Width, 46, 0, Palette.Bark.Lighter(0.12f));
        s.Box(Left, height - 34, Backdrop.Width, 10, 0, Palette.Bark);
    }
}
