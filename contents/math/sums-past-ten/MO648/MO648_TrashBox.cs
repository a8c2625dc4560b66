namespace Tovana.Contents.Math.MO648.Scripts;

/// <summary>The box takes blocks back. Nobody has to be shown that: it is never the next step.</summary>
public sealed class MO648_TrashBox : DropPlace, IKnowsNextMoves
{
    private const float EdgeWidth = 10;

    private Node _edge = null!;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => [];

    /// <summary>Shines as long as this block is held over it.</summary>
    public void ShineFor(LoosePiece block)
    {
        block.OnDragEvent += (pointer, _) => _edge.IsSwitchedOn = Covers(pointer.WorldPosition);
        block.OnEndDragEvent += (_, _) => _edge.IsSwitchedOn = false;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        (Room, Spot) = (int.MaxValue, null);
        var look = Node.Get<SpriteRenderer>()!;
        _edge = Node.Picture(look.Sprite!.Picture!.Outline(Colors.Yellow, EdgeWidth), default, order: look.SortingOrder - 1).Node;
        _edge.IsSwitchedOn = false;
    }
}
