namespace Tovana.Engine;

/// <summary>
/// What particles look like, where they come from and how they fly. Lengths are in units, angles in degrees against
/// the clock from the right, times in seconds. A range gives each particle its own value.
/// </summary>
public sealed record ParticleSettings
{
    private const int AboveAll = 10_000;

    /// <summary>The pictures of which each particle shows one.</summary>
    public required IReadOnlyList<Picture> Looks { get; init; }

    /// <summary>The colours of which each particle takes one; they multiply the picture's own.</summary>
    public IReadOnlyList<Color> Colors { get; init; } = [Color.White];

    /// <summary>How long particles come.</summary>
    public float Duration { get; init; } = 1;

    /// <summary>Whether it begins again after its duration, for ever.</summary>
    public bool Loops { get; init; }

    public float Delay { get; init; }

    /// <summary>How long it seems to have run already when it begins, so that snow is not only at the top.</summary>
    public float RunsAhead { get; init; }

    /// <summary>How many particles come in a second.</summary>
    public float Rate { get; init; }

    public IReadOnlyList<ParticleBurst> Bursts { get; init; } = [];

    /// <summary>Whether all of a burst come from one place of the area and in one colour.</summary>
    public bool BurstsTogether { get; init; }

    /// <summary>The width and height of the area in which they appear.</summary>
    public Vector2 Area { get; init; }

    /// <summary>How far from there they appear, on their way.</summary>
    public ValueRange Distance { get; init; }

    /// <summary>Where most of them fly.</summary>
    public float Direction { get; init; } = 90;

    /// <summary>How far their directions spread.</summary>
    public float Spread { get; init; } = 360;

    public ValueRange Speed { get; init; }
    public ValueRange Life { get; init; } = 1;

    /// <summary>The size of the largest picture at its longer side.</summary>
    public ValueRange Size { get; init; } = 40;

    /// <summary>The share of its size that a particle has in the course of its life, from 0 to 1.</summary>
    public Curve Growth { get; init; } = new(static _ => 1);

    /// <summary>The opacity in the course of its life.</summary>
    public Curve Opacity { get; init; } = new(static _ => 1);

    /// <summary>How fast they fall faster.</summary>
    public float Gravity { get; init; }

    /// <summary>How strongly the air slows them down.</summary>
    public float Drag { get; init; }

    /// <summary>How far they swing from side to side.</summary>
    public float Sway { get; init; }

    /// <summary>How many times in a second they swing there and back.</summary>
    public ValueRange SwayPace { get; init; } = 0.5f;

    /// <summary>How far they lean over while they swing.</summary>
    public float Rocking { get; init; }

    /// <summary>How they are turned at first.</summary>
    public ValueRange Angle { get; init; }

    /// <summary>How far they turn in a second.</summary>
    public ValueRange Spin { get; init; }

    /// <summary>How many times in a second they turn over, like paper in the air.</summary>
    public ValueRange Tumble { get; init; }

    /// <summary>Whether their right side points where they fly.</summary>
    public bool FacesAhead { get; init; }

    /// <summary>Whether they stay where they are when the node moves on.</summary>
    public bool StaysBehind { get; init; }

    /// <summary>Further kinds of particles that come with these, drawn over them.</summary>
    public IReadOnlyList<ParticleSettings> Also { get; init; } = [];

    /// <summary>All looks in one picture. A copy with other looks gets its own.</summary>
    internal ParticleSheet Sheet => field is { } sheet && sheet.Shows(Looks, TurnsOver) ? sheet : field = new ParticleSheet(Looks, TurnsOver);

    private bool TurnsOver => Tumble != default;

    /// <summary>Plays them once at a place in the world, above what is there; the node goes with the last of them.</summary>
    public ParticleSystem PlayAt(Vector3 place, Node? parent = null, int order = AboveAll) =>
        new Node("particles", parent) { Position = place }.Add<ParticleSystem>(system =>
        {
            system.Settings = this;
            (system.SortingLayer, system.SortingOrder) = (SortingLayers.Foreground, order);
            system.DestroysNode = true;
        });
}
