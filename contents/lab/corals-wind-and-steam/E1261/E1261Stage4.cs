namespace Tovana.Contents.Exp.E1261;

/// <summary>The child gives each turtle a cape, and then an instrument: any fits any turtle.</summary>
public sealed class E1261Stage4 : StageBase, IShowsOnCard
{
    private const float EquipSeconds = 0.5f, GreetSeconds = 2, SlideSeconds = 0.5f, ShowSeconds = 0.75f, RestSeconds = 1, Below = 700, ReadySeconds = 2, PlaySeconds = 3, ClearSeconds = 2, InstrumentSize = 170;
    private const int Order = 60;

    public IReadOnlyList<E1261Turtle> turtleList = [];
    public SkeletonRenderer bimo = null!;

    /// <summary>Where the capes lie, and the tray with the instruments.</summary>
    public Node capeButton = null!, instrumentButtonRoot = null!;
    public ParticleSystem clearEffect = null!, notes = null!;

    Node IShowsOnCard.OnCard => turtleList[1].Node;

    bool IShowsOnCard.IsWorthShowing => turtleList.All(static turtle => turtle.HasInstrument);

    protected override void OnCreate()
    {
        instrumentButtonRoot.LocalPosition -= new Vector3(0, Below, 0);
        foreach (var turtle in turtleList)
            turtle.Place.Received += drop =>
            {
                if (!drop.IsRight)
                    Refuse(turtle);
            };
    }

    protected override async Task Run()
    {
        SoundLoader.PlayBgm(E1261_SoundKey.BGM003);
        await GiveCapes();
        await Pause(EquipSeconds);
        foreach (var turtle in turtleList)
            turtle.Greet();
        bimo.State.PlayOnce("clap");
        SoundLoader.PlaySfxFromKey(E1261_SoundKey.Greeting);
        await Pause(GreetSeconds);
        await Say(E1261_SoundKey.Bimo5);
        capeButton.ExFadeActive(false, SlideSeconds);
        await Pause(RestSeconds);
        await GiveInstruments();
        await PlayTogether();
        CompleteStage();
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        if (turtleList.FirstOrDefault(static turtle => turtle.Waits) is { } turtle)
        {
            turtle.Ask();
            await Remind(turtle.Wish, token);
        }
        await ShowNextMove(token);
    }

    private async Task GiveCapes()
    {
        for (var i = 0; i < turtleList.Count; i++)
        {
            var cape = Offer(capeButton, BandTurtles.Cape, default, 180);
            BrightEdge.Add(cape.Node);
            if (i == 0)
            {
                GiveTask(E1261_SoundKey.Bimo4);
                ShowHow();
            }
            else
            {
                ReopenTurn();
            }
            await Give(cape, static turtle => turtle.EquipCape());
        }
        await SoundLoader.Quiet(Visit);
    }

    private async Task GiveInstruments()
    {
        foreach (var turtle in turtleList)
            turtle.GetsInstruments = true;
        var instruments = Game.Random.Shuffle(BandInstrument.All).Zip(Arrange.Row(turtleList.Count, 260), (type, at) => (Type: type, Piece: Offer(instrumentButtonRoot, type.Look, at, InstrumentSize))).ToList();
        SoundLoader.PlaySfxFromKey(E1261_SoundKey.MapTile);
        instrumentButtonRoot.MoveLocalYTo(instrumentButtonRoot.LocalPosition.Y + Below, SlideSeconds).Ease(Ease.OutBack);
        GiveTask(E1261_SoundKey.Con1);
        ShowStep(async token =>
        {
            await Wait.Seconds(SlideSeconds, token);
            // With capes it was the first turtle.
            await HandGuideUtils.Drag(shareData!.HandGuide, instruments[1].Piece.Node.ExGetSeenMiddle(), turtleList[1].Node.ExGetSeenMiddle(), ShowSeconds)!.SequenceToUniTask(token);
        });
        while (instruments.Count > 0)
        {
            await Wait.Until(() => instruments.Any(static one => one.Piece.Place is not null), Visit);
            var given = instruments.First(static one => one.Piece.Place is not null);
            instruments.Remove(given);
            // The next one can be given at once.
            var thanks = Give(given.Piece, turtle => turtle.EquipInstrument(given.Type), goesOn: instruments.Count > 0);
            if (instruments.Count == 0)
                await thanks;
            else
                thanks.Forget();
        }
        instrumentButtonRoot.MoveLocalYTo(instrumentButtonRoot.LocalPosition.Y - Below, SlideSeconds).Ease(Ease.InBack);
        SoundLoader.StopBGM(ReadySeconds);
        await Task.WhenAll(SoundLoader.Quiet(Visit), Pause(ReadySeconds));
    }

    private static LoosePiece Offer(Node tray, Picture look, Vector2 at, float height)
    {
        var node = tray.Picture(look, at, height, Order).Node;
        node.Area(new(MathF.Max(height, 180)));
        node.PopUp();
        var piece = node.Add<LoosePiece>();
        piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E1261_SoundKey.SelectTouch);
        piece.Slipped += static _ => SoundLoader.PlaySfxFromKey(E1261_SoundKey.Reset);
        return piece;
    }

    /// <summary>Waits until a turtle has it, and lets the child go on while that one says thank you.</summary>
    private async Task Give(LoosePiece piece, Func<E1261Turtle, string> equip, bool goesOn = false)
    {
        await Wait.Until(() => piece.Place is not null, Visit);
        if (!goesOn)
            CloseTurn();
        Hit();
        var turtle = turtleList.First(turtle => turtle.Place == piece.Place);
        piece.Leave();
        piece.Node.Destroy();
        var thanks = equip(turtle);
        await Pause(EquipSeconds);
        SoundLoader.PlayFromKey(thanks);
    }

    /// <summary>Any fits any turtle, so a second one is no mistake.</summary>
    private void Refuse(E1261Turtle turtle)
    {
        SoundLoader.PlaySfxFromKey(E1261_SoundKey.Reset);
        turtle.Refuse();
        CloseTurn();
        Reply(() => Say(turtle.Refusal)).Forget();
    }

    private async Task PlayTogether()
    {
        SoundLoader.PlayBgm(E1261_SoundKey.Harmony, fadeOutInDuration: 0);
        foreach (var turtle in turtleList)
            turtle.Play();
        bimo.State.Set(0, "dance", loop: true);
        notes.PlayOnce(seconds: PlaySeconds + ClearSeconds);
        await Pause(PlaySeconds);
        SoundLoader.PlaySfxFromKey(E1261_SoundKey.GameClear);
        clearEffect.PlayOnce();
        await Pause(ClearSeconds);
        await Say(E1261_SoundKey.Con2);
    }
}
