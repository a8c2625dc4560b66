namespace Tovana.Contents.Exp.E1263;

/// <summary>A turtle of the band with its part of the song: eight boxes, each with room for a block.</summary>
public sealed class E1263Turtle : Component
{
    public const int Slots = 8;

    private const float GrowSeconds = 0.1f;

    /// <summary>A dance for each shape.</summary>
    private static readonly string[] s_dances = ["idle", "jump", "dance", "turn", "clear", "swing"];

    private SkeletonRenderer _spine = null!;
    private ParticleSystem _effect = null!;
    private E1263CodingType _actionType;
    private LoosePiece? _played;

    /// <summary>The keys of its notes, from the lowest to the highest.</summary>
    private IReadOnlyList<string> _notes = [];

    /// <summary>The boxes of its part, in their order. They are seen while it is chosen.</summary>
    public IReadOnlyList<DropPlace> Score { get; private set; } = [];

    public Node ScoreRoot { get; private set; } = null!;

    public int BlockCount => Score.Count(static slot => slot.Pieces.Count > 0);

    internal static E1263Turtle Add(Node stage, (SkeletonData Look, BandInstrument Plays) who, Vector2 at, float size, int order, Node scoreRoot, IReadOnlyList<DropPlace> score, IReadOnlyList<string> notes)
    {
        var figure = stage.Figure(who.Look, at, size, order);
        who.Plays.Give(figure);
        figure.Node.Area(new(250, 330), new(0, 165));
        return figure.Node.Add<E1263Turtle>(turtle =>
        {
            (turtle._spine, turtle._notes, turtle.ScoreRoot, turtle.Score) = (figure, notes, scoreRoot, score);
            turtle._effect = stage.Effect(Particles.Notes with { Area = new(160, 0) }, at: at + new Vector2(0, 300), order: order + 5);
        });
    }

    /// <summary>Plays what stands in a box, and dances to it; rests when it is empty. Nothing goes into the box or out of it meanwhile.</summary>
    public void Play(int slot)
    {
        foreach (var (i, place) in Score.Index())
            place.LetsGo = i != slot;
        if (_played is { IsAlive: true })
            _played.Node.ScaleTo(1, GrowSeconds);
        _played = Score[slot].Pieces.FirstOrDefault();
        if (_played is not E1263CodingItem { Shape: var shape })
        {
            ResetAction();
            return;
        }
        SoundLoader.PlaySfxFromKey(_notes[(int)shape - 1]);
        _played.Node.ScaleTo(1.1f, GrowSeconds);
        _actionType = shape;
        _spine.State.PlayOnce(s_dances[(int)shape]);
        _effect.PlayOnce(seconds: 0.4f);
    }

    public void ResetAction()
    {
        if (_actionType == E1263CodingType.None)
            return;
        _actionType = E1263CodingType.None;
        _spine.State.Set(0, "idle", loop: true);
    }

    public void Greet() => _spine.State.PlayOnce("greeting");
}
