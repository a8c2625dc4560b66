namespace Tovana.Contents.Exp.E1361;

/// <summary>The child finds one of the poles on the globe.</summary>
public abstract class E1361_EarthPart : FennikExpStage
{
    private const float ShowSeconds = 0.9f;

    public Earth earth = null!;

    /// <summary>Who asks.</summary>
    public SkeletonRenderer dodu = null!;

    /// <summary>It blinks around the pole that is looked for.</summary>
    private Node? _edge;

    /// <summary>The pole that is looked for, and the keys of the question and of what is said to whoever touches the other one.</summary>
    protected abstract Node Pole { get; }
    protected abstract string Task { get; }
    protected abstract string OtherPole { get; }

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        if (!SoundManager.Instance.IsPlayingBGM)
            SoundLoader.PlayBgm(E1361_SoundKey.BGM003);
        dodu.State.PlayOnce("talk");
        SoundLoader.PlayFromKey(Task);
        if (RepeatsExample)
            Blink();
        await Find([earth.NorthPole, earth.SouthPole], right: Pole, why: OtherPole, task: Task);
        _edge?.Destroy();
        SoundLoader.PlaySfxFromKey(E1361_SoundKey.pop);
        Pole.Pulse(1.25f, 0.6f);
        dodu.State.Set(0, "cheer", loop: true);
        await Pause(ShowSeconds);
        CompleteStage();
    }

    /// <summary>Whoever waits is shown where the pole is.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        Blink();
        await ShowNextMove(token);
    }

    private void Blink() => _edge ??= earth.BlinkAround(Pole);
}
