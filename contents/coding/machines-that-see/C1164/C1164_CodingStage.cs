namespace Tovana.Contents.Coding.C1164;

/// <summary>The child writes a dance of its own, and everybody on the beach dances it. No dance is wrong.</summary>
public sealed class C1164_CodingStage : PlavoCodingPrograming_Stage
{
    public IReadOnlyList<SkeletonRenderer> dancers = [];

    private bool _wasPhotoOffered;

    protected override bool SmokesWhenCleared => false;

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(C1164_SoundKey.BGM009, 2);
        await codingUIPanel.SetShowStateWidthTween(PlavoCodingUIPanel.EShowState.Show, PanelSeconds).Finished(Visit);
        GiveTask(C1164_SoundKey.kr_c1164_pk2_11);
        programingShareData.buttonClickInteract.CanInteract = true;
        // Whoever doesn't want to write a dance sees the others dance.
        Node.FindAbove<TickEntry>()!.OfferEnd(static () => { });
    }

    protected override async Task PlayScriptRoutine(CancellationToken run)
    {
        await base.PlayScriptRoutine(run);
        if (_wasPhotoOffered)
            return;
        _wasPhotoOffered = true;
        GiveTask(C1164_SoundKey.Photo);
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        await EnterCommandBlock(block, Dance(DanceLesson.Of((DanceMove)block.Command).Animation), run);
        if (isLast)
            Dance("idle");
        return true;
    }

    protected override void OnRetryButtonClick()
    {
        base.OnRetryButtonClick();
        Dance("idle");
    }

    /// <summary>The photo shows everybody dancing.</summary>
    protected override Task BeforePhoto()
    {
        Dance(DanceLesson.Of(DanceMove.Disco).Animation);
        return Task.CompletedTask;
    }

    /// <summary>Each dances it once. Tells when all have done so.</summary>
    private float Dance(string animation) => dancers.Max(dancer => dancer.State.PlayOnce(animation).Duration);
}
