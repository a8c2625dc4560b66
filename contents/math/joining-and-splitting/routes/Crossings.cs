namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>
/// Ways that cross in rows of three. A swipe or an arrow sends the traveller from above to the next crossing, never back, until it is below.
/// Where only one way is left, it goes on by itself.
/// </summary>
public sealed class Crossings : DragEventObject, IKnowsNextMoves
{
    private const int Side = 3;
    private const float Swipe = 60, Shown = 200;

    private static readonly (int X, int Y)[] s_ways = [(0, 1), (1, 0), (-1, 0)];

    private readonly HashSet<(int X, int Y)> _passed = [(0, -1)];

    private (int X, int Y) _at = (0, -1);
    private Vector3 _swipeStart;
    private bool _isOnWay, _hasGone;

    public Traveller traveller = null!;

    /// <summary>What sends it down, to the right and to the left.</summary>
    public ClickableObject[] arrows = [];

    /// <summary>The upper left crossing, and how far it is from there to the next ones.</summary>
    public Vector2 first, apart;

    /// <summary>Whether each swipe sends it only to the next crossing; else a finger that stays down leads it on.</summary>
    public bool goesOnce;

    /// <summary>Told whenever the child sends it on.</summary>
    public event Action? Sent;

    /// <summary>Told when the child has pushed it where no way leads.</summary>
    public event Action? Refused;

    /// <summary>Told when it is below.</summary>
    public event Action? Arrived;

    public override bool CanBeginDrag(PointerEvent pointer) => CanGo && base.CanBeginDrag(pointer);

    private Interact? Gate => Interact.Above(Node);

    private bool CanGo => !_isOnWay && _at.Y < Side - 1 && Gate is { CanInteractAndNotInteracting: true };

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        CanGo ? Open().Select(way => new Move.Drag(Node, () => Node.Position + (new Vector3(way.X, -way.Y, 0) * Shown))) : [];

    /// <summary>Shows where it may go, once the child's turn has come.</summary>
    public void ShowWays()
    {
        foreach (var (arrow, way) in arrows.Zip(s_ways))
            arrow.Node.IsSwitchedOn = !_isOnWay && Open().Contains(way);
    }

    protected override void OnCreate()
    {
        foreach (var (arrow, way) in arrows.Zip(s_ways))
        {
            arrow.Node.IsSwitchedOn = false;
            arrow.ClickPredicate += (_, _) => CanGo;
            arrow.OnClick += (_, _) =>
            {
                Gate!.ClickInteraction();
                Go(way).Forget();
            };
        }
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        (_swipeStart, _hasGone) = (pointer.PressWorldPosition, false);
        Gate!.AddInteractionCount();
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        if (_hasGone && goesOnce)
            return;
        // A finger that stays down leads it on from crossing to crossing.
        if (_isOnWay || _at.Y == Side - 1)
            _swipeStart = pointer.WorldPosition;
        var swipe = (pointer.WorldPosition - _swipeStart).AsVector2();
        if (swipe.Length() >= Swipe)
            Follow(swipe);
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        Gate?.RemoveInteractionCount();
        if (_hasGone || _isOnWay)
            return;
        SoundLoader.PlaySfxFromKey(Routes_SoundKey.closed);
        foreach (var arrow in arrows)
            arrow.Node.Pulse(1.3f);
        Refused?.Invoke();
    }

    /// <summary>Goes where a finger went, if a way leads there.</summary>
    private void Follow(Vector2 swipe)
    {
        var direction = MathUtils.GetDirectionVector(swipe);
        foreach (var way in Open().Where(way => new Vector2(way.X, -way.Y) == direction).ToArray())
        {
            _hasGone = true;
            Go(way).Forget();
        }
    }

    /// <summary>The ways that it may take: not out of the field, and not back.</summary>
    private IEnumerable<(int X, int Y)> Open() => s_ways.Where(way =>
    {
        var (x, y) = (_at.X + way.X, _at.Y + way.Y);
        return x is >= 0 and < Side && y is >= 0 and < Side && !_passed.Contains((x, y));
    });

    private async Task Go((int X, int Y) way)
    {
        _isOnWay = true;
        ShowWays();
        Sent?.Invoke();
        for ((int X, int Y)? next = way; next is { } step; next = _at.Y < Side - 1 && Open().ToArray() is [var only] ? only : null)
        {
            _at = (_at.X + step.X, _at.Y + step.Y);
            _passed.Add(_at);
            await traveller.Go(first + (new Vector2(_at.X, -_at.Y) * apart));
        }
        _isOnWay = false;
        if (_at.Y == Side - 1)
            Arrived?.Invoke();
        else
            ShowWays();
    }
}
