namespace Tovana.Modules.Common.Trovik._7th.MathOperation.StageB.SubStage;

/// <summary>The child carries the numbers of the sum to their places in a column.</summary>
public sealed class TrovikMathOperationAddSubStageA : TrovikSubStage
{
    private const float FadeSeconds = 0.5f, SettleSeconds = 1, MoveSeconds = 1;

    /// <summary>The column.</summary>
    public Node addition = null!;

    /// <summary>Where it glides with all its numbers, before it is spoken of.</summary>
    public Vector2? outroMovePos;

    /// <summary>The task; then what is said when the numbers stand in their places.</summary>
    public string introNarration2 = "", outroNarration = "";

    /// <summary>The signs between the numbers, which aren't needed any more then.</summary>
    public IReadOnlyList<Node> horizontalSymbol = [];

    public IReadOnlyList<TrovikNumberDragBox> numberDragBoxes = [];

    protected internal override async Task Play()
    {
        foreach (var card in numberDragBoxes)
        {
            card.Dropped += Judge;
            card.Settled += () => SoundLoader.PlayFromKey(TrovikMathOperationCommonSound.mn618_cutobject_1);
        }
        Stage.GiveTask(introNarration2);
        Stage.ShowTheWay();
        await Wait.Until(() => numberDragBoxes.All(static card => card.Place is not null), Lifetime.Token);
        Stage.CloseTurn();
        await Stage.Rest(1);
        foreach (var card in numberDragBoxes)
            card.Node.SetParent(addition);
        foreach (var sign in horizontalSymbol)
            sign.ExFadeActive(false, FadeSeconds);
        if (outroMovePos is { } place)
            await addition.MoveTo(place, MoveSeconds).Finished(Lifetime.Token);
        await Say(outroNarration);
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            Stage.Hit();
            Stage.Celebrate(drop.Place!.Node);
            if (numberDragBoxes.Any(card => card != drop.Piece && card.Place is null))
                Settle().Forget();
            return;
        }
        SoundLoader.PlayFromKey(TrovikMathOperationCommonSound.c0162_13_spring);
        Stage.MissAndHelp();
        if (drop.Place is { } place)
            SoundLoader.PlayFromKey(ReasonFor(drop.Piece, place));
    }

    /// <summary>One number moves at a time.</summary>
    private async Task Settle()
    {
        Stage.CloseTurn();
        await Stage.Rest(SettleSeconds);
        Stage.ReopenTurn();
    }

    /// <summary>Many know that something comes under the line, and lay a number there; others begin each number on the left.</summary>
    private string ReasonFor(LoosePiece card, DropPlace place)
    {
        var column = addition.Find<ColumnFormula>()!;
        return column.Answers.Any(answer => answer.Node == place.Node) ? TrovikMathOperationCommonSound.AboveTheLine
            : column.Gaps.Contains(place) && card is TrovikNumberDragBox { Text.Length: 1 } ? TrovikMathOperationCommonSound.NoTens
            : TrovikMathOperationCommonSound.FirstAtTheTop;
    }
}
