namespace Tovana.Contents.Math.MO512.Script;

/// <summary>Five ants come home in the evening. Three go in, the others stay out a little longer.</summary>
public sealed class MO512_Intro : AskingStage
{
    private const float FarAway = 1500, WalkSeconds = 2, SecondsApart = 0.25f;
    private const int GoIn = 3, Steps = 5;

    private CancellationTokenSource? _untilEnd;
    public SkeletonRenderer[] ants = [];

    /// <summary>How many live here.</summary>
    public Node targetNum = null!;

    /// <summary>Told when it is over, or was skipped.</summary>
    public event Action? Ended;

    public void End()
    {
        if (IsCompleted)
            return;
        // While the cover closes over a story that was skipped, nobody goes on talking.
        _untilEnd?.Cancel();
        Ended?.Invoke();
        CompleteStage();
    }

    protected override Task Run() => PlayUntil(ComeHome, (_untilEnd = CancellationTokenSource.CreateLinkedTokenSource(Visit)).Token);

    private async Task ComeHome()
    {
        foreach (var ant in ants)
        {
            ant.Node.LocalScale = new(-1, 1, 1);
            ant.State.Set(0, "walk", loop: true);
            ant.Node.MoveBy(new(-FarAway, 0), WalkSeconds).Ease(Ease.Linear);
        }
        await Task.WhenAll(Step(), Say(MO512_SoundKey.kr_m_na_333));
        foreach (var ant in ants)
            ant.State.Set(0, "idle", loop: true);
        await CountAloud(ants.Select(static ant => ant.Node));
        PopUp(targetNum);
        var walks = ants.Take(GoIn).Select((ant, i) => AntWalk.Go(ant, [.. AntHill.Tunnel, AntHill.Place(AntHill.Places - 1 - i)], i * SecondsApart, Visit));
        await Task.WhenAll([Tell(), .. walks]);
        End();
    }

    /// <summary>One hears them as long as they walk.</summary>
    private async Task Step()
    {
        for (var i = 0; i < Steps; i++)
        {
            SoundLoader.PlaySfxFromKey(MO512_SoundKey.mo440_03_footstepsingle);
            await Pause(WalkSeconds / Steps);
        }
    }

    private async Task Tell()
    {
        await Say(MO512_SoundKey.kr_m_na_334_1);
        await Say(MO512_SoundKey.kr_m_fema_48);
        await Say(MO512_SoundKey.StayOut);
    }

    protected override void OnCreate()
    {
        targetNum.IsSwitchedOn = false;
        foreach (var ant in ants)
            ant.Node.LocalPosition += new Vector3(FarAway, 0, 0);
    }
}
