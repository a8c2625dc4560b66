namespace Tovana.Modules.Coloring;

/// <content>
/// Whoever brings the next tools while the last one still paints needn't do so again: as soon as that is done, the right ones paint, one after the other, and a
/// wrong one gets its answer.
/// </content>
public abstract partial class ToolStage
{
    private const float RightOnesFirst = 0.1f;

    /// <summary>What was brought, and to which thing. Whoever changes their mind about a thing means the last tool.</summary>
    private readonly List<(int Thing, LoosePiece Piece, PointerEvent Drop)> _early = [];
    private bool _isPainting;

    /// <summary>What was touched last, though the picked tool doesn't fit it.</summary>
    private int? _wrong;

    private bool IsFree => Interact is { CanInteractAndNotInteracting: true };

    private void KeepEarly(PaintTool tool)
    {
        var isJudged = false;
        tool.piece.OnBeginDragEvent += (_, _) => isJudged = false;
        tool.piece.Dropped += _ => isJudged = true;
        disposer.Add(tool.Node.GetOrAdd<EndDragTrigger>().Events.Subscribe(drop =>
        {
            // Where things overlap, the right one gets it.
            var thing = Enumerable.Range(0, Things.Count).Where(i => !IsPainted(i) && Things[i].Get<DropPlace>()!.Covers(drop.WorldPosition))
                .OrderByDescending(i => tool.Fits(numbers[i])).FirstOrDefault(-1);
            if (_isPainting && tool.piece.IsLoose)
            {
                _early.RemoveAll(other => other.Thing == thing);
                if (thing >= 0)
                    _early.Add((thing, tool.piece, drop.Copy()));
            }
            // Taken while the last one still painted, it goes home by itself, or hasn't even left it. But the same is asked as before, so the child hears why.
            else if (!_isPainting && !isJudged && (tool.piece.IsGoingHome || (tool.piece.IsLoose && IsFree)) && thing >= 0 && !tool.Fits(numbers[thing]))
                Judge(tool, new(tool.piece, Things[thing].Get<DropPlace>(), IsRight: false));
            isJudged = false;
        }));
    }

    /// <summary>Right touches are remembered anyway.</summary>
    private void KeepWrong(ClickableObject touch, int i) => disposer.Add(touch.Listen(() => _isPainting && IsWrong(i), _ => _wrong = i));

    private bool IsWrong(int i) => !IsPainted(i) && Picked is { } tool && !tool.Fits(numbers[i]);

    private async Task JudgeEarly()
    {
        // Meanwhile another one may be under way, or paint.
        do
        {
            await Wait.Until(() => IsFree, Visit);
            await Pause(RightOnesFirst);
        }
        while (!IsFree);
        _early.RemoveAll(brought => IsPainted(brought.Thing));
        if (_early is not [var (_, piece, drop), ..])
        {
            if (_wrong is { } i && IsWrong(i))
                Touch(Things[i], i);
            _wrong = null;
            return;
        }
        _early.RemoveAt(0);
        if (!piece.CanBeginDrag(drop))
            return;
        piece.OnBeginDrag(drop);
        piece.Node.Position = drop.WorldPosition with { Z = piece.Node.Position.Z };
        piece.OnEndDrag(drop);
    }
}
