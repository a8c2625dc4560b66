/*
 * Simulates one kind of particle in a packed array whose first Count entries are alive. Advance
 * does a whole step: it moves the living and drops the dead, adds those that are due, moves the
 * clock on and measures the bounds. ParticleSystem drives it, reads Bounds only while Count is
 * above zero, and rewinds the clock with StartOver. What a burst has in common is drawn from the
 * shared seed, the rest from the layer's own generator.
 */
namespace Tovana.Engine;

/// <summary>The particles of one kind: where each of them is, and when the next ones come.</summary>
/// <param name="seed">The same for all layers of a system, so that what bursts together does so in all of them.</param>
internal sealed class ParticleLayer(ParticleSettings settings, int seed, int number)
{
    private readonly GameRandom _random = new(seed + number);
    private Particle[] _particles = new Particle[16];
    private float _time;
    private float _owed;
    /// <summary>
    /// Counts on through StartOver, so a replay draws new common values; layers agree while they
    /// have had equally many bursts.
    /// </summary>
    private int _bursts;

    public ParticleSettings Settings => settings;

    public ReadOnlySpan<Particle> Particles => _particles.AsSpan(0, Count);

    public int Count { get; private set; }

    /// <summary>How many particles it has room for; grows in steps.</summary>
    public int Capacity => _particles.Length;

    /// <summary>How many come with the first burst, if not as the settings say.</summary>
    public int? FirstBurst { get; set; }

    /// <summary>Where all particles are, with their full size.</summary>
    public Rect Bounds { get; private set; }

    /// <summary>
    /// The bound is inclusive, so that with no delay and a duration of 0 the first step still emits
    /// a burst at time 0.
    /// </summary>
    public bool HasMoreToCome => settings.Loops || _time <= settings.Delay + settings.Duration;

    public void StartOver() => (_time, _owed) = (0, 0);

    public void Clear() => Count = 0;

    public void Advance(float seconds, bool emits, Vector2 shift)
    {
        // Comes before emitting, because new particles already carry their age within this step.
        Move(seconds, shift);
        if (emits && HasMoreToCome)
            Emit(_time - settings.Delay, _time - settings.Delay + seconds);
        _time += seconds;
        Measure();
    }

    private void Emit(float from, float to)
    {
        if (to <= 0)
            return;
        // The start of the cycle that holds from: with a duration of 2, from 5 gives 4. A long
        // step then walks through each cycle it reaches.
        var cycle = settings.Loops ? MathF.Floor(MathF.Max(0, from) / settings.Duration) * settings.Duration : 0;
        for (; cycle < to; cycle += settings.Duration)
        {
            // The step includes from but not to, so a burst on the border of two steps comes once.
            for (var i = 0; i < settings.Bursts.Count; i++)
                if (cycle + settings.Bursts[i].Time is var time && time >= from && time < to)
                    Burst(i == 0 && FirstBurst is { } count ? count : (int)MathF.Round(settings.Bursts[i].Count.Pick(_random)));
            if (!settings.Loops)
                break;
        }
        var end = settings.Loops ? to : MathF.Min(to, settings.Duration);
        // At a rate of 50, a step of 1/30 s adds 1.67: one particle comes and 0.67 stays owed for
        // the next step. Random ages within the step keep them from appearing in clumps.
        for (_owed += settings.Rate * MathF.Max(0, end - MathF.Max(0, from)); _owed >= 1; _owed--)
            Add(Start(_random), _random.Value, _random.Range(0, settings.Colors.Count), (to - from) * _random.Value);
    }

    private void Burst(int count)
    {
        var common = new GameRandom(seed - ++_bursts);
        var (start, color) = (Start(common), common.Range(0, settings.Colors.Count));
        for (var i = 0; i < count; i++)
        {
            if (!settings.BurstsTogether)
                (start, color) = (Start(_random), _random.Range(0, settings.Colors.Count));
            // Each has its own slice of the directions, so that no gap opens.
            Add(start, (i + _random.Value) / count, color, 0);
        }
    }

    private Vector2 Start(GameRandom random) => settings.Area * new Vector2(random.Value - 0.5f, random.Value - 0.5f);

    private void Add(Vector2 start, float slice, int color, float age)
    {
        if (Count == _particles.Length)
            Array.Resize(ref _particles, 2 * Count);
        // Slice 0.5 flies straight along Direction; with direction 90 and spread 60, slice 0.25
        // gives 75 degrees.
        var angle = (settings.Direction + (settings.Spread * (slice - 0.5f))) * MathF.PI / 180;
        var heading = new Vector2(MathF.Cos(angle), MathF.Sin(angle));
        var speed = settings.Speed.Pick(_random);
        _particles[Count++] = new Particle
        {
            Place = start + (heading * (settings.Distance.Pick(_random) + (age * speed))),
            Velocity = heading * speed,
            Age = age,
            Life = MathF.Max(0.01f, settings.Life.Pick(_random)),
            Size = settings.Size.Pick(_random),
            Angle = settings.Angle.Pick(_random),
            Spin = settings.Spin.Pick(_random),
            Swing = _random.Value,
            SwingPace = settings.SwayPace.Pick(_random),
            Turn = _random.Value,
            Tumble = settings.Tumble.Pick(_random),
            Look = _random.Range(0, settings.Looks.Count),
            Color = settings.Colors[color],
        };
    }

    private void Move(float seconds, Vector2 shift)
    {
        // Exponential, so that two half steps slow a particle as much as one whole step.
        var slower = MathF.Exp(-settings.Drag * seconds);
        var fall = new Vector2(0, settings.Gravity * seconds);
        var kept = 0;
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref _particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
                continue;
            particle.Velocity = (particle.Velocity - fall) * slower;
            particle.Place += shift + (particle.Velocity * seconds);
            particle.Angle += particle.Spin * seconds;
            particle.Swing += particle.SwingPace * seconds;
            particle.Turn += particle.Tumble * seconds;
            // kept never passes i, so this closes the gaps of the dead without overwriting an
            // unread particle.
            _particles[kept++] = particle;
        }
        Count = kept;
    }

    private void Measure()
    {
        Vector2 least = new(float.MaxValue), most = new(float.MinValue);
        foreach (ref readonly var particle in Particles)
            (least, most) = (Vector2.Min(least, particle.Place), Vector2.Max(most, particle.Place));
        Bounds = Rect.FromEdges(least.X, least.Y, most.X, most.Y).Grow(settings.Size.Most + settings.Sway);
    }
}
