namespace Tovana.Contents.Exp.E0663;

/// <summary>The child sticks corals and shells onto the new home, and says itself when it is done.</summary>
public sealed class E0663Stage10 : StageBase, IKnowsNextMoves
{
    private const float GoSeconds = 0.5f, LookSeconds = 1, CheerSeconds = 5, ComeSeconds = 1, Below = 400;

    public ClayHome home = null!;
    public DecorTray tray = null!;
    public Node confirmButton = null!;
    public SkeletonRenderer bimo = null!;
    public E0663QuizItem neighbor = null!;
    public ParticleSystem clearEffect = null!;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } && !tray.OnThing.Any()
        ? tray.Offered.Take(1).Select(piece => new Move.Drag(piece.Node, () => home.Node.Position)) : [];

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E0663_SoundKey.BGM007);
        var onHome = 0;
        tray.Stuck += _ =>
        {
            onHome = tray.OnThing.Count();
            Hit();
            ShowButton();
        };
        tray.Fell += () =>
        {
            CloseFor(tray.fallSeconds).Forget();
            // Whoever takes something off wants it to fall.
            if (onHome == tray.OnThing.Count())
                SoundLoader.PlayFromKeyIfNonePlaying(E0663_SoundKey.OnlyOnHome);
            onHome = tray.OnThing.Count();
            ShowButton();
        };
        WhenTapped(neighbor.Node, neighbor.ItemClick);
        GiveTask(E0663_SoundKey.Narration9);
        await Touch(confirmButton);
        SoundLoader.PlaySfxFromKey(E0663_SoundKey.SelectTouch);
        home.Finish([.. tray.OnThing], tray.size);
        confirmButton.ScaleTo(0, GoSeconds).Ease(Ease.InBack);
        tray.Node.MoveLocalYTo(tray.Node.LocalPosition.Y - Below, GoSeconds).Ease(Ease.InBack).OnComplete(() => tray.Node.IsSwitchedOn = false);
        await Pause(LookSeconds);
        SoundLoader.PlaySfxFromKey(E0663_SoundKey.GameClear);
        clearEffect.PlayOnce(home.Node.Position);
        bimo.State.Set(0, "clap", loop: true);
        await Task.WhenAll(Say(E0663_SoundKey.MadeHome), Pause(CheerSeconds));
        SoundLoader.StopBGM();
        CompleteStage();
    }

    protected override void OnCreate() => confirmButton.IsSwitchedOn = confirmButton.Get<Collider>()!.Enabled = false;

    /// <summary>The home outlives the stage, and is seen from here on. The pieces still come while the cover opens.</summary>
    protected override void OnEnable()
    {
        home.Node.IsSwitchedOn = true;
        foreach (var piece in tray.Offered)
            piece.Node.PopUp(ComeSeconds);
    }

    protected override void OnDisable()
    {
        if (home.IsAlive)
            home.Node.IsSwitchedOn = false;
    }

    /// <summary>Nobody can be done before anything is there.</summary>
    private void ShowButton()
    {
        var (isAny, touch) = (tray.OnThing.Any(), confirmButton.Get<Collider>()!);
        if (isAny == touch.Enabled)
            return;
        touch.Enabled = isAny;
        if (isAny)
            Exp_TweenAni.ObjectShowTween(confirmButton);
        else
            Exp_TweenAni.ObjectHideTween(confirmButton);
    }
}
