namespace Tovana.Contents.Exp.E0162;

/// <summary>
/// The child tries out wheels for the big wagon: slices of oranges are squashed by papa bear, square ones only jolt, round ones roll.
/// </summary>
public sealed class E0162_2_Manager : FennikExpStage, IKnowsNextMoves, IShowsOnCard
{
    private const float Lifted = 70, LiftSeconds = 0.35f, LandSeconds = 0.5f, DropSeconds = 0.3f, SecondsToSee = 1.2f;
    private const float Jolt = 26, JoltSeconds = 0.8f, LastJoltSeconds = 1.6f, RollSeconds = 2.2f;
    private const float NearSize = 1.2f, NearSeconds = 1, BurstSeconds = 2, BeforeCards = 0.5f;
    private const int Jolts = 3;

    /// <summary>How far it rolls each time. After the first one all of it can still be seen.</summary>
    private static readonly float[] s_ways = [160, 800];

    /// <summary>What stays where it is when one comes nearer.</summary>
    private static readonly Vector2 s_focus = new(30, -230);

    /// <summary>All but the cards. One sees the wagon from near while there are wheels to choose.</summary>
    public Node expandRoot = null!;

    /// <summary>Its wheels are changed. Without any it lies on the ground, so much lower.</summary>
    public Ride wagonRoot = null!;
    public float lowered;

    public TrialCards buttons = null!;

    /// <summary>Papa bear, and where he comes to sit.</summary>
    public SleepingRider bearMoveButton = null!;
    public DropPlace bearDropButton = null!;

    /// <summary>The wagon as something to touch.</summary>
    public Node carMoveButton = null!;

    /// <summary>What becomes of orange wheels.</summary>
    public Node[] orangeAnims = [];
    public ParticleSystem orangeSplashAnim = null!, clearEffect = null!;

    /// <summary>Who has brought the wagon, and who pulls it.</summary>
    public SkeletonRenderer poAnim = null!, biAnim = null!;

    private float _ground;
    private bool _canMove, _hasBoarded;
    private int _moveCount;

    private enum Wheels
    {
        Orange,
        Square,
        Round,
    }

    /// <summary>It has to be pulled several times.</summary>
    protected override bool IsBegun => _canMove && _moveCount > 0;

    public E0162_2_Manager() => noReactionGuideInterval = Hesitation.Short;

    Node IShowsOnCard.OnCard => wagonRoot.Node;

    bool IShowsOnCard.IsWorthShowing => bearMoveButton.Place is not null;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _canMove && Interact is { CanInteractAndNotInteracting: true } ? [new Move.Tap(carMoveButton)] : [];

    protected override void OnCreate()
    {
        _ground = wagonRoot.Node.LocalPosition.Y;
        wagonRoot.PutOn(null);
        wagonRoot.Node.ExSetLocalPositionY(_ground - lowered);
        (bearMoveButton.Enabled, bearDropButton.TakesAlong, bearDropButton.Room) = (false, true, 0);
        foreach (var rest in orangeAnims)
            rest.IsSwitchedOn = false;
        var push = WhenTapped(carMoveButton, () => (_canMove, _moveCount) = (false, _moveCount + 1));
        push.ClickPredicate += (_, _) => _canMove;
        // Many pull it along themselves.
        carMoveButton.Add<DragEventObject>().OnEndDragEvent += (pointer, _) => push.OnPointerClick(pointer);
    }

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E0162_SoundKey.BGM001);
        var task = E0162_SoundKey.po_2;
        while (true)
        {
            ComeNear(NearSize, NearSeconds);
            await Pause(BeforeCards);
            (task == E0162_SoundKey.po_2 ? poAnim : biAnim).State.PlayOnce("talk");
            var wheels = (Wheels)await buttons.Choose(task, Visit);
            await Fit(wheels);
            await Board();
            if (wheels == Wheels.Round)
                break;
            await (wheels == Wheels.Orange ? Burst() : JoltInPlace());
            await StartOver();
            task = E0162_SoundKey.next_wheels;
        }
        await RollOff();
        await PlayVideo_1(WheelStory.OffTheyGo);
        CompleteStage();
    }

    private void ComeNear(float size, float seconds)
    {
        expandRoot.ScaleTo(size, seconds);
        expandRoot.MoveLocalTo(s_focus * (1 - size), seconds);
    }

    /// <summary>The wagon is lifted, and comes down on its wheels.</summary>
    private async Task Fit(Wheels wheels)
    {
        var wagon = wagonRoot.Node;
        await wagon.MoveLocalYTo(_ground + Lifted, LiftSeconds).Ease(Ease.OutQuad).Finished(Visit);
        wagonRoot.PutOn(wheels switch
        {
            Wheels.Orange => "orange",
            Wheels.Square => "square",
            _ => "round",
        });
        SoundLoader.PlaySfxFromKey(wheels == Wheels.Orange ? E0162_SoundKey.orange : E0162_SoundKey.wheel);
        ComeNear(1, LandSeconds);
        await wagon.MoveLocalYTo(_ground, LandSeconds).Ease(Ease.OutBounce).Finished(Visit);
    }

    /// <summary>The child carries papa bear onto the wagon. It is told once how.</summary>
    private async Task Board()
    {
        if (!_hasBoarded)
            SoundLoader.PlayFromKey(E0162_SoundKey.po_3);
        _hasBoarded = true;
        (bearMoveButton.Enabled, bearDropButton.Room) = (true, 1);
        LetTouch(true);
        OpenTurn(E0162_SoundKey.po_3);
        ShowHow(alsoWhich: true);
        await Wait.Until(() => bearMoveButton.Place is not null, Visit);
        CloseTurn();
        Hit();
        bearMoveButton.Enabled = false;
        LetTouch(false);
        SoundLoader.PlaySfxFromKey(E0162_SoundKey.onboard);
        wagonRoot.Node.PunchPlace(new(0, -14));
        await Pause(SecondsToSee);
    }

    /// <summary>Papa bear and his place on the wagon. Once he is up there, whoever touches him touches the wagon.</summary>
    private void LetTouch(bool isLoose)
    {
        foreach (var component in new Component[] { bearMoveButton, bearDropButton })
            component.Node.Get<Collider>()!.Enabled = isLoose;
    }

    private async Task Burst()
    {
        wagonRoot.PutOn(null);
        SoundLoader.PlaySfxFromKey(E0162_SoundKey.pop);
        foreach (var rest in orangeAnims)
        {
            rest.IsSwitchedOn = true;
            rest.PopUp();
            orangeSplashAnim.PlayOnce(rest.Position);
        }
        wagonRoot.Node.MoveLocalYTo(_ground - lowered, DropSeconds).Ease(Ease.OutBounce);
        biAnim.State.PlayOnce("surprise");
        await Pause(BurstSeconds);
        await Explain(WheelStory.OrangesAreSoft);
        foreach (var rest in orangeAnims)
            rest.ExFadeActive(false, DropSeconds);
    }

    /// <summary>However often it is pulled, it comes back.</summary>
    private async Task JoltInPlace()
    {
        var film = Task.CompletedTask;
        await Move(Jolts, E0162_SoundKey.bi_06, async () =>
        {
            // At last he pulls as hard as he can, and the film tells at once why that doesn't help.
            if (_moveCount == Jolts)
                film = Explain(WheelStory.SquaresHaveCorners);
            var seconds = _moveCount == Jolts ? LastJoltSeconds : JoltSeconds;
            SoundLoader.PlaySfxFromKey(E0162_SoundKey.squarewheel2);
            biAnim.State.PlayOnce("tug");
            wagonRoot.Node.PunchPlace(new(Jolt, 0), seconds);
            wagonRoot.Node.PunchTurn(-4, seconds);
            await Pause(seconds);
        });
        await film;
    }

    private Task RollOff() => Move(s_ways.Length, E0162_SoundKey.bi_07, async () =>
    {
        var way = s_ways[_moveCount - 1];
        SoundLoader.PlaySfxFromKey(E0162_SoundKey.wheeloop_2);
        if (_moveCount == s_ways.Length)
        {
            SoundLoader.PlaySfxFromKey(E0162_SoundKey.clear);
            clearEffect.PlayOnce(wagonRoot.Node.Position + new Vector3(0, 300, 0));
        }
        await Task.WhenAll(wagonRoot.Drive(wagonRoot.Node.LocalPosition.X + way, RollSeconds), biAnim.Go(biAnim.Node.Position + new Vector3(way, 0, 0), Gait.Walk, Visit, RollSeconds));
    });

    /// <summary>The child sets the wagon going, so many times.</summary>
    private async Task Move(int times, string task, Func<Task> move)
    {
        _moveCount = 0;
        SoundLoader.PlayFromKey(task);
        for (var i = 1; i <= times; i++)
        {
            _canMove = true;
            OpenTurn(task);
            if (i == 1)
                ShowStep();
            await Wait.Until(() => _moveCount == i, Visit);
            _canMove = false;
            CloseTurn();
            await move();
        }
        Hit();
    }

    /// <summary>A film says why it went wrong.</summary>
    private async Task Explain(Func<Storyboard> film)
    {
        await PlayVideo_2(film, isPlayBgm: true);
        expShare.EndVideo(1);
    }

    /// <summary>The wheels come off, and then papa bear gets down.</summary>
    private async Task StartOver()
    {
        wagonRoot.PutOn(null);
        await wagonRoot.Node.MoveLocalYTo(_ground - lowered, DropSeconds).Ease(Ease.OutBounce).Finished(Visit);
        biAnim.State.PlayOnce("talk");
        await Say(E0162_SoundKey.bi_02);
        SoundLoader.PlaySfxFromKey(E0162_SoundKey.c0162_07_down_02);
        await bearMoveButton.GetDown();
        bearDropButton.Room = 0;
    }
}
