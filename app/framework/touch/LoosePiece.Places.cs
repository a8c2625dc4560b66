using Tovana.Common.Extensions;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <content>While it is carried, places that it comes near may swell, and it may get the size that it has there; at home it is as before.</content>
public partial class LoosePiece
{
    private List<DropPlace> _inviting = [], _fitting = [];
    private Vector3? _sizeAtHome;
    private Tween? _growth;

    private void LookForPlaces()
    {
        var places = Game.Scenes.FindAll<DropPlace>();
        _inviting = [.. places.Where(static place => place.Swelling != 1)];
        _fitting = [.. places.Where(static place => place.SizeOf is not null)];
        if (_fitting.Count > 0)
            _sizeAtHome ??= Node.LocalScale;
    }

    private void ComeNear(Vector3 finger)
    {
        foreach (var place in _inviting)
            place.Swell(IsOver(place, finger, Node.ExGetSeenMiddle()));
        if (_sizeAtHome is not { } own)
            return;
        // The place counts to which most of the way is done.
        var (size, left) = (own, 1f);
        foreach (var place in _fitting.Where(static place => place is { IsAlive: true, IsFree: true }))
        {
            var goal = place.GoalOf(this);
            var rest = Vector3.Distance(Node.Position, goal) / MathF.Max(1, Vector3.Distance(HomeInWorld, goal));
            if (rest < left)
                (size, left) = (new(place.SizeOf!(this)), rest);
        }
        Node.LocalScale = Vector3.Lerp(size, own, left);
    }

    /// <summary>Gets the size that it has in this place.</summary>
    private void Fit(DropPlace place)
    {
        if (place.SizeOf is not { } sizeOf)
            return;
        _sizeAtHome ??= Node.LocalScale;
        Grow(new(sizeOf(this)), PlaceSeconds);
    }

    /// <summary>Gets its own size again, on its way home.</summary>
    private void Regain(float seconds)
    {
        if (_sizeAtHome is { } own)
            Grow(own, seconds);
    }

    /// <summary>Has its own size again: it is at home.</summary>
    private void Regain()
    {
        _growth?.Kill();
        (Node.LocalScale, _sizeAtHome) = (_sizeAtHome ?? Node.LocalScale, null);
    }

    private void Grow(Vector3 size, float seconds)
    {
        _growth?.Kill();
        _growth = Node.ScaleTo(size, seconds);
    }

    /// <summary>Glides into its place, and belongs there from now on. So it does by itself when the child carries it there.</summary>
    public void Settle(DropPlace place)
    {
        if (Place is null && !_isRaised)
            StayAtHome();
        Leave();
        Place = place;
        var spot = place.Add(this);
        if (place.TakesAlong)
            Node.SetParent(place.Node);
        // Whoever pulls a box takes hold of what lies in it, too.
        if (!place.LetsGo && place.Node.FindAbove<DragEventObject>() is not null and not LoosePiece && Node.Get<Collider>() is { Enabled: true } area)
            (_asleep, area.Enabled) = (area, false);
        Fit(place);
        // Where a place has no spots it stays where it is, or where the lecture puts it.
        _way = spot is { } there ? Enter(place, there) : Node.MoveBy(default, 0);
        _way.OnComplete(() =>
        {
            Raise(false);
            Settled?.Invoke();
        });
    }

    /// <summary>Its way to where it comes to lie, seen from the place. It leads through the world: the piece may get another parent meanwhile, and its place may move.</summary>
    protected virtual Tween Enter(DropPlace place, Vector3 spot)
    {
        var start = Node.Position;
        return Tween.Between(0, 1, PlaceSeconds, done => Node.Position = place.IsAlive ? Vector3.Lerp(start, place.Node.ToWorld(spot), done) : Node.Position).On(Node);
    }

    /// <summary>Where it would be dropped now, and whether it belongs there.</summary>
    private (DropPlace? Place, bool IsRight) FindPlace(Vector3 finger)
    {
        var middle = Node.ExGetSeenMiddle();
        return Game.Scenes.FindAll<DropPlace>()
            .Where(place => IsOver(place, finger, middle))
            .Select(place => (Place: place, IsRight: place.Accepts(this)))
            // Where places overlap, the child meant the right one, and a full one least.
            .OrderByDescending(static found => found.IsRight).ThenByDescending(static found => found.Place.IsOpen).ThenBy(found => Vector3.Distance(found.Place.Node.Position, middle))
            .FirstOrDefault();
    }

    /// <summary>Whether it would be dropped there. A piece that is a place, too, lies below the finger itself.</summary>
    private bool IsOver(DropPlace place, Vector3 finger, Vector3 middle) => (place.IsOpen || place.Pieces.Count > 0) && !place.Node.IsBelow(Node) && (place.Covers(finger) || place.Covers(middle));
}
