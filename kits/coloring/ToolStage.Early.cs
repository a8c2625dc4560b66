namespace Tovana.Modules.Coloring;

/// <content>
/// Whoever brings the next tool while the last one still paints needn't do so again: as soon as that is done, the right one paints, and a wrong one gets its
/// answer.
/// </content>
public abstract partial class ToolStage
{
    private const float RightOnesFirst = 0.1f;

    private (LoosePiece Piece, PointerEvent Drop)? _early;
    private bool _isPainting;

    private void KeepEarly(PaintTool tool) => disposer.Add(tool.Node.GetOrAdd<EndDragTrigger>().Events.Subscribe(drop =>
    {
        if (!_isPainting || !tool.piece.IsLoose)
            return;
        var isBrought = Things.Index().Any(thing => !IsPainted(thing.Index) && thing.Item.Get<DropPlace>()!.Covers(drop.WorldPosition));
        _early = isBrought ? (tool.piece, drop.Copy()) : null;
    }));

    private async Task JudgeEarly()
    {
        await Wait.Until(() => Interact is { CanInteract: true }, Visit);
        await Pause(RightOnesFirst);
        if (_early is not var (piece, drop) || !piece.CanBeginDrag(drop))
            return;
        piece.OnBeginDrag(drop);
        piece.Node.Position = drop.WorldPosition with { Z = piece.Node.Position.Z };
        piece.OnEndDrag(drop);
    }
}
