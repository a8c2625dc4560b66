namespace Tovana.Contents.Math.FlatShapes;

/// <summary>A mat of soft tiles, seen from above: everything lies on it.</summary>
internal static class PlayMat
{
    private const int Tile = 190;

    public static void Add(Node stage, Color color) => stage.Picture(Draw(color), default, Backdrop.Height);

    private static Picture Draw(Color color) => Picture.Draw($"play mat {color}", Backdrop.Width, Backdrop.Height, p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), color);
        for (var x = -6; x <= 6; x++)
            for (var y = -3; y <= 3; y++)
                p.Fill(Craft.Box(x * Tile, y * Tile, Tile - 12, Tile - 12, 22), color.Lighter((x + y) % 2 == 0 ? 0.3f : 0.18f));
    });
}
