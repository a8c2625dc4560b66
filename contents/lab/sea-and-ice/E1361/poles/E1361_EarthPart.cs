namespace Tovana.Contents.Exp.E1361;

/// <summary>The child finds one of the poles on the globe.</summary>
public abstract class E1361_EarthPart : FennikExpStage
{
    private const float MusicSeconds = 1;

    /// <summary>So long before the end of the question the pole begins to blink.</summary>
    private const float BeforeEnd = 2;

    private bool _isFound;

    public Earth earth = null!;

    /// <summary>Who asks.</summary>
    public SkeletonRenderer dodu = null!;

    /// <summary>It blinks around the pole that is looked for.</summary>
    private Node? _edge;

    /// <summary>The pole that is looked for, and the key of the question.</summary>
    protected abstract Node Pole { get; }
    protected abstract string Task { get; }

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        if (!SoundManager.Instance.IsPlayingBGM)
            SoundLoader.PlayBgm(E1361_SoundKey.BGM003);
        await Pause(MusicSeconds);
        dodu.State.PlayOnce("talk");
        var length = SoundLoader.PlayFromKey(Task);
        BlinkIn(RepeatsExample ? 0 : length - BeforeEnd).Forget();
        await Touch(Pole, Task);
        _isFound = true;
        _edge?.Destroy();
        SoundLoader.PlaySfxFromKey(E1361_SoundKey.pop);
        Pole.Pulse(1.25f, 0.6f);
        dodu.State.Set(0, "cheer", loop: true);
        CompleteStage();
    }

    /// <summary>Whoever waits is shown the pole by the hand, too.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        await ShowNextMove(token);
    }

    private async Task BlinkIn(float seconds)
    {
        await Pause(seconds);
        if (!_isFound)
            Blink();
    }

    private void Blink() => _edge ??= earth.BlinkAround(Pole);
}
