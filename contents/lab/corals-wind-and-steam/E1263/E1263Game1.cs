namespace Tovana.Contents.Exp.E1263;

/// <summary>Each push of the button lets Bimo run a little faster in his wheel, and between two of them he walks on. Every second one lights another lamp.</summary>
public sealed class E1263Game1 : Component, IKnowsNextMoves
{
    private const int PushesPerStep = 2;
    private const float Push = 240, Fastest = 520, Slowing = 0.35f, Running = 90, Strolling = 60, PushSeconds = 0.3f, HoldSeconds = 1, Sprint = 1.6f;

    private static readonly string[] s_tones = ["", E1263_SoundKey.Gauge1, "", E1263_SoundKey.Gauge2, "", E1263_SoundKey.Gauge3, "", E1263_SoundKey.Gauge4, "", E1263_SoundKey.Gauge5, E1263_SoundKey.SmallDown];

    private SkeletonRenderer _bimo = null!;
    private Node _wheel = null!;
    private SpriteRenderer _lights = null!;
    private PushButton _button = null!;
    private ParticleSystem _lightning = null!;
    private int _pushes, _goal;
    private float _speed;
    private double _pushedUntil;
    private bool _isToldToLetGo;
    private string _gait = "idle";

    public int CurrentStep => Math.Min(_pushes / PushesPerStep, PartyLights.Count);

    /// <summary>Whether the child has pushed since it was asked to.</summary>
    public bool HasBegun { get; private set; }

    private StageBase Stage => Node.FindAbove<StageBase>()!;

    public static E1263Game1 Add(Node layer)
    {
        var node = new Node("charging", layer, active: false);
        return node.Add<E1263Game1>(game =>
        {
            node.Picture(RunningWheel.Stand, RunningWheel.Place, order: 1);
            game._wheel = node.Picture(RunningWheel.Rim, RunningWheel.Place, order: 2).Node;
            game._bimo = node.Figure(Cast.Bimo, RunningWheel.Feet, RunningWheel.RunnerSize, order: 3);
            game._lights = node.Picture(PartyLights.Lit(0), PartyLights.Place, order: 1);
            game._lightning = node.Effect(Particles.Twinkle, order: 9);
            game._button = PushButton.Add(node, Colors.Red, order: 5);
            game._button.Node.LocalPosition = new(-70, -430, 0);
            game._button.MayPush = () => game._goal > game.CurrentStep;
        });
    }

    /// <summary>The child pushes until so many lamps are on.</summary>
    public async Task Charge(int steps, string task, CancellationToken token)
    {
        (_goal, HasBegun) = (steps, false);
        Stage.OpenTurn(task);
        Stage.ShowHow();
        await Wait.Until(() => CurrentStep >= steps, token);
        Stage.CloseTurn();
        Stage.Hit();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => _goal > CurrentStep ? [new Move.Tap(_button.Node)] : [];

    protected override void OnCreate() => _button.Pushed += OnClickButton;

    protected override void OnUpdate()
    {
        TellWhoeverHoldsIt();
        _speed = _pushes == 0 ? 0 : MathF.Max(Strolling, _speed * MathF.Pow(Slowing, Game.Clock.Step));
        // Who runs to the right pushes the floor to the left.
        _wheel.LocalAngles -= new Vector3(0, 0, _speed * Game.Clock.Step);
        var gait = _speed > Running ? "run" : _speed > 0 ? "walk" : "idle";
        if (_gait == gait)
            return;
        _gait = gait;
        _bimo.State.Set(0, gait, loop: true);
    }

    /// <summary>Whoever believes that Bimo runs as long as it is held down hears what to do, once each time.</summary>
    private void TellWhoeverHoldsIt()
    {
        if (!_button.IsHeld)
            _isToldToLetGo = false;
        else if (!_isToldToLetGo && _goal > CurrentStep && Game.Clock.Time > _pushedUntil + HoldSeconds)
            _isToldToLetGo = SoundLoader.PlayFromKeyIfNonePlaying(E1263_SoundKey.LetGo) > 0;
    }

    private void OnClickButton()
    {
        // Hammering at it doesn't help.
        if (Game.Clock.Time < _pushedUntil)
            return;
        _pushedUntil = Game.Clock.Time + PushSeconds;
        var before = CurrentStep;
        _pushes++;
        HasBegun = true;
        // With half of the lamps on he runs faster.
        _bimo.TimeScale = CurrentStep > PartyLights.Count / 2 ? Sprint : 1;
        _speed = MathF.Min(Fastest * _bimo.TimeScale, _speed + (Push * _bimo.TimeScale));
        SoundLoader.PlaySfxFromKey(E1263_SoundKey.SelectTouch);
        _lightning.PlayOnce(_wheel.Position);
        if (CurrentStep == before)
            return;
        // The power comes when the bell has rung.
        SoundLoader.PlaySfxFromKey(s_tones[CurrentStep], CurrentStep < PartyLights.Count ? null : static () => SoundLoader.PlaySfxFromKey(E1263_SoundKey.Electric));
        _lights.Sprite = new Sprite(PartyLights.Lit(CurrentStep));
        _lightning.PlayOnce(_lights.Node.Position + new Vector3(PartyLights.LampAt(CurrentStep - 1), 0));
    }
}
