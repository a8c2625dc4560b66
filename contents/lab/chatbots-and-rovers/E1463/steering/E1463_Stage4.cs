namespace Tovana.Contents.Exp.E1463;

/// <summary>While a crane comes down, the child says what two buttons do, and steers it with them. The rover has to land on the green spot.</summary>
public sealed class E1463_Stage4 : WhenStage, IShowsOnCard
{
    private const float Pace = 210, FallSeconds = 16, Edge = 560, Reach = 130, Surely = 90, SecondsToSteer = 5, Dim = 0.2f, Ropes = 60, LookSeconds = 0.5f, RestSeconds = 1, AwaySeconds = 3, SinkSeconds = 3, Deep = 400;
    private const float Higher = 100, Above = 620, ComeSeconds = 2, Near = 330, MiddleAbove = 120, NearSeconds = 3;
    private const float RollSeconds = 1, SlackSeconds = 1.5f, Slack = 40;

    /// <summary>The crane with the rover.</summary>
    public SkyCrane robot = null!;

    /// <summary>The spot on the ground, the light over it, and the arrow that shows it from far.</summary>
    public Node goal = null!, correctMark = null!, arrowMark = null!;

    public ParticleSystem clearEffect = null!;

    /// <summary>Each push gives way to the next one.</summary>
    private SoundSource? _motor;

    private Vector2 _start;
    private int _move;
    private bool _isFalling, _wasSteered, _canSteer;

    Node IShowsOnCard.OnCard => robot.Node;

    bool IShowsOnCard.IsWorthShowing => _isFalling;

    private float X => robot.Node.LocalPosition.X;

    private float Distance => goal.LocalPosition.X - X;

    private bool IsOver => MathF.Abs(Distance) < Reach;

    private bool IsReady => Scripts.All(static script => script.Line.Blocks.Count > 0);

    private Side Wanted => Distance > 0 ? Side.Right : Side.Left;

    /// <summary>The button that leads to the spot; null where none does.</summary>
    private WhenScript? Leading => Scripts.FirstOrDefault(script => Holds(script, Wanted));

    /// <summary>First an arrow for each button, then the button that leads to the spot, whichever that is. Over it one only has to wait.</summary>
    public override IEnumerable<Move> NextMoves()
    {
        foreach (var script in Scripts)
            script.Answer = script.Line.Blocks.Count > 0 ? null : [Scripts.Any(static other => Holds(other, Side.Left)) ? Side.Right : Side.Left];
        if (Scripts.All(static script => script.Answer is null) && Leading is null)
            Scripts[0].Answer = [Wanted];
        return base.NextMoves();
    }

    protected override Move NextStart() => !_isFalling || MathF.Abs(Distance) < Surely || Leading is not { Runs: false } leading ? new Move.Wait(0.5f) : new Move.Tap(leading.Head);

    protected override void OnCreate()
    {
        base.OnCreate();
        _start = robot.Node.LocalPosition.AsVector2();
        robot.Node.ExSetLocalPositionY(_start.Y + Higher);
        correctMark.ExSetAlpha(Dim);
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (_motor.Alive())
            _motor.Node.Destroy();
        if (Game.Screen.MainCamera is { } camera)
            (camera.Size, camera.Node.Position) = (Screen.Height / 2, Vector3.Zero);
    }

    protected override async Task Run()
    {
        _motor = SoundLoader.GetInstantAudioSource(loop: false);
        await Pause(RestSeconds);
        await Say(E1463_SoundKey.kr_E1463_mars_10);
        await Pause(RestSeconds);
        var coming = robot.Node.MoveLocalYTo(_start.Y, ComeSeconds).Ease(Ease.OutSine).Finished(Visit);
        robot.PayOut(Ropes, ComeSeconds, Visit).Forget();
        BeginTask(E1463_SoundKey.kr_E1463_ppi_13);
        await coming;
        await ShowPanel();
        Fall(E1463_SoundKey.kr_E1463_ppi_13);
        await ShowNextMove(Visit);
    }

    protected override void Work(WhenScript script)
    {
        _move = Math.Clamp(Scripts.Sum(static other => other.AtWork?.Command switch { Side.Left => -1, Side.Right => 1, _ => 0 }), -1, 1);
        robot.Lean(_move);
        if (script.AtWork is not null)
            SoundLoader.PlayAudioSourceFromKey(_motor!, E1463_SoundKey.e1463_move_01);
    }

    protected override void OnEmpty(WhenScript script)
    {
        base.OnEmpty(script);
        SoundLoader.PlayFromKeyIfNonePlaying(E1463_SoundKey.Empty);
    }

    /// <summary>Both buttons have something to do: now they are pressed.</summary>
    protected override void OnScriptChange()
    {
        base.OnScriptChange();
        if (!_isFalling || _canSteer || !IsReady)
            return;
        _canSteer = true;
        GiveTask(E1463_SoundKey.Steer);
        HelpToSteer().Forget();
    }

    private void Fall(string task)
    {
        (_isFalling, _wasSteered, _canSteer) = (true, false, IsReady);
        OpenTurn(task);
    }

    /// <summary>The fall is short: whoever waits sees in time which button leads to the spot.</summary>
    private async Task HelpToSteer()
    {
        await Pause(SecondsToSteer);
        if (_isFalling && !_wasSteered && !IsOver)
            ShowStep();
    }

    /// <summary>Over the spot there is nothing more to do.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token) => _isFalling && IsOver ? Task.CompletedTask : base.OnNoReactionGuideStart(token);

    protected override void OnUpdate()
    {
        if (!_isFalling)
            return;
        _wasSteered |= _move != 0;
        var (ground, step) = (goal.LocalPosition.Y, Game.Clock.Step);
        var at = robot.Node.LocalPosition;
        var wasOver = IsOver;
        var sinking = (_start.Y - ground) / FallSeconds * step;
        robot.Node.LocalPosition = new(Math.Clamp(at.X + (_move * Pace * step), -Edge, Edge), MathF.Max(ground, at.Y - sinking), 0);
        if (IsOver != wasOver)
            Shine(IsOver);
        if (robot.Node.LocalPosition.Y <= ground)
            Land(IsOver).Forget();
    }

    private static bool Holds(WhenScript script, Side side) => script.Line.Blocks.Any(block => side.Equals(block.Command));

    private void Shine(bool isOver)
    {
        correctMark.ExFadeTo(isOver ? 1 : Dim, LookSeconds);
        arrowMark.IsSwitchedOn = !isOver;
    }

    private async Task Land(bool isRight)
    {
        _isFalling = false;
        CloseTurn();
        EndScripts();
        robot.Lean(0);
        if (isRight)
        {
            await SetDown();
            return;
        }
        // Whoever only watches him fall has done nothing wrong.
        var isMistake = _wasSteered || (IsReady && Leading is null);
        if (isMistake)
            CountMiss();
        var needsHelp = isMistake && MindSet.NeedsHelp(Misses);
        SoundLoader.PlaySfxFromKey(E1463_SoundKey.c0362_11_fail_02);
        await Task.WhenAll(Sink(), Say(WhyNot()));
        await robot.Node.MoveLocalYTo(_start.Y, ComeSeconds).Ease(Ease.OutSine).Finished(Visit);
        Fall(IsReady ? E1463_SoundKey.Steer : E1463_SoundKey.kr_E1463_ppi_13);
        if (needsHelp)
            ShowStep();
        else if (_canSteer)
            HelpToSteer().Forget();
    }

    /// <summary>Between the stones it gets smaller and smaller, until it is gone.</summary>
    private async Task Sink()
    {
        var size = robot.Node.LocalScale;
        robot.Node.MoveLocalTo(robot.Node.LocalPosition.AsVector2() - new Vector2(0, Deep), SinkSeconds).Ease(Ease.InSine);
        await robot.Node.ScaleTo(0, SinkSeconds).Ease(Ease.InSine).Finished(Visit);
        robot.Node.LocalPosition = new(_start + new Vector2(0, Above), 0);
        robot.Node.LocalScale = size;
    }

    private string WhyNot() => !IsReady ? E1463_SoundKey.Empty
        : Leading is null ? E1463_SoundKey.kr_E1463_ppi_12
        : !_wasSteered ? E1463_SoundKey.kr_E1463_ppi_11
        : Wanted == Side.Right ? E1463_SoundKey.TooFarLeft : E1463_SoundKey.kr_E1463_mars_09;

    /// <summary>The ropes come off, the crane flies away, and the rover stands on Mars.</summary>
    private async Task SetDown()
    {
        Hit();
        HidePanel();
        arrowMark.IsSwitchedOn = false;
        foreach (var mark in new[] { goal, correctMark })
            mark.ExFadeActive(false, LookSeconds);
        await Pause(RestSeconds);
        var rover = goal.Position + new Vector3(0, MiddleAbove, 0);
        await Game.Screen.MainCamera!.GoTo(new(rover.AsVector2(), Near, Seconds: NearSeconds)).Finished(Visit);
        await robot.Node.MoveLocalTo(goal.LocalPosition.AsVector2(), RollSeconds).Finished(Visit);
        await robot.PayOut(Ropes + Slack, SlackSeconds, Visit);
        robot.FlyAway(new(-MathF.Sign(X) * 900, 900), AwaySeconds, Visit).Forget();
        await Pause(RestSeconds);
        clearEffect.PlayOnce(rover + new Vector3(0, MiddleAbove, 0));
        SoundLoader.PlaySfxFromKey(E1463_SoundKey.mn509_01_clear);
        robot.Rover.State.Set(0, "jump", loop: true);
        await Pause(RestSeconds);
        await Say(E1463_SoundKey.kr_E1463_ppi_16);
        await Pause(RestSeconds);
        CompleteStage();
    }
}
