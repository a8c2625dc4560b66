namespace Tovana.Modules.Birthdays;

/// <summary>Candles that all count the same, and their place on the cake. The next one shows when the last one has gone.</summary>
/// <param name="Worth">How many years each stands for.</param>
/// <param name="Needed">How many of them the cake wants; a box may hold more.</param>
/// <param name="Tray">What they lie in.</param>
public sealed record CandleBox(int Worth, int Needed, LoosePiece[] Candles, DropPlace Place, Node Tray)
{
    public int Years => Place.Pieces.Count * Worth;

    public bool IsDone => Place.Pieces.Count == Needed;

    private IEnumerable<Node> All => Candles.Select(static candle => candle.Node).Append(Tray);

    private Vector2 Beside => new(MathF.Sign(Tray.LocalPosition.X) * 900, 0);

    /// <summary>Waits beside the picture.</summary>
    public void Hide()
    {
        foreach (var thing in All)
            thing.LocalPosition += new Vector3(Beside, 0);
    }

    /// <summary>Slides onto the table.</summary>
    public void Come(float seconds)
    {
        foreach (var thing in All)
            thing.MoveBy(-Beside, seconds).Ease(Ease.Linear);
    }

    /// <summary>Leaves the table to its own side, with all that is still in it.</summary>
    public void Clear(float seconds)
    {
        foreach (var candle in Candles.Except(Place.Pieces))
            candle.Node.Parent = Tray;
        Tray.MoveBy(Beside, seconds).Ease(Ease.InQuad);
    }
}
