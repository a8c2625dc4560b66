namespace Tovana.Contents.Exp.E1163;

/// <summary>The child paints the car, and sticks things on it. An arrow leads from one to the other, or a stroke over what lies there, and the child says itself when it is done.</summary>
public sealed class E1163_Stage_2 : FennikExpStage, IKnowsNextMoves
{
    private const float CarSize = 1.16f, FilmSize = 0.8f, JoySeconds = 4;
    private const int CarOrder = 15;

    public CableCar car = null!;

    /// <summary>The rope from which it hangs.</summary>
    public Node cableRoot = null!;

    /// <summary>Takes no paint.</summary>
    public Node window = null!;

    /// <summary>Crayons; things to stick on.</summary>
    public Node draw = null!, attach = null!;
    public DecorTray tray = null!;

    /// <summary>Lead to the things, and back to the crayons.</summary>
    public Node next = null!, back = null!;
    public ShelfSwipe swipe = null!;

    public Node clearBtn = null!;
    public SkeletonRenderer bimo = null!;

    private bool _knowsStickers;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is not { CanInteractAndNotInteracting: true } ? []
        : draw.IsSwitchedOn ? car.Paint.IsPainted ? [new Move.Tap(next)] : []
        : tray.OnThing.Any() ? [new Move.Tap(clearBtn)]
        : [.. tray.Offered.Take(1).Select(piece => new Move.Drag(piece.Node, () => car.Middle))];

    protected override void OnCreate()
    {
        attach.IsSwitchedOn = clearBtn.IsSwitchedOn = back.IsSwitchedOn = false;
        WhenTapped(next, () => Turn(toStickers: true));
        WhenTapped(back, () => Turn(toStickers: false));
        swipe.Swiped += way =>
        {
            if (way > 0 == draw.IsSwitchedOn)
                Turn(toStickers: way > 0);
        };
        WhenTapped(clearBtn, () => End().Forget());
        OnlyShown.Add(window, E1163_SoundKey.StaysClear);
        car.Paint.Painted += _ => ShowClearButton();
        tray.Stuck += _ =>
        {
            bimo.State.PlayOnce("clap");
            ShowClearButton();
        };
        tray.Fell += static () => SoundLoader.PlayFromKeyIfNonePlaying(E1163_SoundKey.FellOff);
    }

    protected override void OnEnable() => car.HangOn(cableRoot, CarSize, CarOrder);

    public override void DeactivateStage()
    {
        car.Leave(Node);
        base.DeactivateStage();
    }

    protected override Task Run()
    {
        SoundLoader.PlayBgm(E1163_SoundKey.BGM003);
        bimo.State.PlayOnce("greeting");
        GiveTask(E1163_SoundKey.kr_E1163_bi_01);
        ShowHow();
        return Task.CompletedTask;
    }

    /// <summary>With the first stroke, or the first thing that sticks, the child may be done.</summary>
    private void ShowClearButton()
    {
        if (clearBtn.IsSwitchedOn || !IsAlive)
            return;
        Hit();
        clearBtn.IsSwitchedOn = true;
        clearBtn.PopUp();
    }

    private void Turn(bool toStickers)
    {
        SoundLoader.PlaySfxFromKey(E1163_SoundKey.Slide);
        (draw.IsSwitchedOn, window.IsSwitchedOn, next.IsSwitchedOn, attach.IsSwitchedOn, back.IsSwitchedOn) = (!toStickers, !toStickers, !toStickers, toStickers, toStickers);
        (toStickers ? attach : draw).PopUp();
        // What is stuck on brings the wall before the paint.
        car.Wall.Node.Get<Collider>()!.Enabled = toStickers;
        var task = toStickers ? E1163_SoundKey.kr_E1163_bi_02 : E1163_SoundKey.kr_E1163_bi_01;
        if (toStickers && !_knowsStickers)
            SoundLoader.PlayFromKey(task);
        _knowsStickers |= toStickers;
        OpenTurn(task);
    }

    private async Task End()
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(E1163_SoundKey.c0262_01_waterpop);
        foreach (var node in new[] { draw, window, attach, next, back, clearBtn })
            node.IsSwitchedOn = false;
        bimo.State.Set(0, "clap", loop: true);
        SoundLoader.PlaySfxFromKey(E1163_SoundKey.mn509_01_clear);
        Node.Effect(Particles.Confetti, order: 70).PlayOnce();
        await Task.WhenAll(Say(E1163_SoundKey.Beautiful), Pause(JoySeconds));
        expShare.SetNextStageProgress();
        await PlayVideo_1(UpTheMountain.ListensToBlocks, events: [new(UpTheMountain.ShowCar, () => car.HangOn(UpTheMountain.Hook(Node.OverFilm()), FilmSize, CarOrder))]);
        car.Leave(Node);
        CompleteStage();
    }
}
