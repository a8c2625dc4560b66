namespace Tovana.Contents.Math.MM528.Scripts;

/// <summary>In December there is a tree, too. All that hung on it falls down, and the child hangs it up again.</summary>
public sealed class MM528_TreeStage : MM528_Stage
{
    /// <summary>The page with the tree.</summary>
    public Node quizPanel = null!;

    public LoosePiece[] dragItemList = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        quizPanel.IsSwitchedOn = false;
        foreach (var piece in dragItemList)
            piece.Dropped += Judge;
    }

    protected override async Task GoOn()
    {
        PopUp(quizPanel);
        SoundLoader.PlaySfxFromKey(MM528_SoundKey.boom);
        ((MM528_ShareData)shareData!).boomParticle.PlayOnce(quizPanel.Position);
        friend.State.PlayOnce("surprise");
        await Say(MM528_SoundKey.narr_33);
        await Ask(MM528_SoundKey.narr_34);
        await Wait.Until(() => Array.TrueForAll(dragItemList, static piece => piece.Place is not null), Visit);
        CloseTurn();
        await Say(MM528_SoundKey.narr_35);
    }

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            Hit();
            SoundLoader.PlaySfxFromKey(MM528_SoundKey.success);
            ((MM528_ShareData)shareData!).successParticle.PlayOnce(drop.Place!.Node.Position);
        }
        else if (drop.Place is not null)
            MissAndHelp(MM528_SoundKey.fail, friend);
    }
}
