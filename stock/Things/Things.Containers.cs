namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>A cardboard box, 240 wide. Open, it has a back and a front with room for things between them.</summary>
    public static Picture Box(Color? color = null, bool isOpen = false, Depth depth = Depth.Whole)
    {
        var card = color ?? Color.Rgb(0xE3AE72);
        return Make(300, 250, p =>
        {
            if (isOpen && depth != Depth.Front)
            {
                p.Board(card.Sunny(0.12f), 4, new(-92, 72), new(92, 72), new(104, 112), new(-104, 112));
                p.Board(card.Darker(0.42f), 4, new(-114, 32), new(114, 32), new(92, 72), new(-92, 72));
            }
            if (depth == Depth.Back)
                return;
            p.Solid(Craft.Box(0, -42, 236, 156, 12), card, 12);
            if (isOpen)
            {
                foreach (var side in new[] { -1, 1 })
                    p.Board(card.Sunny(0.2f), 4, new(side * 114, 34), new(side * 93, 71), new(side * 122, 92), new(side * 144, 56));
                p.Board(card.Sunny(0.26f), 4, new(-114, 34), new(114, 34), new(122, -4), new(-122, -4));
            }
            else
            {
                p.Board(card.Sunny(0.22f), 4, new(-114, 34), new(114, 34), new(92, 74), new(-92, 74));
                p.Board(Color.Rgb(0xF7DDAF), 1, new(-20, -6), new(20, -6), new(20, 35), new(16, 77), new(-16, 77), new(-20, 35));
            }
            p.Fill(Craft.Box(62, -78, 56, 26, 6), card.Darker(0.14f));
            p.Fill(Craft.Box(62, -78, 36, 5, 2), card.Sunny(0.3f));
        }, $"{card} {isOpen} {depth}");
    }

    /// <summary>A woven basket, 240 wide, with room for things between its back and its front.</summary>
    public static Picture Basket(Color? color = null, Depth depth = Depth.Whole)
    {
        var straw = color ?? Color.Rgb(0xD9A05B);
        return Make(270, 280, p =>
        {
            if (depth != Depth.Front)
            {
                var handle = Shape.Draw(static o => o.Move(-98, 10).Curve(-96, 124, 0, 124).Curve(96, 124, 98, 10));
                p.Stroke(handle, straw.Darker(0.22f), 22);
                p.Stroke(handle.Move(0, 3), straw.Sunny(0.12f), 12);
                p.Fill(Shape.Ellipse(new(-116, -16, 232, 50)), straw.Darker(0.45f));
            }
            if (depth == Depth.Back)
                return;
            var body = Shape.Draw(static o => o.Move(-116, 8).Curve(-112, -116, -78, -120).Line(78, -120).Curve(112, -116, 116, 8).Curve(0, -34, -116, 8).Close());
            p.Fill(body, straw.Darker(0.2f));
            p.Within(body, p =>
            {
                for (var row = 0; row < 6; row++)
                    for (var i = -5; i <= 5; i++)
                    {
                        var (x, y) = (i * 25, -108 + (row * 23) + (i * i * 0.7f));
                        if ((i + row) % 2 == 0)
                            p.Solid(Craft.Box(x, y, 38, 21, 10), straw.Sunny(0.24f), 5);
                        else
                            p.Fill(Craft.Box(x, y, 13, 25, 5), straw.Darker(0.06f));
                    }
            });
            var rim = Shape.Draw(static o => o.Move(-116, 8).Curve(0, -34, 116, 8));
            p.Stroke(rim, straw.Darker(0.14f), 24);
            p.Stroke(rim.Move(0, 4), straw.Sunny(0.25f), 14);
        }, $"{straw} {depth}");
    }

    /// <summary>A flat tray to put things on, seen a little from above.</summary>
    public static Picture Tray(float width = 560, Color? color = null)
    {
        var wood = color ?? Colors.Wood;
        return Make(width, 100, p =>
        {
            var half = width / 2;
            foreach (var side in new[] { -1, 1 })
                p.Stroke(Shape.Draw(o => o.Move(side * (half - 40), 22).Curve(side * (half - 6), 26, side * (half - 10), -4).Curve(side * (half - 12), -20, side * (half - 36), -16)), wood.Darker(0.2f), 12);
            p.Solid(Craft.Box(0, -8, width - 52, 74, 26), wood, 14);
            p.Fill(Craft.Box(0, 4, width - 76, 40, 18), wood.Darker(0.16f));
            p.Fill(Craft.Box(0, 0, width - 76, 34, 16), wood.Sunny(0.42f));
        }, $"{wood}");
    }

    /// <summary>A board on the wall; things stand on its upper edge.</summary>
    /// <param name="isOnWall">Whether brackets carry it; else it lies on posts.</param>
    public static Picture Shelf(float width = 600, Color? color = null, bool isOnWall = true) => Make(width, 90, p =>
    {
        var wood = color ?? Colors.Wood;
        foreach (var side in isOnWall ? [-1, 1] : Array.Empty<int>())
        {
            var x = side * width * 0.36f;
            p.Fill(Shape.Draw(o => o.Move(x, 22).Line(x, -38).Curve(x - (side * 8), 10, x - (side * 56), 14).Close()), wood.Darker(0.25f));
        }
        p.Solid(Craft.Box(0, 26, width - 8, 30, 12), wood, 10);
    }, $"{color} {isOnWall}");

    /// <summary>An open cupboard with rows one above the other.</summary>
    public static Picture Cupboard(int rows = 3, float width = 500, float rowHeight = 190, Color? color = null) => Make(width, (rows * rowHeight) + 30, p =>
    {
        var wood = color ?? Colors.Wood;
        var height = (rows * rowHeight) + 26;
        p.Solid(Craft.Box(0, 0, width - 4, height, 18), wood, 12);
        for (var row = 0; row < rows; row++)
        {
            var y = (height / 2) - 14 - (rowHeight / 2) - (row * rowHeight);
            p.Fill(Craft.Box(0, y, width - 48, rowHeight - 24, 10), wood.Darker(0.34f));
            p.Fill(Craft.Box(0, y - 7, width - 48, rowHeight - 38, 10), wood.Darker(0.24f));
        }
    }, $"{color} {rows}");
}
