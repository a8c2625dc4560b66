namespace Tovana.Contents.Math.MM527.Scripts;

/// <summary>The whole year at a glance; three months are missing, and the child brings them back.</summary>
public sealed class MM527_StageDrag : CustomShareDataStage<MM527_ShareData>
{
    public SkeletonRenderer vezez = null!;

    /// <summary>The places of all months.</summary>
    public List<DropPlace> year = [];

    /// <summary>The missing months, and which month each of them is.</summary>
    public List<(LoosePiece Card, Month Month)> quizDragItemList = [];

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        TellAndAsk(MM527_SoundKey.narr_54, MM527_SoundKey.narr_55);
        var filled = Fill(year, placed: Name, why: static _ => MM527_SoundKey.NotThere, react: Refuse, task: MM527_SoundKey.narr_55);
        // So far everything was touched, and nothing carried.
        ShowHow(alsoWhich: true);
        await filled;
        vezez.State.Set(0, "clear", loop: true);
        await Say(MM527_SoundKey.narr_63);
        customShareData.stageClearParticle.PlayOnce();
        await CompleteStage(MM527_SoundKey.stageClear);
    }

    private Task Name(Drop drop)
    {
        SoundLoader.PlaySfxFromKey(MM527_SoundKey.success);
        vezez.State.PlayOnce("correct");
        customShareData.successParticle.PlayOnce(drop.Place!.Node.Position);
        return Say(MM527_SoundKey.Name(quizDragItemList.Find(item => item.Card == drop.Piece).Month));
    }

    private void Refuse(Node card)
    {
        card.ShakeTurn(8);
        SoundLoader.PlaySfxFromKey(MM527_SoundKey.fail);
        vezez.State.PlayOnce("wrong");
    }
}
