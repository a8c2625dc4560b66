namespace Tovana.Stock;

/// <summary>Somebody in a storyboard, or a thing. All that it does begins at once; only its lines take time.</summary>
public sealed class Actor
{
    private const float OutOfSight = 1160, HopHeight = 150, HopSeconds = 0.5f;

    private readonly Storyboard _story;
    private readonly SkeletonData _data;
    private readonly Vector2 _start;
    private readonly float _size;
    private readonly int _order;
    private bool _isThereAtFirst = true, _hasActed;
    private string _rest = "idle", _talk = "talk";

    internal Actor(Storyboard story, SkeletonData data, Vector2 place, float size, int order) =>
        (_story, _data, _start, Place, _size, _order) = (story, data, place, place, size, order);

    /// <summary>Where it stands at this point of the story.</summary>
    public Vector2 Place { get; private set; }

    /// <summary>The middle of it, for the hand.</summary>
    public Vector2 Middle => Place + FromFeet;

    /// <summary>The figure in the film that plays now: for <see cref="Storyboard.Do"/>.</summary>
    public SkeletonRenderer Figure => Part.Figure;

    private ActorPart Part => FilmSet.Current.PartOf(this);

    private Vector2 FromFeet => new(0, _data.Bounds.Center.Y * _size);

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
            Part.Play("appear", "idle");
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

    /// <summary>Is moved by somebody else, until its middle is there.</summary>
    public Actor Slide(Vector2 middle, float seconds)
    {
        var to = Place = middle - FromFeet;
        return Do(() => Figure.Node.MoveLocalTo(to, seconds).Ease(Ease.InOutSine));
    }

    /// <summary>Does something once, and then something else again and again: nothing, unless it is told.</summary>
    public Actor Act(string act, string? then = null)
    {
        var next = then ?? _rest;
        return Do(() => Part.Play(act, next));
    }

    /// <summary>Sits, or hangs, from now on: also while it speaks, and after all else that it does.</summary>
    public Actor Stay(string posture)
    {
        (_rest, _talk) = (posture, $"{posture}_talk");
        return Act(posture);
    }

    /// <summary>Says a line, and does something first when that is told.</summary>
    public Actor Say(string line, string? act = null)
    {
        _hasActed = true;
        var (rest, talk) = (_rest, _talk);
        _story.Say(this, Speakers.OfFigure(_data.Name), line, act, () => Part.Play(act ?? talk, talk), () => Part.Play(rest, rest));
        return this;
    }

    /// <summary>Counts aloud; who or what is counted jumps at its number.</summary>
    public void Count(params IReadOnlyList<Actor> things) => Storyboard.Count(things, number => Say(number));

    /// <summary>Stands higher or lower, where the next place has its ground.</summary>
    internal void Shift(float up)
    {
        var to = Place += new Vector2(0, up);
        Do(() => Figure.Node.MoveLocalTo(to, 0).After(FilmSet.CoverSeconds));
    }

    internal ActorPart Build(Node parent)
    {
        var node = new Node(_data.Name, parent, _isThereAtFirst) { LocalPosition = new(_start, 0), LocalScale = new(_size, _size, 1) };
        var figure = node.Add<SkeletonRenderer>();
        (figure.Data, figure.SortingLayer, figure.SortingOrder) = (_data, SortingLayers.Object, _order);
        figure.State.Set(0, "idle", loop: true);
        return new ActorPart(figure);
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
