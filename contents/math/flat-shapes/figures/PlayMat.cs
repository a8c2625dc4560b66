namespace Tovana.Contents.Math.FlatShapes;

/// <summary>A mat of soft tiles, seen from above: everything lies on it.</summary>
internal static class PlayMat
{
    private const int Tile = 190;
    private const float Apart = 450, UpperRow = 190, HalfSize = 1.1f;

    public static void Add(Node stage, Color color) => stage.Picture(Draw(color), default, Backdrop.Height);

    /// <summary>Three shapes that are cut in two lie side by side, and below them those halves that the child brings, in another order in every play.</summary>
    /// <param name="stage">Gets them as its pairs.</param>
    /// <param name="friend">Who each of them becomes.</param>
    /// <param name="lowerRow">How high the loose halves lie.</param>
    /// <param name="looseAt">Where the loose halves lie, from left to right.</param>
    public static void AddHalves(HalvesStage stage, Func<CutEdge, ShapeFriend> friend, float lowerRow, params float[] looseAt)
    {
        var random = Game.Current.Random;
        foreach (var (i, (edge, at)) in random.Shuffle([CutEdge.Straight, CutEdge.Wave, CutEdge.Zigzag]).Zip(random.Shuffle(looseAt)).Index())
            stage.pairs.Add(Halves.Add(stage.Node, friend(edge), edge, new((i - 1) * Apart, UpperRow), new(at, lowerRow), HalfSize, order: 10));
    }

    private static Picture Draw(Color color) => Picture.Draw($"play mat {color}", Backdrop.Width, Backdrop.Height, p =>
    {
        p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), color);
        for (var x = -6; x <= 6; x++)
            for (var y = -3; y <= 3; y++)
                p.Fill(Craft.Box(x * Tile, y * Tile, Tile - 12, Tile - 12, 22), color.Lighter((x + y) % 2 == 0 ? 0.3f : 0.18f));
    });
}
