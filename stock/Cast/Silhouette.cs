namespace Tovana.Stock;

/// <summary>The outline of a figure or a picture, so that a child can draw it from dot to dot, or a thing be cut along it.</summary>
public static class Silhouette
{
    /// <summary>How many pixels high the picture is searched; small details don't matter to a child's finger.</summary>
    private const int Rows = 150;

    /// <summary>Gaps up to twice as wide are closed, those between legs, too. The outline lies a little outside.</summary>
    private const int Closing = 8, Outside = 2;

    private const int Smoothing = 3;

    /// <summary>The eight neighbours of a pixel, one after the other.</summary>
    private static readonly (int X, int Y)[] s_around = [(1, 0), (1, 1), (0, 1), (-1, 1), (-1, 0), (-1, -1), (0, -1), (1, -1)];

    /// <summary>A figure as it stands, held by its feet.</summary>
    public static Vector2[] Of(SkeletonData figure, float size = 1)
    {
        var skeleton = new Skeleton(figure);
        var (drawn, usual) = (skeleton.Extent(), figure.Bounds);
        var area = Rect.FromEdges(MathF.Min(drawn.Left, usual.Left), MathF.Min(drawn.Bottom, usual.Bottom), MathF.Max(drawn.Right, usual.Right), MathF.Max(drawn.Top, usual.Top));
        var look = Picture.Draw(figure.Name, area.Width, area.Height, p => p.At(Matrix3x2.CreateTranslation(-area.Center), p => skeleton.Draw(p, Color.White)));
        return [.. Of(look).Select(point => (point + area.Center) * size)];
    }

    /// <summary>Round a picture, held by its middle, from its highest point on.</summary>
    public static Vector2[] Of(Picture picture)
    {
        var scale = Rows / picture.Size.Y;
        using var texture = picture.ToTexture(scale);
        var pixels = texture.GetPixels();
        const int Margin = Closing + 2;
        var filled = new bool[texture.Width + (2 * Margin), texture.Height + (2 * Margin)];
        for (var i = 0; i < pixels.Length; i++)
            filled[(i % texture.Width) + Margin, (i / texture.Width) + Margin] = pixels[i].A > 127;
        var edge = Walk(Spread(Spread(filled, Closing, true), Closing - Outside, false));
        var middle = new Vector2(filled.GetLength(0) - 1, filled.GetLength(1) - 1) / 2;
        return Soften([.. edge.Select(point => (point - middle) / scale)]);
    }

    /// <summary>Lets what is filled grow by so many pixels, or what is empty.</summary>
    private static bool[,] Spread(bool[,] picture, int by, bool what)
    {
        var (width, height) = (picture.GetLength(0), picture.GetLength(1));
        var grown = (bool[,])picture.Clone();
        for (var x = 0; x < width; x++)
            for (var y = 0; y < height; y++)
                if (picture[x, y] == what)
                    for (var i = Math.Max(0, x - by); i <= Math.Min(width - 1, x + by); i++)
                        for (var j = Math.Max(0, y - by); j <= Math.Min(height - 1, y + by); j++)
                            if (((i - x) * (i - x)) + ((j - y) * (j - y)) <= by * by)
                                grown[i, j] = what;
        return grown;
    }

    /// <summary>Goes once round what is filled, with it on the right hand.</summary>
    private static List<Vector2> Walk(bool[,] picture)
    {
        var start = Highest(picture);
        List<Vector2> way = [];
        var (at, back) = (start, 2);
        do
        {
            way.Add(new(at.X, at.Y));
            // Clockwise from where it came, the next one that is filled.
            for (var turn = 1; turn <= s_around.Length; turn++)
            {
                var direction = (back - turn + s_around.Length) % s_around.Length;
                var next = (X: at.X + s_around[direction].X, Y: at.Y + s_around[direction].Y);
                if (!picture[next.X, next.Y])
                    continue;
                (at, back) = (next, (direction + (s_around.Length / 2)) % s_around.Length);
                break;
            }
        }
        while (at != start);
        return way;
    }

    private static (int X, int Y) Highest(bool[,] picture)
    {
        for (var y = picture.GetLength(1) - 1; y >= 0; y--)
            for (var x = 0; x < picture.GetLength(0); x++)
                if (picture[x, y])
                    return (x, y);
        throw new ArgumentException("There is nothing to see in this picture.", nameof(picture));
    }

    private static Vector2[] Soften(Vector2[] way)
    {
        for (var i = 0; i < Smoothing; i++)
        {
            var before = way;
            way = [.. before.Select((point, i) => (before[(i + before.Length - 2) % before.Length] + before[(i + before.Length - 1) % before.Length] + point + before[(i + 1) % before.Length] + before[(i + 2) % before.Length]) / 5)];
        }
        return way;
    }
}
