namespace Tovana.Engine;

/// <summary>
/// Lets particles fly from its node, in the world or on a canvas, where they lie over it by their order.
/// They keep to the game's time, so a pause stops them in the air.
/// </summary>
public sealed class ParticleSystem : Renderer, IDisposable
{
    private const float StepOfSimulation = 1 / 30f;

    private ParticleSettings? _built;
    private ParticleLayer[] _layers = [];
    private ParticleDrawing[] _drawings = [];
    private Vector3 _lastPosition;
    private Rect _bounds;
    private bool _isOverlay;
    private bool _emits;
    private bool _hasPlayed;

    public ParticleSettings? Settings { get; set; }

    /// <summary>Whether it plays by itself each time its node becomes active.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>Destroys the node when the last particle is gone, here and below it.</summary>
    public bool DestroysNode { get; set; }

    /// <summary>How fast it runs, apart from the game's own time scale.</summary>
    public float Pace { get; set; } = 1;

    public bool IsPaused { get; private set; }

    /// <summary>Whether particles come or still fly.</summary>
    public bool IsPlaying => HasMoreToCome || Count > 0;

    /// <summary>How many particles fly now.</summary>
    public int Count
    {
        get
        {
            var count = 0;
            foreach (var layer in _layers)
                count += layer.Count;
            return count;
        }
    }

    public override Rect LocalBounds => _bounds;

    internal override bool IsSeenBy(Camera? camera) => _isOverlay == camera is null;

    private bool HasMoreToCome => _emits && Array.Exists(_layers, static layer => layer.HasMoreToCome);

    /// <summary>Goes on after a pause, or begins anew when no more particles were to come.</summary>
    public void Play(bool withChildren = true) => ForEach(withChildren, static system => system.PlayThis());

    /// <summary>Leaves all particles where they are.</summary>
    public void Pause(bool withChildren = true) => ForEach(withChildren, static system => system.IsPaused = true);

    /// <summary>No more particles come. Those in the air finish their flight, unless they are to go at once.</summary>
    public void Stop(bool clear = false, bool withChildren = true) => ForEach(withChildren, system => system.StopThis(clear));

    /// <summary>Jumps ahead by these seconds, from the beginning or from where it is, and waits there for <see cref="Play"/>.</summary>
    public void Simulate(float seconds, bool withChildren = true, bool restart = true) =>
        ForEach(withChildren, system => system.SimulateThis(seconds, restart));

    /// <summary>Changes how many particles the first burst has, here and below.</summary>
    public void SetFirstBurst(int count) => ForEach(true, system =>
    {
        system.Build();
        foreach (var layer in system._layers.Take(1))
            layer.FirstBurst = count;
    });

    public void Dispose()
    {
        foreach (var drawing in _drawings)
            drawing.Dispose();
    }

    internal override void OnSwitched(bool isRunning)
    {
        base.OnSwitched(isRunning);
        Game.Particles.Set(this, isRunning);
        StopThis(clear: true);
        if (!isRunning)
            return;
        _isOverlay = Node.FindAbove<Canvas>() is { IsOverlay: true };
        if (PlaysAtOnce)
            PlayThis();
    }

    protected internal override void Draw(Painter painter)
    {
        foreach (var drawing in _drawings)
            drawing.Draw(painter, Game.Screen.Rasters, Color);
    }

    internal void Advance(float seconds)
    {
        if (IsPaused || seconds <= 0)
            return;
        if (IsPlaying)
            Run(seconds * Pace);
        if (DestroysNode && _hasPlayed && !IsPlaying && Node.FindAll<ParticleSystem>().All(static system => !system.IsPlaying))
            Node.Destroy();
    }

    private void ForEach(bool withChildren, Action<ParticleSystem> action)
    {
        if (!withChildren)
            action(this);
        else
            foreach (var system in Node.FindAll<ParticleSystem>())
                action(system);
    }

    private void PlayThis()
    {
        Build();
        IsPaused = false;
        if (HasMoreToCome)
            return;
        _emits = true;
        _lastPosition = Node.Position;
        foreach (var layer in _layers)
            layer.StartOver();
        RunFor(Settings?.RunsAhead ?? 0);
    }

    private void StopThis(bool clear)
    {
        _emits = false;
        if (clear)
            foreach (var layer in _layers)
                layer.Clear();
    }

    private void SimulateThis(float seconds, bool restart)
    {
        if (restart)
            StopThis(clear: true);
        PlayThis();
        RunFor(seconds);
        IsPaused = true;
    }

    private void RunFor(float seconds)
    {
        for (var rest = seconds; rest > 0; rest -= StepOfSimulation)
            Run(MathF.Min(rest, StepOfSimulation));
    }

    private void Run(float seconds)
    {
        _hasPlayed = true;
        // Where the node stood before, seen from where it stands now.
        var back = Node.ToLocal(_lastPosition);
        _lastPosition = Node.Position;
        Rect? bounds = null;
        foreach (var layer in _layers)
        {
            layer.Advance(seconds, _emits, layer.Settings.StaysBehind ? new Vector2(back.X, back.Y) : Vector2.Zero);
            if (layer.Count > 0)
                bounds = bounds?.Union(layer.Bounds) ?? layer.Bounds;
        }
        _bounds = bounds ?? default;
    }

    private void Build()
    {
        if (ReferenceEquals(_built, Settings))
            return;
        Dispose();
        _built = Settings;
        ParticleSettings[] all = Settings is null ? [] : [Settings, .. Settings.Also];
        // Its own numbers: how many frames it lives must not change what a lecture draws by lot.
        var seed = Game.Random.Range(0, int.MaxValue);
        _layers = [.. all.Select((settings, i) => new ParticleLayer(settings, seed, i))];
        _drawings = Array.ConvertAll(_layers, static layer => new ParticleDrawing(layer));
    }
}
