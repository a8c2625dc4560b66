namespace Tovana.Contents.Exp.E1761;

/// <summary>On a map of the world one sees whale sharks swim, then where each is, and how they gather when the sea gets warm.</summary>
public sealed class E1761_WorldRadar : FennikExpStage
{
    /// <summary>So far beside the middle the buttons are when there are two.</summary>
    public const float Aside = 130;

    private const float ZoomSeconds = 1, SlideSeconds = 0.5f, Warmer = 0.1f, WarmEnough = 0.9f, BreathSeconds = 0.5f;

    /// <summary>The button of what isn't shown.</summary>
    private static readonly Color s_unchosen = Color.White.WithAlpha(0.5f);

    /// <summary>The button that shows them on their ways, and the one that shows where they are.</summary>
    public FilmButton moveButton = null!, positionButton = null!, closerButton = null!;

    /// <summary>The first button as it stays beside the second one.</summary>
    public Node pressedButton = null!;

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

    /// <summary>Whether one sees dots, or whale sharks; null for neither.</summary>
    private bool? _isDot;

    private Task _told = Task.CompletedTask;

    protected override void OnCreate()
    {
        (tempView.IsSwitchedOn, pressedButton.IsSwitchedOn, warmth.Color) = (false, false, Color.White.WithAlpha(0));
        foreach (var (view, isDot) in new[] { (moveView, false), (positionView, true) })
            WhenTapped(view, () =>
            {
                SoundLoader.PlaySfxFromKey(E1761_SoundKey.c0262_01_waterpop);
                Look(_isDot == isDot ? null : isDot);
            });
        tempSlider.OnProgress += Warm;
        tempSlider.OnReach(Warmer, () => _told = TellOfWarmth());
        tempSlider.OnReach(WarmEnough, () => _isWarm = true);
    }

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E1761_SoundKey.BGM001);
        await moveButton.Press(E1761_SoundKey.kr_E1761_pong_01, Visit);
        pressedButton.IsSwitchedOn = true;
        foreach (var one in whaleSharks)
            one.Swim();
        SoundLoader.PlaySfxFromKey(E1761_SoundKey.swim);
        await Say(E1761_SoundKey.kr_E1761_pong_02);
        await pressedButton.MoveLocalXTo(-Aside, SlideSeconds).Finished(Visit);
        await positionButton.Press(E1761_SoundKey.dots, Visit);
        foreach (var one in whaleSharks)
        {
            one.ShowDot();
            SoundLoader.PlaySfxFromKey(E1761_SoundKey.blip);
            await Pause(0.15f);
        }
        await Say(E1761_SoundKey.kr_E1761_pong_03);
        (tempView.IsSwitchedOn, pressedButton.IsSwitchedOn) = (true, false);
        Look(isDot: true);
        tempView.PopUp();
        GiveTask(E1761_SoundKey.sun);
        ShowHow();
        await Wait.Until(() => _isWarm, Visit);
        await _told;
        CloseTurn();
        Hit();
        await closerButton.Press(E1761_SoundKey.closer, Visit);
        tempView.IsSwitchedOn = false;
        Look(isDot: true);
        world.ScaleTo(WhaleSharkStory.Nearness, ZoomSeconds);
        await world.MoveLocalTo(-WhaleSharkStory.Nearness * WhaleSharkStory.Closer, ZoomSeconds).Finished(Visit);
        await PlayVideo_1(WhaleSharkStory.MeetsOthers, isPlayBgm: true);
        SoundLoader.StopBGM();
        CompleteStage();
    }

    /// <summary>However quickly the child warms the sea, it hears all of it.</summary>
    private async Task TellOfWarmth()
    {
        await Say(E1761_SoundKey.kr_E1761_ppi_01);
        await Pause(BreathSeconds);
        await Say(E1761_SoundKey.kr_E1761_pong_04);
        await Pause(BreathSeconds);
        await Say(E1761_SoundKey.kr_E1761_bi_05);
    }

    private void Look(bool? isDot)
    {
        _isDot = isDot;
        (moveView.Get<SpriteRenderer>()!.Color, positionView.Get<SpriteRenderer>()!.Color) = (isDot == false ? Color.White : s_unchosen, isDot == true ? Color.White : s_unchosen);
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
