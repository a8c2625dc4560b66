namespace Tovana.Modules.Birthdays;

/// <summary>Candles that all count the same, and their place on the cake. The next one shows when the last one has gone.</summary>
/// <param name="Worth">How many years each stands for.</param>
/// <param name="Needed">How many of them the cake wants; a box may hold more.</param>
/// <param name="Tray">What they lie in.</param>
public sealed record CandleBox(int Worth, int Needed, LoosePiece[] Candles, DropPlace Place, Node Tray)
{
    public int Years => Place.Pieces.Count * Worth;

    public bool IsDone => Place.Pieces.Count == Needed;

    /// <summary>Leaves the table to its own side, with all that is still in it.</summary>
    public void Clear(float seconds)
    {
        foreach (var candle in Candles.Except(Place.Pieces))
            candle.Node.Parent = Tray;
        Tray.MoveBy(new(MathF.Sign(Tray.LocalPosition.X) * 900, 0), seconds).Ease(Ease.InQuad);
    }
}
