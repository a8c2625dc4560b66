namespace Tovana.Contents.Math.Comparing;

/// <summary>The board at the lower edge, on which lies what the child brings.</summary>
public static class Board
{
    public const float Height = -425;

    /// <summary>How far apart things lie on it.</summary>
    public const float Apart = 150;

    private const float Top = -315, Brim = 40;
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

    /// <summary>What is left closes up, or makes room for what comes back.</summary>
    public static void CloseUp(IReadOnlyList<LoosePiece> left, float apart = Apart)
    {
        foreach (var (piece, at) in left.Zip(Row(left.Count, apart)))
        {
            (piece as BoardPiece)?.onBoard = at;
            piece.GlideTo(new(at, 0));
        }
    }

    /// <summary>The same whenever the child takes one of these away, or brings it back.</summary>
    public static void KeepTogether(IReadOnlyList<BoardPiece> pieces, float apart = Apart)
    {
        foreach (var piece in pieces)
            piece.Moved += CloseUp;

        void CloseUp() => Board.CloseUp([.. pieces.Where(static piece => piece.IsOnBoard).OrderBy(static piece => piece.onBoard!.Value.X)], apart);
    }

    /// <summary>Where so many things lie: nine are seen on every screen.</summary>
    public static Vector2[] Row(int count, float apart = Apart) => [.. Arrange.Row(count, apart).Select(static at => at + new Vector2(0, Height))];
}
