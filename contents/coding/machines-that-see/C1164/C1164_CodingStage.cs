namespace Tovana.Contents.Coding.C1164;

/// <summary>The child writes a dance of its own, and everybody on the beach dances it. No dance is wrong.</summary>
public sealed class C1164_CodingStage : PlavoCodingPrograming_Stage
{
    private const string Idle = "idle";

    public IReadOnlyList<SkeletonRenderer> dancers = [];

    private bool _hasDanced;

    /// <summary>What everybody does.</summary>
    private string _move = Idle;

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
        if (_hasDanced)
            return;
        _hasDanced = true;
        GiveTask(C1164_SoundKey.OnceMore);
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        await EnterCommandBlock(block, Dance(DanceLesson.Of((DanceMove)block.Command).Animation), run);
        if (isLast)
            Dance(Idle);
        return true;
    }

    protected override void OnRetryButtonClick()
    {
        base.OnRetryButtonClick();
        Dance(Idle);
    }

    protected override void OnConfirmButtonClick()
    {
        // A dance goes on until the end.
        if (_move != Idle)
            foreach (var state in dancers.Select(static dancer => dancer.State))
            {
                var at = state.Current() is { } current && current.Name == _move ? current.TrackTime : 0;
                state.Set(0, _move, loop: true).TrackTime = at;
            }
        base.OnConfirmButtonClick();
    }

    /// <summary>No photo is taken of the party.</summary>
    protected override Task CompleteRoutine()
    {
        CompleteStage();
        return Task.CompletedTask;
    }

    /// <summary>Each dances it once. Tells how long the first one takes.</summary>
    private float Dance(string animation)
    {
        _move = animation;
        return dancers.Select(dancer => dancer.State.PlayOnce(animation).Duration).ToArray()[0];
    }
}
