namespace Tovana.Contents.Exp.E0761;

/// <summary>The child wipes snow off the picture of a call, until it sees who has called.</summary>
public sealed class E0761_Stage_2 : FennikExpStage, IShowsOnCard
{
    private const float BackSeconds = 1.4f;

    public PaintSurface snowImage = null!;

    /// <summary>So near to the phone at first that one sees only an eye through a hole in the snow.</summary>
    public SkeletonRenderer goat = null!;
    public ParticleSystem particle = null!;

    private Noise _draw = null!;
    private bool _isSeen;

    Node IShowsOnCard.OnCard => goat.Node;
    bool IShowsOnCard.IsWorthShowing => _isSeen;

    /// <summary>Where some snow is gone, one sees more than an eye.</summary>
    protected override bool IsBegun => snowImage.IsPainted;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E0761_SoundKey.BGM001);
        GiveTask(E0761_SoundKey.WhoIsThat);
        ShowNextMove(Visit).Forget();
        // Whoever still wipes sees who it is when it lets go.
        await Wait.Until(() => snowImage.IsFinished && !Game.Input.IsDown(), Visit);
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(E0761_SoundKey.smalldown);
        await StepBack();
        goat.State.PlayOnce("greeting");
        _isSeen = true;
        await Say(E0761_SoundKey.bi_05);
        await Pause(1);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        _draw = Node.Add<Noise>();
        snowImage.IsPainting.Subscribe(isWiping =>
        {
            if (isWiping)
            {
                particle.Play();
                _draw.Begin(E0761_SoundKey.draw);
            }
            else
            {
                particle.Stop();
                _draw.Fade(Lifetime.Token).Quietly();
            }
        }).AddTo(this);
    }

    /// <summary>Now one sees all of it, and where it stands.</summary>
    private async Task StepBack()
    {
        goat.State.Set(0, "walk", loop: true);
        goat.Node.MoveTo(new Vector3(CallPicture.Far, 0), BackSeconds).Ease(Ease.InOutSine);
        await goat.Node.ScaleTo(CallPicture.FarSize / CallPicture.NearSize, BackSeconds).Ease(Ease.InOutSine).Finished(Visit);
    }
}
