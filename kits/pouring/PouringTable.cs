namespace Tovana.Modules.Pouring;

/// <summary>Bottles and glasses on a table: the child brings each bottle to an empty glass, and it is poured out there.</summary>
public sealed class PouringTable : Component
{
    private const float Beside = 14, MoveSeconds = 0.7f;

    /// <summary>After so many mistakes the hand shows already which glass is empty; that gives no answer away.</summary>
    private const int MissesToShow = 3;

    private const string HasSome = "That glass isn't empty any more!", LookForEmpty = "Look for a glass with nothing in it!";

    public Bottle[] bottles = [];
    public MeasuringGlass[] glasses = [];

    /// <summary>The keys of what is heard when a bottle is taken, let go at its glass, while it pours, and when it is done.</summary>
    public string takeSound = "", placeSound = "", pourSound = "", doneSound = "";

    /// <summary>The key of what is heard when a bottle is brought to a full glass, or let go beside all of them.</summary>
    public string wrongSound = "";

    /// <summary>Whether the child waits while a bottle pours. Else it takes the next one meanwhile.</summary>
    public bool poursAlone;

    /// <summary>Who is sad about a bottle that is brought to a full glass: then it counts as a mistake.</summary>
    public ISkeletonView? friend;

    /// <summary>What is said of each pour. The child can take the next bottle meanwhile, and cuts it off.</summary>
    public Func<Bottle, MeasuringGlass, Task> Poured { get; set; } = static (_, _) => Task.CompletedTask;

    private readonly Dictionary<Bottle, MeasuringGlass> _filled = [];
    private StageBase _stage = null!;
    private string _task = "";
    private bool _isOver;
    private int _pouring;
    private Task _told = Task.CompletedTask;
    private CancellationToken _visit;

    /// <summary>Which glass each bottle has filled; the last one, where it has filled several.</summary>
    public IReadOnlyDictionary<Bottle, MeasuringGlass> Filled => _filled;

    /// <summary>Gives the child its task, and ends when all is poured.</summary>
    /// <param name="task">The key of what is to be done.</param>
    /// <param name="story">The key of what is said before that, while the child may begin already.</param>
    public async Task PourAll(StageBase stage, string task, CancellationToken visit, string story = "")
    {
        (_stage, _task, _visit) = (stage, task, visit);
        foreach (var glass in glasses)
            glass.Node.Add<DropPlace>(place => (place.Spot, place.Takes) = (null, piece => piece is Bottle { Amount: > 0 } && !IsFilled(glass)));
        foreach (var bottle in bottles)
        {
            bottle.OnBeginDragEvent += (_, _) => SoundLoader.PlaySfxFromKey(takeSound);
            bottle.Dropped += Judge;
            bottle.Slipped += _ => LandBeside();
            bottle.Settled += () => Pour(bottle, bottle.Place!.Node.Get<MeasuringGlass>()!).Forget();
        }
        SoundLoader.LearnReasons((HasSome, LookForEmpty)).Forget();
        Node[] things = [.. bottles.Select(static bottle => bottle.Node)];
        if (story.Length > 0)
            _stage.TellAndAsk(story, _task, things);
        else
            _stage.GiveTask(_task, things);
        _stage.ShowHow();
        await Wait.Until(() => _isOver, _visit);
    }

    /// <summary>Each empty bottle comes to stand to the right of the glass that it has filled.</summary>
    public Task PairUp() => Task.WhenAll(_filled.Select(pair =>
    {
        var (bottle, glass) = pair;
        var place = glass.Node.Position + new Vector3(((glass.Look.Width + bottle.Look.Width) / 2) + Beside, 0, 0);
        return bottle.Node.MoveTo(place, MoveSeconds).Ease(Ease.InOutQuad).Finished(_visit);
    }));

    private void Judge(Drop drop)
    {
        if (drop.IsRight)
        {
            SoundLoader.PlaySfxFromKey(placeSound);
            _pouring++;
            if (poursAlone || !IsMoreLeft)
                _stage.CloseTurn();
            _stage.Hit();
        }
        else
        {
            if (drop.Place is { } glass)
            {
                glass.Node.ShakePlace(new(12, 0));
                SoundLoader.PlaySfxFromKey(placeSound);
                // What is still to be said of the pour before would cut it off.
                _stage.CloseTurn();
                _stage.ReopenTurn();
                SoundLoader.PlayFromKey(HasSome);
            }
            SoundLoader.PlaySfxFromKey(wrongSound);
            if (friend is null)
                return;
            friend.State.PlayOnce("wrong");
            _stage.MissAndHelp();
            if (_stage.Misses == MissesToShow)
                _stage.ShowStep();
        }
    }

    private void LandBeside()
    {
        SoundLoader.PlaySfxFromKey(wrongSound);
        friend?.State.PlayOnce("curious");
    }

    /// <summary>Pours a bottle into a glass, as far as there is room, and puts it back.</summary>
    private async Task Pour(Bottle bottle, MeasuringGlass glass)
    {
        _filled[bottle] = glass;
        await glass.Take(bottle, MathF.Min(bottle.Amount, glass.Room), pourSound, _visit);
        SoundLoader.PlaySfxFromKey(doneSound);
        var home = bottle.GoHome();
        _pouring--;
        var isDone = glasses.All(IsFilled) || bottles.All(static bottle => bottle.Amount <= 0);
        var isLast = isDone && _pouring == 0;
        var before = _told;
        _told = isDone || (_pouring > 0 && !IsMoreLeft) ? Tell() : _stage.GoOn(Tell);
        var told = _told;
        await home;
        bottle.Enabled = bottle.Amount > 0;
        await told;
        _isOver |= isLast;

        // One after the other, however fast the child is.
        async Task Tell()
        {
            await Task.WhenAny(before);
            // Meanwhile the child may have erred, and hears why.
            await SoundLoader.Quiet(_visit);
            await Poured(bottle, glass);
        }
    }

    private bool IsMoreLeft => Array.Exists(bottles, static bottle => bottle is { Amount: > 0, IsLoose: true });

    private static bool IsFilled(MeasuringGlass glass) => glass.Amount > 0;
}
