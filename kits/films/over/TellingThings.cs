using Tovana.Modules.Common.BrovanBase.ExpTween;

namespace Tovana.Modules.Common.BrovanBase;

/// <summary>
/// Things that tell something when the child touches them, as often as it likes, and a button that comes when it has heard enough of them:
/// <c>await fairies.Explore(Tell, task, Visit)</c>. While one tells, the others wait; only the button goes on at once.
/// </summary>
public sealed class TellingThings : Component, IKnowsNextMoves
{
    private const float ButtonSize = 150;

    private readonly HashSet<Node> _heard = [];
    private IReadOnlyList<Node> _things = [];
    private Node _next = null!;
    private int _enough;
    private Node? _telling;
    private bool _isOver = true;

    private StageBase Stage => Node.FindAbove<StageBase>()!;

    private bool IsOpen => !_isOver && _telling is null && Stage.Interact is { CanInteractAndNotInteracting: true };

    private bool IsEnough => _heard.Count >= _enough;

    /// <param name="button">Where the button comes that leads on.</param>
    /// <param name="order">The button's.</param>
    /// <param name="enough">After so many different ones it comes.</param>
    /// <param name="things">The hand shows them in this order.</param>
    public static TellingThings Add(Node parent, Vector2 button, int order, int enough, params IReadOnlyList<Node> things)
    {
        var next = parent.Picture(Things.Button(Symbol.Right, Colors.Green, ButtonSize), button, order: order).Node;
        next.Area(new(ButtonSize));
        next.IsSwitchedOn = false;
        return new Node("telling things", parent).Add<TellingThings>(own => (own._things, own._next, own._enough) = (things, next, enough));
    }

    /// <summary>The child's turn, as long as it likes. Ends with the button.</summary>
    /// <param name="tell">What is seen and heard when a thing is touched. It may have turns of its own.</param>
    /// <param name="task">The key of the line that asks for it. Whoever waits hears it again, until the button is there.</param>
    public async Task Explore(Func<Node, Task> tell, string task, CancellationToken token)
    {
        (_telling, _isOver) = (null, false);
        while (!_isOver)
        {
            Offer(task);
            await Wait.While(() => _telling is null && !_isOver, token);
            if (_telling is not { } thing)
                continue;
            using var untilNext = CancellationTokenSource.CreateLinkedTokenSource(token);
            var told = Stage.PlayUntil(() => tell(thing), untilNext.Token);
            await Wait.While(() => !told.IsCompleted && !_isOver, token);
            untilNext.Cancel();
            if (!_isOver)
                await told;
            told.Forget();
            _telling = null;
        }
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (!IsOpen)
            return [];
        var things = _things.OrderBy(_heard.Contains);
        return (IsEnough ? things.Prepend(_next) : things).Select(static thing => new Move.Tap(thing));
    }

    protected override void OnStart()
    {
        foreach (var thing in _things)
            Listen(thing, () => IsOpen, () => Touch(thing));
        // Whoever has heard enough needn't listen to the end.
        Listen(_next, () => !_isOver && (IsOpen || _telling is not null), Leave);
    }

    private static void Listen(Node thing, Func<bool> isOpen, Action call)
    {
        var touch = thing.GetOrAdd<ClickableObject>();
        touch.ClickPredicate += (_, _) => isOpen();
        touch.OnClick += (_, _) => call();
    }

    private void Offer(string task)
    {
        if (IsEnough && !_next.IsSwitchedOn)
        {
            SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0162_02_maptile_02);
            Exp_TweenAni.ObjectShowTween(_next);
        }
        Stage.OpenTurn(IsEnough ? Mission_SoundKey.GoOn : task);
        Stage.ShowHow();
    }

    private void Touch(Node thing)
    {
        _telling = thing;
        Answer();
        if (_heard.Add(thing))
            Stage.Hit();
        thing.Pulse();
    }

    private void Leave()
    {
        _isOver = true;
        SoundLoader.StopNarration();
        SoundManager.Instance.StopSfx();
        Answer();
        Stage.Hit();
        Exp_TweenAni.ObjectHideTween(_next);
    }

    private void Answer()
    {
        Stage.Interact!.ClickInteraction();
        Stage.CloseTurn();
        SoundLoader.PlaySfxFromKey(Mission_SoundKey.c0262_01_waterpop);
    }
}
