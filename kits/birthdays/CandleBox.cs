namespace Tovana.Modules.Birthdays;

/// <summary>Candles that all count the same, and their place on the cake. The next one shows when the last one has gone.</summary>
/// <param name="Worth">How many years each stands for.</param>
/// <param name="Needed">How many of them the cake wants; a box may hold more.</param>
public sealed record CandleBox(int Worth, int Needed, LoosePiece[] Candles, DropPlace Place)
{
    public int Years => Place.Pieces.Count * Worth;

    public bool IsDone => Place.Pieces.Count == Needed;
}
