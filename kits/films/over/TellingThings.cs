namespace Tovana.Modules.Common.BrovanBase;

/// <summary>
/// Things that tell something when the child touches them, as often as it likes, and a button that comes when it has heard enough of them:
/// <c>await fairies.Explore(Tell, task, Visit)</c>. While one tells, the others wait; only the button goes on at once.
/// With <see cref="AddChoice"/> the child takes one of them, and may change its mind: <c>var tool = await tools.Choose(Tell, task, Visit)</c>.
/// </summary>
public sealed partial class TellingThings : Component, IKnowsNextMoves
{
    private const float ButtonSize = 150, FrameRoom = 26, FrameWidth = 12;

    private readonly HashSet<Node> _heard = [];

    /// <summary>For each of several that are alike, the one that counts for all.</summary>
    private readonly Dictionary<Node, Node> _alike = [];
    private IReadOnlyList<Node> _things = [];
    private Node _next = null!;
    private int _enough;
    private Node? _telling;

    /// <summary>Where the child takes one: what it has touched last, and the frame around it.</summary>
    private Node? _chosen, _frame;
    private bool _isOver = true, _isChoice;

    /// <summary>The key of what a child hears who has heard enough, and waits.</summary>
    public string goOn = Mission_SoundKey.GoOn;

    private StageBase Stage => Node.FindAbove<StageBase>()!;

    private bool IsOpen => !_isOver && _telling is null && Stage.Interact is { CanInteractAndNotInteracting: true };

    /// <summary>Whether the child has heard enough of them, and may go on.</summary>
    public bool IsEnough => _heard.Count >= _enough;

    /// <param name="button">Where the button comes that leads on.</param>
    /// <param name="order">The button's.</param>
    /// <param name="enough">After so many different ones it comes.</param>
    /// <param name="things">The hand shows them in this order.</param>
    public static TellingThings Add(Node parent, Vector2 button, int order, int enough, params IReadOnlyList<Node> things) =>
        Add(parent, Symbol.Right, button, order, enough, things);

    /// <summary>Things of which the child takes one. What it has touched last has a frame, and a tick comes with the first.</summary>
    /// <param name="tick">Where it comes.</param>
    /// <param name="order">That of the tick and of the frame.</param>
    /// <param name="things">Each has its area already. Hand and robot take the first.</param>
    public static TellingThings AddChoice(Node parent, Vector2 tick, int order, params IReadOnlyList<Node> things)
    {
        var choice = Add(parent, Symbol.Check, tick, order, enough: 1, things);
        choice._isChoice = true;
        return choice;
    }

    /// <summary>Whoever has touched one of these has touched them all: three hens, say.</summary>
    public TellingThings Alike(params IReadOnlyList<Node> things)
    {
        foreach (var thing in things)
            _alike[thing] = things[0];
        return this;
    }

    /// <summary>Something else has shown what this thing does. True when that is new.</summary>
    public bool Count(Node thing)
    {
        var isNew = _heard.Add(KindOf(thing));
        if (_telling is null && !_isOver)
            ShowButton();
        return isNew;
    }

    /// <summary>The child's turn, as long as it likes. Ends with the button.</summary>
    /// <param name="tell">What is seen and heard when a thing is touched. It may have turns of its own.</param>
    /// <param name="task">The key of the line that asks for it. Whoever waits hears it again, until the button is there.</param>
    public async Task Explore(Func<Node, Task> tell, string task, CancellationToken token)
    {
        (_telling, _isOver) = (null, false);
        while (!_isOver)
        {
            if (_telling is null)
                Offer(task);
            await Wait.While(() => _telling is null && !_isOver, token);
            if (_telling is not { } thing)
                continue;
            using var untilNext = CancellationTokenSource.CreateLinkedTokenSource(token);
            var told = Stage.PlayUntil(() => tell(thing), untilNext.Token);
            await Wait.While(() => !told.IsCompleted && !_isOver && _telling == thing, token);
            untilNext.Cancel();
            if (!_isOver && _telling == thing)
                await told;
            told.Forget();
            if (_telling == thing)
                _telling = null;
        }
    }

    /// <summary>The same for a choice. Gives the thing that was touched last when the child pressed the tick.</summary>
    public async Task<Node> Choose(Func<Node, Task> tell, string task, CancellationToken token)
    {
        await Explore(tell, task, token);
        return _chosen!;
    }

    /// <summary>Puts the frame around one, such as what the child has chosen last time.</summary>
    public void Mark(Node thing)
    {
        _frame?.Destroy();
        var area = thing.Get<BoxCollider>()!;
        var size = area.Size + new Vector2(FrameRoom);
        _frame = thing.Picture(Picture.Draw($"frame {size}", size.X + FrameWidth, size.Y + FrameWidth, p => p.Stroke(Craft.Box(0, 0, size.X, size.Y, 34), Colors.Yellow, FrameWidth)), area.Offset, order: _next.Get<SpriteRenderer>()!.SortingOrder).Node;
        _chosen = thing;
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (!IsOpen)
            return [];
        var things = _things.OrderBy(thing => _heard.Contains(KindOf(thing)));
        return (IsEnough ? things.Prepend(_next) : things).Select(HowTo);
    }

    protected override void OnStart()
    {
        foreach (var thing in _things)
            if (thing.Find<LoosePiece>() is { } piece)
                ListenToCarried(thing, piece);
            else
                Listen(thing, () => IsOpen || MayChangeTo(thing), () => Touch(thing));
        // Whoever has heard enough needn't listen to the end.
        Listen(_next, () => !_isOver && (IsOpen || (IsEnough && _telling is not null)), () =>
        {
            if (IsEnough)
                Leave();
            else
                Touch(_next, counts: false);
        });
    }

    /// <summary>Who chooses needn't hear the end of what it doesn't want.</summary>
    private bool MayChangeTo(Node thing) => _isChoice && !_isOver && _telling is { } other && other != thing;

    private static TellingThings Add(Node parent, Symbol symbol, Vector2 button, int order, int enough, IReadOnlyList<Node> things)
    {
        var next = parent.Picture(Things.Button(symbol, Colors.Green, ButtonSize), button, order: order).Node;
        next.Area(new(ButtonSize));
        next.IsSwitchedOn = false;
        return new Node("telling things", parent).Add<TellingThings>(own => (own._things, own._next, own._enough) = (things, next, enough));
    }

    private static void Listen(Node thing, Func<bool> isOpen, Action call)
    {
        var touch = thing.GetOrAdd<ClickableObject>();
        touch.ClickPredicate += (_, _) => isOpen();
        touch.OnClick += (_, _) => call();
    }

    private Node KindOf(Node thing) => _alike.GetValueOrDefault(thing, thing);

    private void Offer(string task)
    {
        ShowButton();
        Stage.OpenTurn(!IsEnough ? task : _isChoice ? Mission_SoundKey.TakeIt : goOn);
        Stage.ShowHow();
    }

    private void ShowButton()
    {
        if (!IsEnough || _next.IsSwitchedOn)
            return;
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0162_02_maptile_02);
        Exp_TweenAni.ObjectShowTween(_next);
    }

    private void Touch(Node thing, bool counts = true)
    {
        _telling = thing;
        Answer();
        if (counts && Count(thing))
            Stage.Hit();
        thing.Pulse();
        if (!_isChoice)
            return;
        Mark(thing);
        ShowButton();
    }

    private void Leave()
    {
        _isOver = true;
        SoundLoader.StopNarration();
        SoundManager.Instance.StopSfx();
        Answer();
        Stage.Hit();
        _frame?.Destroy();
        _frame = null;
        if (!_isBell)
            Exp_TweenAni.ObjectHideTween(_next);
    }

    private void Answer()
    {
        Stage.Interact!.ClickInteraction();
        Stage.CloseTurn();
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0262_01_waterpop);
    }
}
