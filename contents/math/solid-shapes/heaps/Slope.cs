namespace Tovana.Contents.Math.SolidShapes;

/// <summary>A wooden slope between two boards, on which solids roll or stay.</summary>
public static class Slope
{
    private const float Board = 36, OutOfReach = 3000;

    /// <returns>How it leans, in degrees.</returns>
    /// <param name="foot">The middle of its lower edge.</param>
    /// <param name="left">How high the slope is at its left end.</param>
    /// <param name="right">How high it is at its right end.</param>
    /// <param name="boards">How high the boards are.</param>
    public static float Add(Node parent, Vector2 foot, float width, float left, float right, (float Left, float Right) boards, int order)
    {
        var height = MathF.Max(boards.Left, boards.Right);
        var node = new Node("slope", parent) { LocalPosition = new(foot, 0) };
        node.Picture(Draw(width, height, left, right, boards), new(0, height / 2), height + 20, order);
        // They are higher than one sees: nothing jumps over them.
        foreach (var side in new[] { -1, 1 })
            node.Add<BoxCollider>(board => (board.Size, board.Offset) = (new(Board, OutOfReach), new(side * (width + Board) / 2, OutOfReach / 2)));
        new Node("ground", node).Add<PolygonCollider>(ground => ground.Points = [new(-width / 2, 0), new(width / 2, 0), new(width / 2, right), new(-width / 2, left)]);
        return float.RadiansToDegrees(MathF.Atan2(right - left, width));
    }

    private static Picture Draw(float width, float height, float left, float right, (float Left, float Right) boards) =>
        Picture.Draw($"slope {width} {left} {right} {boards}", width + (2 * Board) + 20, height + 20, p => p.At(0, -height / 2, p =>
        {
            // One sees it from a little above, as the solids on it.
            const float Depth = 22;
            var (from, to) = (-width / 2, width / 2);
            p.Board(Colors.Wood, 4, new(from, 0), new(from, left - Depth), new(to, right - Depth), new(to, 0));
            p.Fill(Shape.Polygon([new(from, left - Depth), new(from, left + Depth), new(to, right + Depth), new(to, right - Depth)]), Colors.Wood.Sunny(0.55f));
            p.Solid(Craft.Box(from - (Board / 2), boards.Left / 2, Board, boards.Left, 12), Colors.Wood.Darker(0.12f), 8);
            p.Solid(Craft.Box(to + (Board / 2), boards.Right / 2, Board, boards.Right, 12), Colors.Wood.Darker(0.12f), 8);
        }));
}
