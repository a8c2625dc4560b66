namespace Tovana.Contents.Exp.E1262;

/// <summary>The boat in a film, with all who are on board.</summary>
internal sealed class FilmBoat
{
    private const float PaddleTilt = 16, StrokeSeconds = 0.8f;

    private static readonly Vector2 s_besideHand = new(62, 10);

    private readonly Storyboard _story;
    private readonly List<Actor> _all;
    private Actor[] _paddles = [];

    public FilmBoat(Storyboard story, Vector2 at)
    {
        _story = story;
        var crew = BandBoat.Crew.Zip(BandBoat.Places, (turtle, place) => story.Add(turtle, at.X + place.X, at.Y + place.Y, BandBoat.CrewSize, order: 2)).ToArray();
        (Blue, Pink, Yellow, Purple) = (crew[0], crew[1], crew[2], crew[3]);
        _all = [.. crew, story.Add(BandBoat.Hull, at, BandBoat.HullHeight, order: 5)];
    }

    public Actor Blue { get; }
    public Actor Pink { get; }
    public Actor Yellow { get; }
    public Actor Purple { get; }

    public IEnumerable<Actor> Crew => [Blue, Pink, Yellow, Purple];

    /// <summary>Everybody puts a paddle over the side, into the water.</summary>
    public void TakePaddles()
    {
        _paddles = [.. Crew.Select(turtle => _story.Add(BandBoat.Paddle, turtle.Place + s_besideHand, 240, order: 7).Appear())];
        _all.AddRange(_paddles);
    }

    /// <summary>They paddle, so many strokes.</summary>
    public void Paddle(int strokes)
    {
        foreach (var turtle in Crew)
            turtle.Act("dig", then: "dig");
        _story.Do(() =>
        {
            foreach (var paddle in _paddles)
                paddle.Figure.Node.TurnLocalTo(PaddleTilt, StrokeSeconds).From(Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(-PaddleTilt))).Ease(Ease.InOutSine).BackAndForth(strokes * 2);
        });
        for (var stroke = 0; stroke < strokes; stroke++)
        {
            _story.Wait(StrokeSeconds);
            _story.Sound("splash", 0.4f);
            _story.Wait(StrokeSeconds);
        }
    }

    public void PutPaddlesAway()
    {
        foreach (var turtle in Crew)
            turtle.Act("idle");
        foreach (var paddle in _paddles)
            paddle.Vanish();
    }

    /// <summary>The boat glides on, with all on board.</summary>
    public void Drift(float way, float seconds)
    {
        foreach (var one in _all)
            one.Slide(one.Middle + new Vector2(way, 0), seconds);
    }
}
