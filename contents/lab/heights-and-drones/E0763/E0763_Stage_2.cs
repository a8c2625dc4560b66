namespace Tovana.Contents.Exp.E0763;

/// <summary>The child hangs the box on the hook of the drone, which flies off with it.</summary>
public sealed class E0763_Stage_2 : FennikExpStage, IShowsOnCard
{
    private const float BobSeconds = 0.5f, Bob = 15, SinkSeconds = 0.5f, Sink = 40, LeaveSeconds = 2, ArriveSeconds = 2.5f;

    /// <summary>Straight up, until the box is out of sight too.</summary>
    private static readonly Vector2 s_away = new(0, 1100);

    /// <summary>Out of the sky, seen from the box.</summary>
    private static readonly Vector3 s_from = new(-300, 800, 0);

    public DropPlace colliderTrigger = null!;
    public SkeletonRenderer dron = null!, miniAnim = null!;
    public ParticleSystem clearEffect = null!;
    public PlavoExpEmoticonSelection smileButton = null!;

    private bool _isAway;

    Node IShowsOnCard.OnCard => dron.Node;
    bool IShowsOnCard.IsWorthShowing => !colliderTrigger.IsFree && !_isAway;

    protected override void OnCreate() => dron.Node.Position += s_from;

    protected override async Task Run()
    {
        SoundLoader.PlaySfxFromKey(E0763_SoundKey.drone);
        miniAnim.LookAt(dron.Node);
        await dron.Node.MoveBy(-s_from.AsVector2(), ArriveSeconds).Ease(Ease.OutCubic).Finished(Visit);
        miniAnim.LookAt(null);
        GiveTask(E0763_SoundKey.HookItOn);
        ShowNextMove(Visit).Forget();
        await Wait.While(() => colliderTrigger.IsFree, Visit);
        CloseTurn();
        Hit();
        miniAnim.State.PlayOnce("correct");
        await FlyOff();
        expShare.SetNextStageProgress();
        await PlayVideo_1(ParcelStory.IsOnItsWay);
        await smileButton.Ask(E0763_SoundKey.HowIsIt, Visit);
        await PlayVideo_1(ParcelStory.IsLost);
        CompleteStage();
    }

    /// <summary>It feels how heavy the box is, and then it rises.</summary>
    private async Task FlyOff()
    {
        var at = dron.Node.Position;
        await Task.WhenAll(dron.Node.MoveBy(new(0, -Bob), BobSeconds).Ease(Ease.InOutSine).BackAndForth(4).Finished(Visit), Say(E0763_SoundKey.bi_22));
        _isAway = true;
        SoundLoader.PlaySfxFromKey(E0763_SoundKey.mn509clear);
        clearEffect.PlayOnce(at);
        SoundLoader.PlaySfxFromKey(E0763_SoundKey.drone);
        await dron.Node.MoveBy(new(0, -Sink), SinkSeconds).Ease(Ease.InOutSine).Finished(Visit);
        await dron.Node.MoveBy(s_away, LeaveSeconds).Ease(Ease.InCubic).Finished(Visit);
    }
}
