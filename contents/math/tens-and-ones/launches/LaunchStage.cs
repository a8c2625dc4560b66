namespace Tovana.Contents.Math.Launches;

/// <summary>Ten spaceships stand ready. Each push of the button sends one more, until the number is complete: ten and some ones.</summary>
public sealed class LaunchStage : StageBase, IKnowsNextMoves, IShowsOnCard
{
    private const float ComeSeconds = 3, UpSeconds = 2, InSeconds = 2.5f, Rest = 0.5f, JoinSeconds = 1.5f;
    private const int Halfway = 5;

    public ShipLine line10 = null!, line1 = null!;
    public PushButton button = null!;
    public ParticleSystem boomEffect = null!;

    /// <summary>The keys of the task, and of what is said after the fifth ship.</summary>
    public string task = "", guide = "";

    /// <summary>The keys of the noises that a ship may make.</summary>
    public IReadOnlyList<string> flights = [];

    /// <summary>Whether the ten come flying and are counted first.</summary>
    public bool isFlyAnimation;

    /// <summary>Whether a ship must have arrived before the next one starts.</summary>
    public bool oneAtATime;

    private int _launched;
    private double _countsUntil;
    private bool _stageClear, _saidHalfway;

    Node IShowsOnCard.OnCard => line10.Node;

    /// <summary>The first ones are above the ten.</summary>
    bool IShowsOnCard.IsWorthShowing => _launched > 1;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } ? [button.MayPush() ? new Move.Tap(button.Node) : new Move.Wait(0.5f)] : [];

    protected override async Task Run()
    {
        button.MayPush = () => line1.Next is not null && !(oneAtATime && line1.IsFly);
        button.Pushed += () => Launch().Forget();
        foreach (var ship in line1.ships)
            WhenTapped(ship.Node, () => Explode(ship).Forget()).ClickPredicate += (_, _) => !ship.IsFlying;
        var up = line10.Node.LocalPosition;
        if (isFlyAnimation)
            await CountTen();
        foreach (var ship in line10.ships)
            ship.Node.IsSwitchedOn = true;
        line10.Solve();
        if (isFlyAnimation)
        {
            await Say(LaunchSounds.Tutorial_Narration_10);
            SoundLoader.PlaySfxFromKey(LaunchSounds.ChimeUp);
            await line10.Node.MoveLocalTo(up, UpSeconds).Finished(Visit);
        }
        await Pause(Rest);
        SoundLoader.PlaySfxFromKey(LaunchSounds.Whoosh);
        line1.Node.IsSwitchedOn = true;
        line1.Node.MoveLocalTo(line1.Node.LocalPosition, UpSeconds).From(line1.Node.LocalPosition - new Vector3(0, 900, 0)).Ease(Ease.OutQuad);
        await Task.WhenAll(isFlyAnimation ? Say(LaunchSounds.Tutorial_Narration) : Task.CompletedTask, Pause(InSeconds));
        button.Node.PopUp();
        GiveTask(task);
    }

    /// <summary>Whoever waits is called, and then hears the task again.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(LaunchSounds.GuideEffect);
        return base.OnNoReactionGuideStart(token);
    }

    /// <summary>The ten come in the dark, and light up one by one.</summary>
    private async Task CountTen()
    {
        line10.Node.LocalPosition = new(line10.Node.LocalPosition.X, 0, 0);
        foreach (var ship in line10.ships)
            ship.IsLit = false;
        PlayFlight();
        line10.FlyAll();
        await Pause(ComeSeconds);
        var (lightSeconds, countSeconds) = oneAtATime ? (0.1f, 0.6f) : (0.5f, 0.35f);
        for (var i = 0; i < line10.ships.Length; i++)
        {
            line10.ships[i].IsLit = true;
            line10.ships[i].Node.Pulse(1.25f);
            SoundLoader.PlaySfxFromKey(LaunchSounds.Tutorial_Flight_Active);
            await Pause(lightSeconds);
            await Pause(MathF.Max(countSeconds, SpokenNumber.Say(i + 1)));
        }
        await Pause(Rest);
        line10.card.Node.Pulse(1.3f, 1);
    }

    private async Task Launch()
    {
        SoundLoader.PlaySfxFromKey(LaunchSounds.ButtonTouch);
        Hit();
        _launched++;
        _countsUntil = Game.Clock.Time + SpokenNumber.Say(_launched);
        var ship = line1.Next!;
        PlayFlight();
        await ship.Fly();
        await Arrive();
    }

    /// <summary>Whoever touches a ship lets it burst into stars, and it comes once more.</summary>
    private async Task Explode(Ship ship)
    {
        SoundLoader.PlaySfxFromKey(LaunchSounds.Flight_Explose);
        boomEffect.PlayOnce(ship.Node.Position);
        PlayFlight();
        await ship.Fly();
        await Arrive();
    }

    private async Task Arrive()
    {
        if (_launched == Halfway && line1.ships.Length > Halfway && !_saidHalfway)
        {
            _saidHalfway = true;
            Cheer().Forget();
        }
        if (_stageClear || _launched < line1.ships.Length)
            return;
        _stageClear = true;
        CloseTurn();
        line1.Solve();
        line1.card.Node.Pulse(1.3f, 0.5f);
        await Join();
    }

    /// <summary>Half a line is full. The number is heard to its end, and whoever pushes on hears the next one instead.</summary>
    private async Task Cheer()
    {
        await Pause((float)System.Math.Max(0, _countsUntil - Game.Clock.Time));
        if (_launched == Halfway)
            SoundLoader.PlayFromKey(guide);
    }

    /// <summary>Both cards come together, and the ones cover the zero of the ten.</summary>
    private async Task Join()
    {
        var number = line10.card.Number + line1.card.Number;
        SoundLoader.PlaySfxFromKey(LaunchSounds.CardMove);
        foreach (var ship in line10.ships.Concat(line1.ships))
            ship.figure.State.Set(0, "clear", loop: true);
        var middle = (line10.card.Node.Position + line1.card.Node.Position) / 2;
        foreach (var line in new[] { line10, line1 })
            line.card.Node.MoveTo(middle, JoinSeconds);
        await Pause(JoinSeconds);
        SoundLoader.PlaySfxFromKey(LaunchSounds.CardAdd);
        line10.card.Node.IsSwitchedOn = false;
        line1.card.Show(number, isSolved: true);
        line1.card.Node.Pulse(1.5f, 1);
        await Pause(0.5f);
        await Pause(SpokenNumber.Say(number));
        await Pause(1);
        CompleteStage();
    }

    private void PlayFlight() => SoundLoader.PlaySfxFromKey(Game.Random.Pick(flights));
}
