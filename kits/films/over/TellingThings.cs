namespace Tovana.Modules.Common.BrovanBase;

/// <summary>
/// Things that tell something when the child touches them, as often as it likes, and a button that comes when it has heard enough of them:
/// <c>await fairies.Explore(Tell, task, Visit)</c>. While one tells, the others wait, unless it <see cref="GoesOn"/>; only the button goes on at once.
/// With <see cref="AddChoice"/> the child takes one of them, and may change its mind: <c>var tool = await tools.Choose(Tell, task, Visit)</c>.
/// What can be carried, or gives the child something to carry, counts when that was brought to a <see cref="DropPlace"/>. It tells then, and when it is
/// touched; the piece's <see cref="LoosePiece.Place"/> says which of both it was. The places want nothing by themselves, so that only these things lead there.
/// </summary>
public sealed class TellingThings : Component
{
    private const float ButtonSize = 150, FrameRoom = 26, FrameWidth = 12;

    private readonly HashSet<Node> _heard = [];

    /// <summary>For each of several that are alike, the one that counts for all.</summary>
    private readonly Dictionary<Node, Node> _alike = [];
    private IReadOnlyList<Node> _things = [];
    private Node _next = null!;
    private int _enough;

    /// <summary>Where the child takes one: what it has touched last, and the frame around it.</summary>
    private Node? _chosen, _frame;
    private bool _isChoice, _isTickTold, _isBell, _goesOn, _answersAgain, _isKnown, _isCountedByStage, _hidesButton, _tellsFirst;

    /// <summary>While one tells: what the child touches to go on.</summary>
    private TaskCompletionSource<Node>? _telling;

    /// <summary>The key of what a child hears who has heard enough, and waits.</summary>
    public string goOn = Mission_SoundKey.GoOn;

    /// <summary>What is heard when one is touched, unless each has a sound of its own.</summary>
    public string sound = Mission_SoundKey.c0262_01_waterpop;

    /// <summary>What happens to one that has told already and is touched while another tells, which goes on then; unless this is set, it is cut off.</summary>
    public Action<Node>? again;

    /// <summary>Who tells now.</summary>
    private Node? _teller;

    private StageBase Stage => Node.FindAbove<StageBase>()!;

    /// <summary>Whether the child has heard enough of them, and may go on.</summary>
    public bool IsEnough => _heard.Count >= _enough;

    /// <summary>What the child hasn't touched yet.</summary>
    public IEnumerable<Node> News => _things.Where(thing => !_heard.Contains(KindOf(thing)));

    /// <param name="button">Where the button comes that leads on.</param>
    /// <param name="order">The button's.</param>
    /// <param name="enough">After so many different ones it comes.</param>
    /// <param name="things">The hand shows them in this order.</param>
    public static TellingThings Add(Node parent, Vector2 button, int order, int enough, params IReadOnlyList<Node> things) =>
        Add(parent, Button(parent, Symbol.Right, button, order), enough, things, isBell: false);

    /// <param name="bell">Leads on in place of the button, and is there from the start. Until the child has heard enough, it tells like the others.</param>
    public static TellingThings Add(Node parent, Node bell, int enough, params IReadOnlyList<Node> things) => Add(parent, bell, enough, things, isBell: true);

    /// <summary>Things of which the child takes one. What it has touched last has a frame, and a tick comes with the first.</summary>
    /// <param name="tick">Where it comes.</param>
    /// <param name="order">That of the tick and of the frame.</param>
    /// <param name="things">Each has its area already. Hand and robot take the first.</param>
    public static TellingThings AddChoice(Node parent, Vector2 tick, int order, params IReadOnlyList<Node> things)
    {
        var choice = Add(parent, Button(parent, Symbol.Check, tick, order), enough: 1, things, isBell: false);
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

    /// <summary>Lets the child touch the next one while one tells, which cuts that off. Not where something has to come to its end first.</summary>
    /// <param name="answersAgain">Whether the one that tells answers the next touch, too.</param>
    public TellingThings GoesOn(bool answersAgain = false)
    {
        (_goesOn, _answersAgain) = (true, answersAgain);
        return this;
    }

    /// <summary>While one tells again, the button isn't there.</summary>
    public TellingThings HidesButton()
    {
        _hidesButton = true;
        return this;
    }

    /// <summary>The tick of a choice only comes when something has told to its end.</summary>
    public TellingThings TellsFirst()
    {
        _tellsFirst = true;
        return this;
    }

    /// <summary>The child has touched others in the same way before: the hand only comes to whoever waits.</summary>
    public TellingThings AsBefore()
    {
        _isKnown = true;
        return this;
    }

    /// <summary>A touch alone isn't enough here: the stage says with <see cref="Count"/> what the child has heard.</summary>
    public TellingThings CountedByStage()
    {
        _isCountedByStage = true;
        return this;
    }

    /// <summary>Something else has shown what this thing does. True when that is new.</summary>
    public bool Count(Node thing)
    {
        var isNew = _heard.Add(KindOf(thing));
        if (_telling is null)
            ShowButton();
        return isNew;
    }

    /// <summary>The child's turn, as long as it likes. Ends with the button. The hand is at the first thing at once, unless the child has to choose, or knows how.</summary>
    /// <param name="tell">What is seen and heard when a thing is touched. It may have turns of its own.</param>
    /// <param name="task">The key of the line that asks for it. Whoever waits hears it again, until the button is there.</param>
    public async Task Explore(Func<Node, Task> tell, string task, CancellationToken token)
    {
        var first = Offer(task, token);
        if (_heard.Count == 0 && !_isChoice && !_isKnown)
            Stage.ShowStep();
        var touched = await first;
        while (touched != _next || !IsEnough)
            touched = await Listen(touched, tell, token) ?? await Offer(task, token);
        SoundManager.Instance.StopSfx();
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0262_01_waterpop);
        _frame?.Destroy();
        _frame = null;
        if (!_isBell)
            Exp_TweenAni.ObjectHideTween(_next);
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

    /// <summary>Whoever has heard enough needn't listen to the end, and who chooses needn't hear the end of what it doesn't want.</summary>
    protected override void OnStart()
    {
        foreach (var thing in _isChoice || _goesOn ? _things.Append(_next) : [_next])
            thing.GetOrAdd<ClickableObject>().Listen(() => _telling is not null && (_answersAgain || thing != _teller) && (IsEnough || (_goesOn && thing != _next)), _ =>
            {
                if (again is not null && _heard.Contains(KindOf(thing)))
                {
                    SoundLoader.PlaySfxFromKey(sound);
                    again(thing);
                    return;
                }
                SoundLoader.StopNarration();
                Stage.CloseTurn();
                Stage.Hit();
                _telling!.TrySetResult(thing);
            });
    }

    private static TellingThings Add(Node parent, Node next, int enough, IReadOnlyList<Node> things, bool isBell) =>
        new Node("telling things", parent).Add<TellingThings>(own => (own._things, own._next, own._enough, own._isBell) = (things, next, enough, isBell));

    private static Node Button(Node parent, Symbol symbol, Vector2 at, int order)
    {
        var button = parent.Picture(Things.Button(symbol, Colors.Green, ButtonSize), at, order: order).Node;
        button.Area(new(ButtonSize));
        button.IsSwitchedOn = false;
        return button;
    }

    private Node KindOf(Node thing) => _alike.GetValueOrDefault(thing, thing);

    /// <summary>Whoever waits is led to what is new.</summary>
    private Task<Node> Offer(string task, CancellationToken token)
    {
        ShowButton();
        if (_isChoice && IsEnough && !_isTickTold)
        {
            _isTickTold = true;
            SoundLoader.PlayFromKey(Mission_SoundKey.TakeIt);
        }
        var things = _things.OrderBy(thing => _heard.Contains(KindOf(thing)));
        IReadOnlyList<Node> offered = [.. _isBell && !IsEnough ? things.Append(_next) : things.Prepend(_next)];
        return _isChoice ? Stage.Choose(offered, !IsEnough ? task : Mission_SoundKey.TakeIt, token) : Stage.Explore(offered, !IsEnough ? task : goOn, token);
    }

    /// <summary>Lets the button come when the child has heard enough, also while one still tells: as soon as somebody asks for it. True when that is now.</summary>
    public bool ShowButton()
    {
        if (!IsEnough || _next.IsSwitchedOn)
            return false;
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0162_02_maptile_02);
        Exp_TweenAni.ObjectShowTween(_next);
        return true;
    }

    /// <summary>Lets a thing tell. Gives what the child has touched to go on, if it hasn't listened to the end.</summary>
    private async Task<Node?> Listen(Node thing, Func<Node, Task> tell, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(sound);
        (_telling, _teller) = (new(), thing);
        if (_hidesButton)
            _next.IsSwitchedOn = false;
        if (!_isCountedByStage && thing != _next && thing.Find<LoosePiece>() is not { Place: null })
            Count(thing);
        if (_isChoice)
        {
            Mark(thing);
            if (!_tellsFirst)
                ShowButton();
        }
        using var untilNext = CancellationTokenSource.CreateLinkedTokenSource(token);
        var (told, next) = (Stage.PlayUntil(() => tell(thing), untilNext.Token), _telling.Task);
        await Task.WhenAny(told, next);
        _telling = null;
        if (next.IsCompleted)
        {
            untilNext.Cancel();
            told.Forget();
            // Whoever never listens to the end finds the way on, too.
            if (!_hidesButton && !_tellsFirst)
                ShowButton();
            return await next;
        }
        await told;
        return null;
    }
}
