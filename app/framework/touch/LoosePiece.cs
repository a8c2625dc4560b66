using Tovana.Common.Extensions;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>
/// Something that the child carries to its <see cref="DropPlace"/>. It is judged when the child lets go of it: by what lies below the finger, or
/// below the middle of what is seen. What belongs there stays, all else glides home.
/// </summary>
public class LoosePiece : DragObject, IPointerClick
{
    private const float HomeSeconds = 0.5f, PlaceSeconds = 0.2f;
    private const int OrderInHand = 1000;

    private bool _isRaised;

    /// <summary>Told when the child lets go of it. What doesn't belong there goes home after that.</summary>
    public event Action<Drop>? Dropped;

    /// <summary>Told when it is back at home.</summary>
    public event Action? CameHome;

    /// <summary>Told of a tap, for lectures in which that is enough. Letting go of it is none.</summary>
    public event Action? Tapped;

    /// <summary>Whether it goes home by itself when it doesn't belong where it was dropped; else the lecture calls <see cref="GoHome"/>.</summary>
    public bool GoesHome { get; set; } = true;

    /// <summary>Where it lay when it was taken, below its parent: a tray that moves takes the home along.</summary>
    public Vector3 Home { get; private set; }

    /// <summary>Where it has found its place, or null.</summary>
    public DropPlace? Place { get; private set; }

    public bool IsGoingHome { get; private set; }

    /// <summary>Whether the child still has to find its place.</summary>
    public bool IsLoose => Place is null && !IsGoingHome && !IsDragging;

    /// <summary>The gate of the stage that plays.</summary>
    private Interact? Gate => Node.FindAbove<ShareData>()?.currentStageData?.Interact;

    private bool IsChildsTurn => Gate is null or { CanInteractAndNotInteracting: true };

    public override bool CanBeginDrag(PointerEvent pointer) => IsLoose && IsChildsTurn && base.CanBeginDrag(pointer);

    public override void OnEndDrag(PointerEvent pointer)
    {
        if (!IsSameBeginDragPointerEventData(pointer))
            return;
        base.OnEndDrag(pointer);
        // The stage may have ended meanwhile, or gone away with all that it holds.
        if (!Node.IsActive)
            Lie(Home);
        else if (Gate is { CanInteract: false })
            GoHome().Forget();
        else
            Judge(pointer.WorldPosition);
    }

    /// <summary>Glides to where it came from, out of its place, too.</summary>
    public async Task GoHome()
    {
        Place?.Remove(this);
        (Place, IsGoingHome) = (null, true);
        if (await Node.MoveLocalTo(Home, HomeSeconds).Ease(Ease.InOutQuad).Finished(Lifetime.Token))
            return;
        Lie(Home);
        CameHome?.Invoke();
    }

    public override bool IsOpenFor(PointerTargetKind kind) =>
        kind == PointerTargetKind.Tap ? Tapped is not null && IsLoose && IsChildsTurn : base.IsOpenFor(kind);

    void IPointerClick.OnPointerClick(PointerEvent pointer)
    {
        if (!pointer.IsDragging && IsLoose && IsChildsTurn)
            Tapped?.Invoke();
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        Home = Node.LocalPosition;
        Raise(true);
        Gate?.AddInteractionCount();
    }

    protected override void OnEndDragContents(PointerEvent pointer) => Gate?.RemoveInteractionCount();

    private void Judge(Vector3 finger)
    {
        var middle = Node.ExGetSeenMiddle();
        var (place, isRight) = Game.Scenes.FindAll<DropPlace>()
            .Where(place => place.IsFree && (place.Covers(finger) || place.Covers(middle)))
            .Select(place => (Place: place, IsRight: place.Takes(this)))
            // Where places overlap, the child meant the right one.
            .OrderByDescending(static found => found.IsRight).ThenBy(found => Vector3.Distance(found.Place.Node.Position, middle))
            .FirstOrDefault();
        if (isRight)
            Settle(place);
        Dropped?.Invoke(new(this, place, isRight));
        if (!isRight && GoesHome && IsAlive && !IsGoingHome)
            GoHome().Forget();
    }

    private void Settle(DropPlace place)
    {
        Place = place;
        if (place.Spot is { } spot)
            Node.MoveTo(place.Node.ToWorld(new Vector3(spot(place.Pieces.Count), 0)), PlaceSeconds).OnComplete(() => Raise(false));
        else
            Raise(false);
        place.Add(this);
    }

    private void Lie(Vector3 place)
    {
        (Node.LocalPosition, IsGoingHome) = (place, false);
        Raise(false);
    }

    /// <summary>In the hand it lies over all else.</summary>
    private void Raise(bool isInHand)
    {
        if (_isRaised == isInHand)
            return;
        _isRaised = isInHand;
        var steps = isInHand ? OrderInHand : -OrderInHand;
        foreach (var renderer in Node.FindAll<Renderer>())
            renderer.SortingOrder += steps;
        foreach (var group in Node.FindAll<SortingGroup>())
            group.SortingOrder += steps;
    }
}
