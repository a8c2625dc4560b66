namespace Tovana.Contents.Math.MO648.Scripts;

/// <summary>The box takes blocks back. Nobody has to be shown that: it is never the next step.</summary>
public sealed class MO648_TrashBox : DropPlace, IKnowsNextMoves
{
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => [];

    protected override void OnCreate()
    {
        base.OnCreate();
        (Room, Spot) = (int.MaxValue, null);
    }
}
