namespace Tovana.Contents.Math.MM527.Scripts;

/// <summary>The whole year at a glance; three months are missing, and the child brings them back.</summary>
public sealed class MM527_StageDrag : AskingStage
{
    public SkeletonRenderer vezez = null!;

    /// <summary>The missing months, and which month each of them is.</summary>
    public List<(LoosePiece Card, Month Month)> quizDragItemList = [];

    protected override async Task Run()
    {
        Interact!.CanInteract = false;
        foreach (var (card, month) in quizDragItemList)
            card.Dropped += drop => Judge(drop, month).Forget();
        await Say(MM527_SoundKey.narr_54);
        task = MM527_SoundKey.narr_55;
        await Say(task);
        OpenTurn();
    }

    private async Task Judge(Drop drop, Month month)
    {
        if (!drop.IsRight)
        {
            drop.Piece.Node.ShakeTurn(8);
            MissAndHelp(MM527_SoundKey.fail, vezez);
            return;
        }
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(MM527_SoundKey.success);
        vezez.State.PlayOnce("correct");
        ((MM527_ShareData)shareData!).successParticle.PlayOnce(drop.Place!.Node.Position);
        await Say(MM527_SoundKey.Name(month));
        if (quizDragItemList.Exists(static item => item.Card.Place is null))
        {
            ReopenTurn();
            return;
        }
        vezez.State.Set(0, "clear", loop: true);
        await Say(MM527_SoundKey.narr_63);
        await Say(MM527_SoundKey.stageClear);
        CompleteStage();
    }
}
