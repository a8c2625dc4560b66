namespace Tovana.Stock;

/// <summary>Somebody in a storyboard, or a thing. All that it does begins at once; only its lines take time.</summary>
public sealed class Actor
{
    private const float OutOfSight = 1160, HopHeight = 150, HopSeconds = 0.5f;

    private readonly Storyboard _story;
    private readonly SkeletonData _data;
    private readonly Vector2 _start;
    private readonly float _size, _middle;
    private readonly int _order;
    private bool _isThereAtFirst = true, _hasActed;

    /// <param name="middle">How far its middle is above its foot, where that isn't half of its height.</param>
    internal Actor(Storyboard story, SkeletonData data, Vector2 place, float size, int order, float? middle = null) =>
        (_story, _data, _start, Place, _size, _order, _middle) = (story, data, place, place, size, order, middle ?? data.Bounds.Center.Y * size);

    /// <summary>Where it stands at this point of the story.</summary>
    public Vector2 Place { get; private set; }

    /// <summary>The middle of it, for the hand.</summary>
    public Vector2 Middle => Place + FromFeet;

    /// <summary>The figure in the film that plays now: for <see cref="Storyboard.Do"/>.</summary>
    public SkeletonRenderer Figure => Part.Figure;

    private ActorPart Part => FilmSet.Current.PartOf(this);

    private Vector2 FromFeet => new(0, _middle);

    /// <summary>Runs in from the nearer side.</summary>
    public Actor Enter()
    {
        ComeLater();
        var (from, to) = (Place with { X = Place.X < 0 ? -OutOfSight : OutOfSight }, Place);
        Do(() =>
        {
            Figure.Node.LocalPosition = new(from, 0);
            Figure.Node.IsSwitchedOn = true;
        });
        Place = from;
        return Go(to.X, Gait.Run);
    }

    /// <summary>Grows out of nothing where it stands.</summary>
    public Actor Appear()
    {
        ComeLater();
        return Do(() =>
        {
            Figure.Node.IsSwitchedOn = true;
            Part.Act("appear", null);
        });
    }

    /// <summary>Walks to a place beside its own.</summary>
    public Actor Walk(float x) => Go(x, Gait.Walk);

    /// <summary>Runs to a place beside its own.</summary>
    public Actor Run(float x) => Go(x, Gait.Run);

    /// <summary>Shrinks to nothing.</summary>
    public Actor Vanish() => Do(() => Figure.State.Set(0, "disappear").Complete += _ => Figure.Node.IsSwitchedOn = false);

    /// <summary>Runs out at the nearer side.</summary>
    public Actor Leave() => Go(Place.X < 0 ? -OutOfSight : OutOfSight, Gait.Run);

    /// <summary>Gets to a place in one leap.</summary>
    public Actor Hop(Vector2 to)
    {
        Place = to;
        return Do(() => Figure.Node.JumpTo(to, HopHeight, HopSeconds));
    }

    /// <summary>Turns to somebody or something. Whoever is to do something there pushes, kicks and tugs to that side.</summary>
    public Actor Face(Actor other) => Face(other.Place.X);

    /// <summary>Turns to a place beside its own.</summary>
    public Actor Face(float x)
    {
        var side = x < Place.X ? -1 : 1;
        return Do(() => Part.Face(side));
    }

    /// <summary>Feels so from now on, whatever it does; <see cref="Mood.Calm"/> ends it. What is said with "wrong" is sad by itself.</summary>
    public Actor Feel(Mood mood) => Do(() => Part.Feel(mood));

    /// <summary>Is moved by somebody else, until its middle is there.</summary>
    public Actor Slide(Vector2 middle, float seconds)
    {
        var to = Place = middle - FromFeet;
        return Do(() => Part.Slide(to, seconds));
    }

    /// <summary>Does something once, and then something else again and again, until it is to do anything else: nothing, unless it is told.</summary>
    public Actor Act(string act, string? then = null) => Do(() => Part.Act(act, then));

    /// <summary>Sits, hangs or floats from now on, also while it speaks and does other things, until it goes somewhere.</summary>
    public Actor Stay(string posture) => Do(() => Part.Stay(posture));

    /// <summary>Says a line, and does something meanwhile when that is told; else it goes on with what it is doing.</summary>
    public Actor Say(string line, string? act = null)
    {
        _hasActed = true;
        _story.Say(this, Speakers.OfFigure(_data.Name), line, act, clip => Part.Speak(clip, act), () => Part.Hush());
        return this;
    }

    /// <summary>Lets somebody look out of a window; the first one is at the front.</summary>
    public Actor Seat(SkeletonData friend, int window = 1) => Do(() => Figure.Seat(friend, window));

    /// <summary>A line of somebody who looks out of its window.</summary>
    public Actor Say(SkeletonData rider, string line)
    {
        _hasActed = true;
        _story.Say(this, Speakers.OfFigure(rider.Name), line, null, clip => LipsOfRider()?.Say(clip), () => LipsOfRider()?.Hush());
        return this;

        Lips? LipsOfRider() => Lips.Of(Figure.Node.FindAll<Passenger>().First(one => one.Data == rider));
    }

    /// <summary>Counts aloud; who or what is counted jumps at its number.</summary>
    public void Count(params IReadOnlyList<Actor> things) => Storyboard.Count(things, number => Say(number));

    /// <summary>Stands higher or lower, where the next place has its ground.</summary>
    internal void Shift(float up)
    {
        var to = Place += new Vector2(0, up);
        Do(() => Figure.Node.MoveLocalTo(to, 0).After(FilmSet.CoverSeconds));
    }

    /// <param name="number">How many were built before it.</param>
    internal ActorPart Build(Node parent, int number)
    {
        var node = new Node(_data.Name, parent, _isThereAtFirst) { LocalPosition = new(_start, 0), LocalScale = new(_size, _size, 1) };
        var figure = node.Add<SkeletonRenderer>();
        (figure.Data, figure.SortingLayer, figure.SortingOrder) = (_data, SortingLayers.Object, _order);
        return new ActorPart(figure, number);
    }

    private void ComeLater() => _isThereAtFirst &= _hasActed;

    internal Actor Do(Action act)
    {
        _hasActed = true;
        _story.Do(act);
        return this;
    }

    private Actor Go(float x, Gait gait)
    {
        var (to, seconds) = (Place with { X = x }, MathF.Abs(x - Place.X) / gait.Pace());
        (Place, _hasActed) = (to, true);
        _story.Go(this, seconds, _data.SoundOf(gait), () => Part.Travel(to, gait));
        return this;
    }
}
