namespace Tovana.Contents.Exp.E1163;

/// <summary>Friends ride in the car, and the child tells it what to do at a touch of a button, at a sweet, or at the station.</summary>
public sealed class E1163_Stage_3 : WhenStage
{
    private const float CarSize = 0.5f, Reach = 110, Glide = 190, LookAroundSeconds = 3;
    private const int CarOrder = 20;

    private static readonly Dictionary<Noise, string> s_noises = new()
    {
        [Noise.Rooster] = E1163_SoundKey.mo405_11_chicken02,
        [Noise.Sheep] = E1163_SoundKey.ld408_03_sheep,
        [Noise.Horse] = E1163_SoundKey.c0463_22_horsewhinny,
        [Noise.Cash] = E1163_SoundKey.e1163_cash,
    };

    private readonly HashSet<string> _said = [];

    public CableCar car = null!;
    public Ropeway cableCar = null!;

    /// <summary>What hangs on the way. The second lot comes when the first is gone.</summary>
    public Queue<(float X, Candy Sweet)[]> sweets = [];

    /// <summary>Where the car has to stop, if anywhere.</summary>
    public float? station;

    /// <summary>Where the car begins.</summary>
    public float start;

    /// <summary>The keys of the task, of what is said when a new button has its first arrow, when the second lot comes, and at the end.</summary>
    public string task = "", press = "", more = "", clear = "";

    /// <summary>Only where the child plays as long as it likes: says that it has seen enough.</summary>
    public Node? clearButton;

    private readonly List<(float X, Candy Sweet)> _left = [];
    private ParticleSystem _stars = null!;
    private bool _isOver;

    private bool IsAtStation => station is { } place && MathF.Abs(cableCar.X - place) < Glide + Reach;

    /// <summary>Whether the child was asked what the car does at a sweet, and has left that out.</summary>
    private bool HasIdleSweets => clearButton is null && On(When.Candy) is { Line.Blocks.Count: 0 };

    /// <summary>Where there is something to get next.</summary>
    private float? Next => station ?? (_left.Count > 0 ? _left.MinBy(sweet => MathF.Abs(sweet.X - cableCar.X)).X : null);

    /// <summary>The script of the button that leads there.</summary>
    private WhenScript Leading => (Next > cableCar.X ? On(When.Right) : null) ?? On(When.Left)!;

    public override void DeactivateStage()
    {
        car.Leave(Node);
        base.DeactivateStage();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        _stars = Node.Effect(Particles.Stars, order: 60);
        foreach (var (_, sweet) in sweets.SelectMany(static lot => lot))
            sweet.Node.Parent!.IsSwitchedOn = false;
        clearButton?.IsSwitchedOn = false;
        if (clearButton is not null)
            WhenTapped(clearButton, () => End().Forget());
        if (station is { } place)
        {
            cableCar.Meet(place - Glide, place + Glide, () => Happen(When.Arrive));
            cableCar.Meet(float.MinValue, place - Glide - Reach, PassStation);
        }
    }

    protected override void OnEnable()
    {
        car.Board(Cast.Dozo, SlothTrees.Sloth);
        car.HangOn(cableCar.Hanger, CarSize, CarOrder);
        cableCar.PutAt(start);
    }

    protected override async Task Run()
    {
        HangSweets();
        await Task.WhenAll(ShowPanel(), Say(task));
        OpenTurn();
        ShowHow();
    }

    protected override void Work(WhenScript script)
    {
        if (_isOver)
            return;
        cableCar.Direction = Scripts.Aggregate(0, static (way, other) => Math.Clamp(way + Way(other), -1, 1));
        switch (script.AtWork?.Command)
        {
            case InputType.Left or InputType.Right:
                // Whoever has only just got the last one isn't wrong yet.
                if (script.AtWork == script.Line.Blocks[0])
                    Remark(Way(script));
                if (IsAtStation)
                    Happen(When.Arrive);
                break;
            case InputType.Sound:
                SoundLoader.PlaySfxFromKey(s_noises[(Noise)script.AtWork.Chosen!]);
                Node.Effect(Particles.Notes with { Loops = false, Duration = 0.8f }, order: 60).PlayOnce(car.Middle);
                break;
            case InputType.Effect:
                SoundLoader.PlaySfxFromKey(E1163_SoundKey.mn616_stageclear_1);
                Node.Effect(Particles.Firework, order: 60).PlayOnce(car.Middle + new Vector3(0, 160, 0));
                break;
            case InputType.Stop:
                cableCar.Direction = 0;
                if (script.Event is When.Arrive && IsAtStation)
                    End().Forget();
                break;
            case null:
                ShowClearButton();
                break;
        }
    }

    /// <summary>The noises open by themselves; the first time one hears what they are for.</summary>
    protected override void OnBlockAddToScript(PlavoCommandBlock block)
    {
        base.OnBlockAddToScript(block);
        if (block.Command is InputType.Sound && clearButton is null && _said.Add(E1163_SoundKey.kr_E1163_ppi_15))
            SoundLoader.PlayFromKeyIfNonePlaying(E1163_SoundKey.kr_E1163_ppi_15);
        if (press.Length > 0 && block.ParentBlock == Leading.Line && _said.Add(press))
            ShowButton(Leading);
    }

    protected override void OnEmpty(WhenScript script)
    {
        base.OnEmpty(script);
        SoundLoader.PlayFromKeyIfNonePlaying(E1163_SoundKey.Empty);
    }

    /// <summary>First what is asked for, then the arrows of the button that leads on. Whatever does it is right.</summary>
    public override IEnumerable<Move> NextMoves()
    {
        var (way, leading) = (Next > cableCar.X ? InputType.Right : InputType.Left, Leading);
        foreach (var script in Scripts)
            script.Answer = script.Event switch
            {
                When.Candy => Holds(script) ? null : [InputType.Sound],
                When.Arrive => Holds(script, InputType.Stop) ? null : [InputType.Stop],
                _ => script != leading || (Holds(script, way) && !Holds(script, 1 - way)) ? null : [way, way],
            };
        // Buttons come last, whatever stands first.
        if (Scripts.Any(static script => script is { Button: null, Answer: not null }))
            leading.Answer = null;
        return base.NextMoves();

        static bool Holds(WhenScript script, InputType? command = null) => script.Line.Blocks.Any(block => command is null || command.Equals(block.Command));
    }

    /// <summary>The button that leads to the next sweet, or to the station.</summary>
    protected override Move NextStart()
    {
        if (clearButton is { IsSwitchedOn: true })
            return new Move.Tap(clearButton);
        return Scripts.Any(static script => script.Runs) || MathF.Abs(cableCar.Speed) > 20 ? new Move.Wait(0.5f) : new Move.Tap(Leading.Head);
    }

    private static int Way(WhenScript script) => script.AtWork?.Command switch
    {
        InputType.Left => -1,
        InputType.Right => 1,
        _ => 0,
    };

    /// <summary>The hand points at the button that starts it.</summary>
    private void ShowButton(WhenScript script)
    {
        SoundLoader.PlayFromKey(press);
        HandGuideUtils.Click(shareData!.HandGuide, script.Head.Position);
    }

    private void HangSweets()
    {
        if (!sweets.TryDequeue(out var lot))
            return;
        foreach (var (i, sweet) in lot.Index())
        {
            _left.Add(sweet);
            cableCar.Meet(sweet.X - Reach, sweet.X + Reach, () => Take(sweet));
            DelayCallUtils.DelayCallCoroutine(this, i * 0.2f, () =>
            {
                sweet.Sweet.Node.Parent!.IsSwitchedOn = true;
                sweet.Sweet.Node.Parent.PopUp();
                SoundLoader.PlaySfxFromKey(E1163_SoundKey.c0161_10_head_02);
            });
        }
    }

    private void Take((float X, Candy Sweet) sweet)
    {
        if (_isOver || !_left.Remove(sweet))
            return;
        SoundLoader.PlaySfxFromKey(E1163_SoundKey.d0262_04_smalldown);
        sweet.Sweet.Burst();
        Happen(When.Candy);
        if (HasIdleSweets && _said.Add(E1163_SoundKey.EmptySweet))
            SoundLoader.PlayFromKeyIfNonePlaying(E1163_SoundKey.EmptySweet);
        if (_left.Count > 0 || clearButton is not null || station is not null)
            return;
        if (sweets.Count == 0)
        {
            End().Forget();
            return;
        }
        HangSweets();
        SoundLoader.PlayFromKey(more);
        OpenTurn(more);
    }

    /// <summary>Whoever goes away from what is left hears of it once, and sees that there is nothing.</summary>
    private void Remark(int way)
    {
        if (station is not null || clearButton is not null || Next is not { } next || MathF.Sign(next - cableCar.X) == way)
            return;
        CountMiss();
        var key = way < 0 ? E1163_SoundKey.kr_E1163_ppi_29_1 : E1163_SoundKey.kr_E1163_ppi_30_1;
        if (!_said.Add(key))
            return;
        SoundLoader.PlayFromKeyIfNonePlaying(key);
        LookAround(way).Forget();
    }

    private async Task LookAround(int way)
    {
        var view = cableCar.View!.Value;
        cableCar.View = view with { X = way * 380 };
        await Pause(LookAroundSeconds);
        cableCar.View = view;
    }

    /// <summary>Nothing has told the car to stop.</summary>
    private void PassStation()
    {
        if (_isOver)
            return;
        CountMiss();
        SoundLoader.PlayFromKeyIfNonePlaying(E1163_SoundKey.Passed);
    }

    private void ShowClearButton()
    {
        if (clearButton is not { IsSwitchedOn: false } button)
            return;
        button.IsSwitchedOn = true;
        button.PopUp();
        SoundLoader.PlayFromKeyIfNonePlaying(E1163_SoundKey.kr_E1163_ppi_23);
        OpenTurn(E1163_SoundKey.kr_E1163_ppi_23);
    }

    private async Task End()
    {
        if (_isOver)
            return;
        _isOver = true;
        CloseTurn();
        Hit();
        clearButton?.IsSwitchedOn = false;
        cableCar.Direction = 0;
        EndScripts();
        HidePanel();
        SoundLoader.PlaySfxFromKey(E1163_SoundKey.mn509_01_clear);
        _stars.PlayOnce(car.Middle);
        await Say(HasIdleSweets ? E1163_SoundKey.kr_E1163_ppi_06 : clear);
        await Pause(0.6f);
        CompleteStage();
    }
}
