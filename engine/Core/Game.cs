namespace Tovana.Engine;

/// <summary>
/// One run of the app. Everything that lives as long as the run hangs on it, so several games can run side by side.
/// A game belongs to the thread that made it.
/// </summary>
public sealed class Game : IDisposable
{
    [ThreadStatic]
    private static Game? t_current;

    private readonly FrameLoop _loop;
    private readonly Dictionary<Phase, FrameItems> _frameItems;

    public Game(GameOptions? options = null)
        : this(options ?? new GameOptions(), null) { }

    /// <summary>A world within another game, with time, chance and scenes of its own. What is dear to make it has from its host.</summary>
    internal Game(Game host)
        : this(host.Options with { Simulated = true, Seed = 1 }, host) { }

    private Game(GameOptions options, Game? host)
    {
        (Options, Host) = (options, host);
        using var here = Enter();
        Log = host?.Log ?? new Log();
        Thread = new GameThread(Log);
        Log.Thread ??= Thread;
        Notices = new Notices(Thread);
        Clock = new Clock(Options.StartTime);
        Random = new GameRandom(Options.Seed);
        Work = new BackgroundWork(this);
        Services = new Services(Log);
        Waits = new WaitQueue(this);
        _frameItems = new() { [Phase.Fixed] = new(this), [Phase.Waits] = new(this), [Phase.End] = new(this) };
        Scenes = new SceneList(this);
        Files = host?.Files ?? new FileStore(Options.Disk, Options.DataFolder, Options.ContentFolder);
        Album = host?.Album ?? new FileStore(Options.Disk, Options.PictureFolder ?? Files.PathOf("photos"), Options.ContentFolder, Files.PathOf($"{FileStore.Notes}-album"));
        Preferences = host?.Preferences ?? new Preferences(this);
        Assets = host?.Assets ?? new AssetList(this);
        Atlases = host?.Atlases ?? new AtlasList();
        Fonts = host?.Fonts ?? new FontList();
        Locales = host?.Locales ?? new Locales(Fonts);
        Input = new Input(this);
        Physics = new Physics(this);
        Animations = new AnimationList(Log);
        Tweens = new TweenList(this);
        Particles = new ParticleList();
        Layout = new LayoutList();
        Screen = new Screen(this, host?.Screen.Rasters);
        Sound = new Mixer();
        _loop = new FrameLoop(this);
    }

    /// <summary>The game that runs on this thread.</summary>
    public static Game Current => t_current ?? throw new InvalidOperationException("No game runs on this thread.");

    /// <summary>Whether a game runs on this thread.</summary>
    public static bool IsRunning => t_current is not null;

    /// <summary>The game in which this one is the world of a film; null for all others.</summary>
    public Game? Host { get; }

    public GameOptions Options { get; }
    public Device Device { get; } = new();
    public Log Log { get; }
    public Clock Clock { get; }
    public GameRandom Random { get; }
    public GameThread Thread { get; }
    public Notices Notices { get; }
    public BackgroundWork Work { get; }
    public Services Services { get; }
    public SceneList Scenes { get; }
    public FileStore Files { get; }

    /// <summary>Where pictures lie that the family takes out of the app.</summary>
    public FileStore Album { get; }
    public Preferences Preferences { get; }
    public AssetList Assets { get; }
    public AtlasList Atlases { get; }
    public Locales Locales { get; }
    public FontList Fonts { get; }
    public Input Input { get; }
    public Physics Physics { get; }
    public TweenList Tweens { get; }
    public Screen Screen { get; }
    public Mixer Sound { get; }

    /// <summary>The phase of the frame that runs now.</summary>
    public Phase Phase => _loop.Phase;

    /// <summary>Whether the app was asked to end; the window closes after this frame.</summary>
    public bool IsQuitting { get; private set; }

    internal WaitQueue Waits { get; }
    internal AnimationList Animations { get; }
    internal ParticleList Particles { get; }
    internal LayoutList Layout { get; }

    /// <summary>Makes this the current game until the result is disposed: for code that runs between two frames.</summary>
    public Scope Enter() => new(this);

    /// <summary>Until the result is disposed no game runs on this thread, as on any other.</summary>
    internal static Scope Leave() => new(null);

    /// <summary>Runs one frame.</summary>
    public void Step() => Step(1f / Options.FramesPerSecond);

    /// <summary>Runs one frame that takes this many seconds.</summary>
    public void Step(float seconds)
    {
        using var here = Enter();
        _loop.Run(seconds);
    }

    /// <summary>Runs frames until the condition holds; false when it still does not after this many seconds of game time.</summary>
    public bool StepUntil(Func<bool> condition, float seconds = 60)
    {
        for (var end = Clock.RealTime + seconds; Clock.RealTime < end;)
        {
            if (condition())
                return true;
            Step();
        }
        return condition();
    }

    /// <summary>Ends the app after this frame.</summary>
    public void Quit() => IsQuitting = true;

    public void Dispose()
    {
        using var here = Enter();
        IsQuitting = true;
        Notices.TellQuitting();
        Scenes.Dispose();
        Services.Dispose();
        Input.Dispose();
        Notices.Dispose();
        Screen.Dispose();
        if (Host is not null)
            return;
        Assets.Dispose();
        Preferences.Save();
        // What is still held then is noted, and the next start goes on with it.
        Files.Late.TryAgain();
        Album.Late.TryAgain();
        Fonts.Dispose();
        Screen.Rasters.Dispose();
    }

    /// <summary>The streams that step with this phase.</summary>
    internal FrameItems FrameItems(Phase phase) => _frameItems[phase];

    /// <summary>The time in which a game is the current one of its thread.</summary>
    public readonly struct Scope : IDisposable
    {
        private readonly Game? _before;
        private readonly SynchronizationContext? _contextBefore;

        internal Scope(Game? game)
        {
            (_before, t_current) = (t_current, game);
            _contextBefore = SynchronizationContext.Current;
            // A game that is just being made has no thread yet.
            var context = game is null ? null : game.Thread ?? _contextBefore;
            if (_contextBefore != context)
                SynchronizationContext.SetSynchronizationContext(context);
        }

        public void Dispose()
        {
            t_current = _before;
            if (SynchronizationContext.Current != _contextBefore)
                SynchronizationContext.SetSynchronizationContext(_contextBefore);
        }
    }
}
