using Tovana.Common.Extensions;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <content>While it is carried, places that it comes near may swell, and it may get the size that it has there; at home it is as before.</content>
public partial class LoosePiece
{
    /// <summary>So far beside its place something right may be let go.</summary>
    internal const float FarthestMiss = 120;

    /// <summary>So much nearer to the middle of a wrong place than to that of the right one, it was meant for the wrong one, and no finger has slipped.</summary>
    internal const float ClearlyNearer = 50;

    /// <summary>So far around its middle it already touches the place to which it belongs: that takes it then, also where it lies on another one, too.</summary>
    public float Touching { get; set; }

    private List<DropPlace> _inviting = [], _fitting = [];
    private Vector3? _sizeAtHome;
    private Tween? _growth;

    private void LookForPlaces()
    {
        var places = Game.Scenes.FindAll<DropPlace>();
        _inviting = [.. places.Where(static place => place.Swelling != 1)];
        _fitting = [.. places.Where(static place => place.SizeOf is not null)];
        // What one sees of them is found out meanwhile: when the child lets go, nothing may stop for that.
        Picture[] looks = [.. places.SelectMany(static place => place.Looks).SelectMany(static look => look.FindAll<SpriteRenderer>(Among.Active)).Select(static part => part.Sprite?.Picture).OfType<Picture>().Distinct()];
        LookAt(looks, Game.Work).Forget();
        if (_fitting.Count > 0)
            _sizeAtHome ??= Node.LocalScale;
    }

    /// <summary>One after the other, so that no frame has much to do: each is first written down on the game's thread.</summary>
    private static async Task LookAt(Picture[] looks, BackgroundWork work)
    {
        foreach (var look in looks)
            await look.LookMeanwhile(work);
    }

    private void ComeNear(Vector3 finger)
    {
        var held = new Held(finger, Node.ExGetSeenMiddle(), Node.Position);
        foreach (var place in _inviting)
            place.Swell(CanTake(place) && (held.IsOver(place) || held.IsOwned(place, this)));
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

    /// <summary>While the child has it, it is this much larger, or smaller. Only for places that give it no size of their own.</summary>
    public void ChangesInHand(float size)
    {
        const float Seconds = 0.15f;
        var own = Node.LocalScale;
        OnBeginDragEvent += (_, _) =>
        {
            _sizeAtHome = null;
            Grow(own * size, Seconds);
        };
        // On its way home it grows anew.
        OnEndDragEvent += (_, _) =>
        {
            _sizeAtHome = own;
            Grow(own, Seconds);
        };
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

    /// <summary>Lies among the others again, and not over them as in the hand: for whatever is taken on before it has come to rest.</summary>
    public void PutDown() => Raise(false);

    /// <summary>Its way to where it comes to lie, seen from the place. It leads through the world: the piece may get another parent meanwhile, and its place may move.</summary>
    protected virtual Tween Enter(DropPlace place, Vector3 spot)
    {
        var start = Node.Position;
        return Tween.Between(0, 1, PlaceSeconds, done => Node.Position = place.IsAlive ? Vector3.Lerp(start, place.Node.ToWorld(spot), done) : Node.Position).On(Node);
    }

    /// <summary>Whose answer it would be, and whether a right one, if the child let go of it there as it lies now, with its middle under the finger.</summary>
    internal (DropPlace? Place, bool IsRight) FindPlaceAt(Vector3 finger)
    {
        StayAtHome();
        return Find(new(finger, finger, finger + Node.Position - Node.ExGetSeenMiddle()), alsoMissed: true);
    }

    /// <summary>Where it would be dropped now, and whether it belongs there.</summary>
    /// <param name="alsoMissed">Whether a place counts that lies beside it.</param>
    private (DropPlace? Place, bool IsRight) FindPlace(Vector3 finger, bool alsoMissed = true) => Find(new(finger, Node.ExGetSeenMiddle(), Node.Position), alsoMissed);

    /// <summary>Looks at what it lies on, else at whom that belongs to, else at what it has just missed.</summary>
    private (DropPlace? Place, bool IsRight) Find(Held held, bool alsoMissed)
    {
        DropPlace[] places = [.. Game.Scenes.FindAll<DropPlace>().Where(CanTake)];
        DropPlace[] below = [.. places.Where(place => held.IsOver(place) || (alsoMissed && (Hides(place, held) || Touches(place, held))))];
        var found = Choose(below.Where(place => !IsMeantForAnother(place, below, held)), held);
        // On somebody who has two places, the one that is taken doesn't refuse what belongs to the other one.
        if (found.Place is not { IsOpen: true } && Choose(places.Where(place => held.IsOwned(place, this)), held) is { Place: { } owned } another && (owned.IsOpen || found.Place is null))
            found = another;
        return found.Place is null && alsoMissed && FindMissed(places, held) is { } missed ? (missed, true) : found;
    }

    /// <summary>Where places overlap, the child meant the right one, and a full one least.</summary>
    private (DropPlace? Place, bool IsRight) Choose(IEnumerable<DropPlace> places, Held held) => places
        .Select(place => (Place: place, IsRight: place.Accepts(this)))
        .OrderByDescending(found => held.LayerOf(found.Place))
        .ThenByDescending(static found => found.IsRight).ThenByDescending(static found => found.Place.IsOpen).ThenBy(found => held.WayTo(found.Place))
        // Two halves of one hole have the same middle.
        .ThenByDescending(found => found.Place.Covers(held.Finger))
        .FirstOrDefault();

    /// <summary>
    /// Whoever lets go of it on the middle of a wrong place has chosen that, and not the right one that reaches below it; between the two it was meant for the
    /// right one. What is held at its edge may lie on its own place all the same.
    /// </summary>
    private bool IsMeantForAnother(DropPlace place, DropPlace[] others, Held held) => place.Accepts(this) && Array.Exists(others, other =>
        other.IsFree && !other.Takes(this) && held.LayerOf(other) >= held.LayerOf(place) && (held.WayToMiddle(other) * 1.5f) + ClearlyNearer < held.WayToMiddle(place)
        && held.LiesNearer(other, place));

    /// <summary>
    /// A small hole may lie within a large one, or close beside it: what belongs there is meant for it as soon as it covers its middle. A tool, which only works
    /// where it is let go, isn't, nor what only reaches there, like the line of a fishing hook.
    /// </summary>
    private bool Hides(DropPlace place, Held held) => GoesHome && place.Spot is not null && place.Accepts(this) && place.Wants(this) && place.DistanceTo(held.Middle) <= FarthestMiss
        && Node.ExGetSeenArea() is { } seen && Rect.Around(held.Middle.AsVector2(), seen.Size).Contains(place.Middle.AsVector2());

    private bool Touches(DropPlace place, Held held) => Touching > 0 && place.Accepts(this) && place.DistanceTo(held.Middle) <= Touching;

    /// <summary>Small hands miss: what is right arrives from beside its place, too, unless another place, or its home, is nearer.</summary>
    private DropPlace? FindMissed(DropPlace[] places, Held held)
    {
        if (!GoesHome)
            return null;
        var (place, gap, isRight) = places.Where(static place => (place.IsFree || place.Exchanges) && place.TakesWithin is null)
            .Select(place => (Place: place, Gap: held.GapTo(place), IsRight: place.Accepts(this) && place.Wants(this)))
            .OrderBy(static one => one.Gap).ThenByDescending(static one => one.IsRight).ThenBy(one => held.WayTo(one.Place))
            .FirstOrDefault();
        return isRight && gap <= FarthestMiss && gap < Vector3.Distance(held.Foot, HomeInWorld) ? place : null;
    }

    /// <summary>Whether a full place is none any more: what is let go there is meant for the free one beside it.</summary>
    protected virtual bool MeansFreePlaces => false;

    /// <summary>A piece that is a place, too, lies below the finger itself.</summary>
    private bool CanTake(DropPlace place) => (place.IsOpen || (place.Pieces.Count > 0 && !MeansFreePlaces)) && !place.Node.IsBelow(Node);

    /// <summary>Where a piece is in the hand: under the finger, in the middle of what is seen, and where it stands.</summary>
    private readonly record struct Held(Vector3 Finger, Vector3 Middle, Vector3 Foot)
    {
        public bool IsOver(DropPlace place) => place.Covers(Finger) || place.Covers(Middle);

        public bool IsOwned(DropPlace place, LoosePiece piece) => place.IsOwnedAt(Finger, piece) || place.IsOwnedAt(Middle, piece);

        /// <summary>Only the finger tells those apart that lie on each other.</summary>
        public int LayerOf(DropPlace place) => place.Covers(Finger) ? place.Layer : 0;

        public float WayTo(DropPlace place) => Vector3.Distance(place.Node.Position, Middle);

        /// <summary>A child aims with its finger as well as with what it holds.</summary>
        public float WayToMiddle(DropPlace place) => Least(point => Vector2.Distance(place.Middle.AsVector2(), point.AsVector2()));

        public bool LiesNearer(DropPlace place, DropPlace other) => Vector3.Distance(place.Middle, Middle) < Vector3.Distance(other.Middle, Middle);

        public float GapTo(DropPlace place) => Least(place.DistanceTo);

        /// <summary>Whoever is held by the feet stands there.</summary>
        private float Least(Func<Vector3, float> way) => MathF.Min(way(Finger), MathF.Min(way(Middle), way(Foot)));
    }
}
