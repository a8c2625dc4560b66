namespace Tovana.Contents.Coding.Searching;

/// <summary>What stands beside a way that is seen from above, wherever there is a free place.</summary>
internal static class Wayside
{
    private const float Foot = 48;

    /// <summary>Chart, tray and stars have their own room.</summary>
    private static readonly Rect s_free = new(-960, -290, 1210, 690), s_stars = new(-290, 330, 580, 200);

    public static void Fill(SearchWay way, IReadOnlyList<(Picture Picture, float Height)> things)
    {
        var first = way.Tiles[0].Node.LocalPosition.AsVector2();
        var next = 0;
        for (var y = 4; y >= -4; y--)
            for (var x = -6; x <= 8; x++)
            {
                var at = first + (new Vector2(x, y) * SearchTile.Size);
                var seen = way.Node.Position.AsVector2() + at;
                // Some places stay free, so that the way is what one sees first.
                if (((x * 2) + (y * 3) + 30) % 4 == 0 || !s_free.Contains(seen) || s_stars.Contains(seen) || way.Tiles.Any(tile => Vector2.Distance(tile.Node.LocalPosition.AsVector2(), at) < SearchTile.Size / 2))
                    continue;
                var (picture, height) = things[next++ % things.Count];
                // No two stand in line.
                var shift = new Vector2(((x * 37) + (y * 61)) % 5 * 5, ((x * 29) + (y * 17)) % 5 * 4);
                way.Node.Picture(picture, at + shift + new Vector2(0, (height / 2) - Foot), height, order: 2 - y);
            }
    }
}
