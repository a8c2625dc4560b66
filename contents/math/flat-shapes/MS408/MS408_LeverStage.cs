/*
 * Run only gives the task and returns; everything after that is driven by the levers, whose
 * finished lines each start Finish. The levers may be done in any order, and whichever comes last
 * closes the stage.
 */
namespace Tovana.Contents.Math.MS408;

/// <summary>Three machines wait for somebody who turns their handles, each once all the way round.</summary>
public sealed class MS408_LeverStage : StageBase
{
    public List<MS408_Lever> levers = [];

    protected override bool RingsAtEnd => true;

    protected override Task Run()
    {
        GiveTask(MS408_SoundKey.kr_ms408_na4_06);
        ShowHow();
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        foreach (var lever in levers)
        {
            lever.DrawLine.Sing(RisingNotes.Scale);
            lever.DrawLine.AsksToGoAround();
            lever.DrawLine.AsksToGoOn(this, OnNoReactionGuideStart);
            lever.DrawLine.OnAllGeometryFinish += () => Finish(lever).Forget();
        }
    }

    private async Task Finish(MS408_Lever lever)
    {
        Hit();
        CloseTurn();
        SoundLoader.PlaySfxFromKey(MS408_SoundKey.ls402_04_bubblesuccess);
        Burst(lever.Product);
        // The lever just done must already count as finished here. With three levers the first two
        // take this branch, and the third goes on to the explanation.
        if (!levers.TrueForAll(static lever => lever.DrawLine.IsFinished))
        {
            // Not awaited, so that the product jumps while its line is spoken.
            lever.Celebrate().Forget();
            await GoOn(() => Say(lever.Line));
            return;
        }
        // What the last one has made is named with the others.
        await lever.Celebrate();
        await Explain(MS408_SoundKey.kr_ms408_na4_07, levers.ConvertAll(static lever => lever.Product));
        await CompleteStage(MS408_SoundKey.mo617_xylophone_2);
    }
}
