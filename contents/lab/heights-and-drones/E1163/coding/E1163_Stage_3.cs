namespace Tovana.Contents.Exp.E1163;

/// <summary>Friends ride in the car, and the child tells it what to do at a touch of a button, at a sweet, or at the station.</summary>
public sealed partial class E1163_Stage_3 : WhenStage
{
    private const float CarSize = 0.5f, Reach = 110, Glide = 190, Downhill = 0.8f;
    private const int CarOrder = 20;

    public CableCar car = null!;
    public Ropeway cableCar = null!;
    public SweetLine sweets = null!;

    /// <summary>Where the car has to stop, if anywhere.</summary>
    public float? station;

    /// <summary>Where the car begins.</summary>
    public float start;

    /// <summary>The keys of the task, of what is said when a new button has its first arrow, when the second lot of sweets comes, and at the end.</summary>
    public string task = "", press = "", more = "", clear = "";

    /// <summary>Only where the child plays as long as it likes: says that it has seen enough.</summary>
    public Node? clearButton;

    private CarFun _fun = null!;
    private ParticleSystem _stars = null!;
    private bool _isOver;

    private bool IsAtStation => station is { } place && MathF.Abs(cableCar.X - place) < Glide + Reach;

    public override void DeactivateStage()
    {
        car.Leave(Node);
        base.DeactivateStage();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        (_fun, _stars) = (new(Node, car), Node.Effect(Particles.Stars, order: 60));
        sweets.Taken += GoOnAfterSweet;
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
        await Pause(1);
        sweets.HangNext();
        await ShowPanel();
        SoundLoader.PlayFromKey(task);
        OpenTurn(task);
        // Each ride has a script that is new.
        if (clearButton is null)
            ShowStep();
    }

    protected override void Work(WhenScript script)
    {
        // Who has stopped at the station stays there.
        if (_isOver && station is not null)
            return;
        var way = Scripts.Aggregate(0, static (way, other) => Math.Clamp(way + Way(other), -1, 1));
        // It brakes on its way down.
        cableCar.Direction = way > 0 ? Downhill : way;
        switch (script.AtWork?.Command)
        {
            case InputType.Left or InputType.Right:
                // Whoever has only just got the last one isn't wrong yet.
                if (script.AtWork == script.Line.Blocks[0] && !_isOver)
                    Remark(Way(script));
                if (IsAtStation)
                    Happen(When.Arrive);
                break;
            case InputType.Sound:
                _fun.Make((Noise)script.AtWork.Chosen!);
                break;
            case InputType.Effect:
                _fun.LetOffFireworks();
                break;
            case InputType.Stop:
                cableCar.Direction = 0;
                if (script.Event is When.Arrive && IsAtStation)
                    End().Forget();
                break;
            case null:
                RemarkStandstill(script);
                RemarkWayBack(script);
                ShowClearButton();
                break;
        }
    }

    private static int Way(WhenScript script) => Way(script.AtWork);

    private static int Way(PlavoCommandBlock? block) => block?.Command switch
    {
        InputType.Left => -1,
        InputType.Right => 1,
        _ => 0,
    };

    private void GoOnAfterSweet()
    {
        Happen(When.Candy);
        RemarkIdleSweets();
        if (!sweets.IsEmpty || clearButton is not null || station is not null)
            return;
        if (!sweets.HangNext())
        {
            End().Forget();
            return;
        }
        GiveTask(more);
    }

    private void ShowClearButton()
    {
        if (_isOver || clearButton is not { IsSwitchedOn: false } button)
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
        (_isOver, sweets.Enabled) = (true, false);
        CloseTurn();
        Hit();
        clearButton?.IsSwitchedOn = false;
        // Whatever the car still does is seen to its end.
        await Wait.While(() => Scripts.Any(static script => script.Runs), Visit);
        cableCar.Direction = 0;
        HidePanel();
        SoundLoader.PlaySfxFromKey(E1163_SoundKey.mn509_01_clear);
        _stars.PlayOnce(car.Middle);
        await Say(HasIdleSweets ? E1163_SoundKey.kr_E1163_ppi_06 : clear);
        await Pause(1);
        CompleteStage();
    }
}
