namespace Tovana.Contents.Math.Comparing;

/// <summary>The board at the lower edge, on which lies what the child brings.</summary>
public static class Board
{
    public const float Height = -425;

    private const float Top = -315, Apart = 150, Brim = 40;
    private const int Order = 60;

    /// <summary>The order of what lies on it.</summary>
    public const int PieceOrder = Order + 5;

    public static Node AddTo(Node stage, Color color)
    {
        var board = new Node("board", stage) { LocalPosition = new(0, Top - Tabletop.Edge, 0) };
        board.AddTabletop(color, Order);
        return board;
    }

    /// <summary>Whether something is let go there.</summary>
    public static bool Holds(Vector3 point) => point.Y < Top + Brim;

    /// <summary>Where so many things lie: nine are seen on every screen.</summary>
    public static Vector2[] Row(int count, float apart = Apart) => [.. Arrange.Row(count, apart).Select(static at => at + new Vector2(0, Height))];
}
