namespace Tovana.Contents.Exp.E1761;

/// <summary>On a map of the world one sees whale sharks swim, then where each is, and how they gather when the sea gets warm.</summary>
public sealed class E1761_WorldRadar : FennikExpStage
{
    private const float ZoomSeconds = 1, FadeSeconds = 0.4f, WarmEnough = 0.9f;

    /// <summary>The button of what isn't shown.</summary>
    private static readonly Color s_unchosen = Color.White.WithAlpha(0.5f);

    /// <summary>The button that shows them on their ways, and the one that shows where they are.</summary>
    public FilmButton moveButton = null!, positionButton = null!, closerButton = null!;

    public IReadOnlyList<E1761_WorldWhaleShark> whaleSharks = [];

    /// <summary>The slider: the sun, which the child pulls along.</summary>
    public TraceInput tempSlider = null!;

    /// <summary>All that belongs to the slider.</summary>
    public Node tempView = null!;

    /// <summary>Beside the slider: whether one sees the whale sharks or their dots.</summary>
    public Node moveView = null!, positionView = null!;

    /// <summary>The warm part of the sea, and the whole map.</summary>
    public SpriteRenderer warmth = null!;
    public Node world = null!;

    private bool _isWarm;

    protected override void OnCreate()
    {
        (tempView.IsSwitchedOn, warmth.Color) = (false, Color.White.WithAlpha(0));
        foreach (var (view, isDot) in new[] { (moveView, false), (positionView, true) })
            WhenTapped(view, () =>
            {
                SoundLoader.PlaySfxFromKey(E1761_SoundKey.c0262_01_waterpop);
                Look(isDot);
            });
        tempSlider.OnProgress += Warm;
        tempSlider.OnReach(0.1f, static () => SoundLoader.PlayFromKeyIfNonePlaying(E1761_SoundKey.kr_E1761_ppi_01));
        // Whoever is quick needn't hear any more that it is cold.
        tempSlider.OnReach(0.6f, static () => SoundLoader.PlayFromKey(E1761_SoundKey.kr_E1761_pong_04));
        tempSlider.OnReach(WarmEnough, () => _isWarm = true);
    }

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E1761_SoundKey.BGM004);
        await moveButton.Press(E1761_SoundKey.kr_E1761_pong_01, Visit);
        foreach (var one in whaleSharks)
            one.Swim();
        SoundLoader.PlaySfxFromKey(E1761_SoundKey.swim);
        await Say(E1761_SoundKey.kr_E1761_pong_02);
        await positionButton.Press(E1761_SoundKey.dots, Visit);
        foreach (var one in whaleSharks)
        {
            one.ShowDot();
            SoundLoader.PlaySfxFromKey(E1761_SoundKey.blip);
            await Pause(0.15f);
        }
        await Say(E1761_SoundKey.kr_E1761_pong_03);
        tempView.IsSwitchedOn = true;
        Look(isDot: true);
        tempView.PopUp();
        GiveTask(E1761_SoundKey.sun);
        ShowHow();
        await Wait.Until(() => _isWarm, Visit);
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(E1761_SoundKey.found);
        await SoundLoader.Quiet(Visit);
        await Say(E1761_SoundKey.kr_E1761_bi_05);
        tempView.ExFadeActive(false, FadeSeconds);
        Look(isDot: true);
        await closerButton.Press(E1761_SoundKey.closer, Visit);
        world.ScaleTo(WhaleSharkStory.Nearness, ZoomSeconds);
        await world.MoveLocalTo(-WhaleSharkStory.Nearness * WhaleSharkStory.Closer, ZoomSeconds).Finished(Visit);
        await PlayVideo_1(WhaleSharkStory.MeetsOthers);
        CompleteStage();
    }

    private void Look(bool isDot)
    {
        (moveView.Get<SpriteRenderer>()!.Color, positionView.Get<SpriteRenderer>()!.Color) = isDot ? (s_unchosen, Color.White) : (Color.White, s_unchosen);
        foreach (var one in whaleSharks)
            one.Look(isDot);
    }

    private void Warm(float progress)
    {
        warmth.Color = Color.White.WithAlpha(progress);
        foreach (var one in whaleSharks)
            one.Gather(progress);
    }
}
