namespace Tovana.Contents.Exp.E1261;

/// <summary>A turtle that wants a cape, and then an instrument. It takes the first of each that it gets.</summary>
public sealed class E1261Turtle : Component
{
    private const float SmallestArea = 250, Height = 330, Fast = 1.4f;

    private SkeletonRenderer _spine = null!;
    private TurtleLines _lines = null!;
    private ParticleSystem _clearEffect = null!;
    private BandInstrument? _type;

    /// <summary>Takes a cape or an instrument, whichever is given out.</summary>
    public DropPlace Place { get; private set; } = null!;

    public bool HasCape { get; private set; }

    public bool HasInstrument => _type is not null;

    /// <summary>Whether capes are given out, or instruments.</summary>
    public bool GetsInstruments { get; set; }

    /// <summary>Whether it still has to get one.</summary>
    public bool Waits => GetsInstruments ? !HasInstrument : !HasCape;

    /// <summary>What it asks for.</summary>
    public string Wish => GetsInstruments ? _lines.WantsInstrument : _lines.WantsCape;

    /// <summary>What it says when it gets a second one.</summary>
    public string Refusal => _lines.HasOne;

    internal static E1261Turtle Add(Node parent, SkeletonData look, Vector2 at, float size, int order, TurtleLines lines)
    {
        var figure = parent.Figure(look, at, size, order);
        figure.TakeCape();
        figure.Node.Area(new(SmallestArea, Height), new(0, Height / 2));
        return figure.Node.Add<E1261Turtle>(turtle =>
        {
            (turtle._spine, turtle._lines) = (figure, lines);
            turtle._clearEffect = parent.Effect(Particles.Stars, order: order + 5);
            turtle.Place = figure.Node.Add<DropPlace>(place => (place.Takes, place.Spot) = (_ => turtle.Waits, static _ => new(0, Height / 2)));
        });
    }

    /// <summary>Puts the cape on, and gives one of its lines of thanks.</summary>
    public string EquipCape()
    {
        HasCape = true;
        SoundLoader.PlaySfxFromKey(E1261_SoundKey.Cloth);
        _spine.GiveCape();
        Shine();
        _spine.State.PlayOnce("turn");
        return Game.Random.Pick(_lines.LikesCape);
    }

    internal string EquipInstrument(BandInstrument type)
    {
        _type = type;
        SoundLoader.PlaySfxFromKey(E1261_SoundKey.SoundOf(type));
        type.Give(_spine);
        Shine();
        // It likes it so much that it doesn't stop.
        _spine.State.Set(0, type.Playing, loop: true);
        return _lines.LikesInstrument;
    }

    public void Ask() => _spine.State.PlayOnce("greeting");

    public void Refuse() => _spine.State.PlayOnce("refusal", _type?.Playing ?? "idle");

    public void Greet() => _spine.State.PlayOnce("clear");

    /// <summary>Plays faster than alone.</summary>
    public void Play() => _spine.State.Set(0, _type!.Playing, loop: true).TimeScale = Fast;

    private void Shine() => _clearEffect.PlayOnce(Node.Position + new Vector3(0, Height / 2, 0));
}
