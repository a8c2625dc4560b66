using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>
/// Something that the child carries to its <see cref="DropPlace"/>. It is judged when the child lets go of it: by what lies below the finger, or
/// below the middle of what is seen. What a place takes stays there, all else glides home.
/// </summary>
public partial class LoosePiece : DragObject, IPointerClick
{
    private const float HomeSeconds = 0.5f, PlaceSeconds = 0.2f, GlideSeconds = 0.3f;
    private const int OrderInHand = 1000;

    private bool _isRaised, _keepsHome, _wasCarried;
    private Node? _tray;
    private Collider? _asleep;
    private Tween? _way, _glide;

    /// <summary>Told when the child answers with it: lets go of it at a place, right or wrong. What doesn't belong there goes home after that.</summary>
    public event Action<Drop>? Dropped;

    /// <summary>
    /// Told when the child lets go of it where that is no answer: beside all places, or at one that is taken while another one waits for it. It glides home,
    /// and the stage helps whoever does so again and again. Where a stage <c>CountsSlips</c>, that is an answer, too.
    /// </summary>
    public event Action<Drop>? Slipped;

    /// <summary>Told when it lies in its place.</summary>
    public event Action? Settled;

    /// <summary>Told when it is back at home.</summary>
    public event Action? CameHome;

    /// <summary>
    /// Whether it goes home by itself when it doesn't belong where it was dropped; else it may lie anywhere, and the lecture judges each drop: it is told of
    /// all of them, and none is a slip.
    /// </summary>
    public bool GoesHome { get; set; } = true;

    /// <summary>Whether it stays at a wrong place until the lecture calls <see cref="GoHome()"/>, so that one sees why it doesn't belong there.</summary>
    public bool StaysWhenWrong { get; set; }

    /// <summary>
    /// Where it lay when it was taken, or what <see cref="KeepHome()"/> said; below the parent it had there, so a tray that moves takes the home along.
    /// </summary>
    public Vector3 Home { get; private set; }

    /// <summary>Where it has found its place, or null.</summary>
    public DropPlace? Place { get; private set; }

    /// <summary>The place out of which the child has taken it last, or null where it lay at home.</summary>
    internal DropPlace? TakenFrom { get; private set; }

    public bool IsGoingHome { get; private set; }

    /// <summary>Whether the child still has to find its place.</summary>
    public bool IsLoose => IsCarried && Place is null && !IsGoingHome && !IsDragging;

    internal Vector3 HomeInWorld => _tray is { IsAlive: true } ? _tray.ToWorld(Home) : Home;

    /// <summary>Whether the finger takes it along; else it stays where it is, and only tells of drags.</summary>
    protected virtual bool IsCarried => true;

    private bool WasPlaced => TakenFrom is not null;

    private Interact? Gate => Interact.Above(Node);

    /// <summary>How long it glides home, unless it is sent there in a time of its own.</summary>
    protected virtual float SecondsHome => HomeSeconds;

    /// <summary>Whether the finger has only pulled at it, and it never came along: letting go of it is no answer then.</summary>
    protected virtual bool IsStuck => false;

    /// <summary>Whether the child may touch it now, as far as its kit knows.</summary>
    protected virtual bool IsTouchable => true;

    /// <summary>Whether the child has taken it, or brought it somewhere.</summary>
    internal bool IsAway => IsCarried && !IsLoose;

    /// <summary>Whether it has a place, and can be taken out again.</summary>
    private bool LiesOpen => IsCarried && Place is { LetsGo: true } && !IsDragging;

    private bool IsChildsTurn => IsTouchable && Gate is null or { CanInteractAndNotInteracting: true };

    public override bool CanBeginDrag(PointerEvent pointer) => (IsLoose || LiesOpen || !IsCarried) && IsChildsTurn && base.CanBeginDrag(pointer);

    /// <summary>Taking it in hand can be heard, also where a lecture has no sound of its own for that.</summary>
    public override void OnBeginDrag(PointerEvent pointer)
    {
        if (IsCarried && CanBeginDrag(pointer))
            TouchSound.With(() => base.OnBeginDrag(pointer));
        else
            base.OnBeginDrag(pointer);
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        if (!IsSameBeginDragPointerEventData(pointer))
            return;
        base.OnEndDrag(pointer);
        if (!IsCarried || !IsAlive)
            return;
        // The stage may have ended meanwhile, or gone away with all that it holds.
        if (!Node.IsActive)
            Lie(Home);
        else if (Gate is { CanInteract: false })
            GoHome().Forget();
        else if (WasPlaced && TapTakesOut && IsTap(pointer))
            GoHome().Forget();
        else if (!WasPlaced && IsTap(pointer))
        {
            LeaveForTray();
            Lie(Home);
            CameHome?.Invoke();
            Tap(pointer);
        }
        else if (IsStuck)
        {
            GoHome(PlaceSeconds).Forget();
            Gate?.Stray();
        }
        else if (!WasPlaced && Gate is { CountsSlips: false } && IsBroughtBack(pointer))
            // It lies there nearly, and whoever takes it again at once needn't wait.
            GoHome(PlaceSeconds).Forget();
        else
            Judge(pointer);
    }

    /// <summary>Lets it be heard that it comes into its place, and that it goes home.</summary>
    public void Sounds(string placed, string home)
    {
        Dropped += drop => SoundLoader.PlaySfxFromKey(drop.IsRight ? placed : home);
        Slipped += _ => SoundLoader.PlaySfxFromKey(home);
    }

    /// <summary>Says this when the child brings it to a place that is taken, while another one waits for it; else it hears just that.</summary>
    public void SaysWhenTaken(string line) => Slipped += drop => SoundLoader.PlayFromKey(drop.Place is null ? "" : line);

    /// <summary>A friend looks after it while the child carries it.</summary>
    public void WatchedBy(ISkeletonView friend)
    {
        OnBeginDragEvent += (_, _) => friend.LookAt(Node);
        OnEndDragEvent += (_, _) => friend.LookAt(null);
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        _glide?.Kill();
        (TakenFrom, _wasCarried) = (Place, false);
        if (WasPlaced)
            LeaveForTray();
        else
            StayAtHome();
        Raise(true);
        Gate?.AddInteractionCount();
        LookForPlaces();
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        _wasCarried |= !IsTrembling(pointer);
        ComeNear(pointer.WorldPosition);
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        Gate?.RemoveInteractionCount();
        _inviting.ForEach(static place => place.Swell(false));
    }

    private void Judge(PointerEvent pointer)
    {
        var (place, isRight) = FindPlace(pointer.WorldPosition);
        if (isRight)
            Settle(place!);
        var drop = new Drop(this, place, isRight);
        var isSlip = !isRight && IsSlip(place);
        if (isSlip)
            Slip(drop);
        else
            Answer(drop);
        if (isRight || !IsAlive || IsGoingHome)
            return;
        if (isSlip || (GoesHome && !StaysWhenWrong))
            GoHome().Forget();
        else
            Raise(false);
    }

    /// <summary>Whether letting go of it there is no answer. That is decided only here: whatever <see cref="Dropped"/> tells of may count as a mistake.</summary>
    private bool IsSlip(DropPlace? place) => GoesHome && Gate is not { CountsSlips: true } && (place is null || (!place.IsFree && !place.IsWrongFor(this) && IsWantedBeside(place)));

    /// <summary>Whether another place waits for it.</summary>
    internal bool IsWantedBeside(DropPlace place) => Game.Scenes.FindAll<DropPlace>(Among.Active).Any(other => other != place && other.IsFree && other.Wants(this));

    private void Slip(Drop drop) => TouchSound.WithSlip(() =>
    {
        // An empty place that nobody asks for yet isn't taken.
        var taken = drop.Place is { Pieces.Count: > 0 } ? drop.Place : null;
        // Whoever takes something out of its place again knows how things are carried.
        if (taken is not null && !WasPlaced)
            Gate?.Refuse();
        Slipped?.Invoke(drop);
        if (!WasPlaced && IsAlive)
            Gate?.Slip(this, taken);
    });

    private void Answer(Drop drop)
    {
        if (Gate is { } gate)
            gate.Chosen = Choice.Drop(this, drop.Place);
        drop.Place?.Tell(drop);
        Dropped?.Invoke(drop);
        if (drop.Place is null)
            Gate?.Take();
    }

    private void Lie(Vector3 place)
    {
        // Its home may have moved on the way; it is there already.
        _glide?.Kill();
        (Node.LocalPosition, IsGoingHome) = (place, false);
        Regain();
        Raise(false);
    }

    /// <summary>In the hand it lies over all else.</summary>
    private void Raise(bool isInHand)
    {
        if (_isRaised == isInHand || !IsCarried)
            return;
        _isRaised = isInHand;
        // On a canvas the last one lies on top.
        if (isInHand && Node.Rect is not null)
            Node.SiblingIndex = -1;
        var steps = isInHand ? OrderInHand : -OrderInHand;
        foreach (var renderer in Node.FindAll<Renderer>())
            renderer.SortingOrder += steps;
        foreach (var group in Node.FindAll<SortingGroup>())
            group.SortingOrder += steps;
    }
}
