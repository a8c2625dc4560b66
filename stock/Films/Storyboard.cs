namespace Tovana.Stock;

/// <summary>
/// A film written as a play: a place, a cast, and what happens, in its order. Lines, pauses and what the hand shows take their time;
/// everything else begins at once and goes on beside what follows. The film is as long as its lines are when they are spoken.
/// <code>
/// var bimo = story.Add(Cast.Bimo, x: -300);
/// bimo.Enter().Say("Hello! I am Bimo.", "greeting");
/// </code>
/// </summary>
public sealed class Storyboard(Backdrop place)
{
    /// <summary>The <see cref="Cue"/> of the moment that the card of the lecture shows.</summary>
    public const string Card = "card";

    /// <summary>After a line, and after the last one.</summary>
    private const float Breath = 0.3f, Ending = 1;

    private const float SecondsToCheerUp = 0.8f;

    private static readonly string[] s_numbers = ["One!", "Two!", "Three!", "Four!", "Five!", "Six!", "Seven!", "Eight!", "Nine!", "Ten!"];

    private readonly List<Beat> _beats = [];
    private readonly List<(Speaker Speaker, string Text, string? Act)> _lines = [];
    private readonly FilmScene _first = new(place);
    private (string Key, float Volume)? _music;

    /// <summary>All that is said, in its order: by whom, and what somebody does who says it.</summary>
    public IEnumerable<(Speaker Speaker, string Text, string? Act)> Lines => _lines;

    /// <summary>The hand that shows what to do.</summary>
    public PointingHand Hand => field ??= new PointingHand(this);

    /// <summary>Where figures stand.</summary>
    public float Ground => Scene.Ground;

    private FilmScene Scene { get => field ?? _first; set; }

    /// <summary>Plays this under the whole film.</summary>
    public void Music(string key, float volume = 0.3f) => _music = (key, volume);

    /// <summary>For a film that goes on and on, since its music would begin anew each time, and for one under which the lecture's own music goes on.</summary>
    public void NoMusic() => _music = null;

    /// <summary>Somebody, or a thing, who is there from the start unless the first thing said of it is how it comes.</summary>
    public Actor Add(SkeletonData figure, float x, float? y = null, float size = 1, int order = 0) =>
        Add(new Actor(this, figure, new(x, y ?? Ground), size, order));

    /// <summary>A thing of this height, held by its middle.</summary>
    public Actor Add(Picture thing, Vector2 middle, float height, int order = 0)
    {
        // A figure stands on what can be seen of its picture, and the lower part of some is empty: the back half of a pool.
        var up = height * (0.5f - thing.Foot);
        return Add(new Actor(this, Rigs.Prop(thing, height), middle - new Vector2(0, up), 1, order, up));
    }

    /// <summary>
    /// Goes on at another place. Only those come along who are named; whoever is added from here on belongs to the new place.
    /// </summary>
    public void Change(Backdrop to, params IReadOnlyList<Actor> along)
    {
        var scene = new FilmScene(to);
        foreach (var actor in along)
            actor.Shift(scene.Ground - Ground);
        Scene = scene;
        Do(static () => FilmSet.Current.Cover(1));
        Wait(FilmSet.CoverSeconds);
        Do(() => FilmSet.Current.Show(scene, along));
    }

    /// <summary>Lets this many seconds pass; below 0, what follows begins while the last line is still spoken.</summary>
    public void Wait(float seconds) => _beats.Add(new Beat { Pause = seconds });

    /// <summary>Ends a film whose last picture stays when the lecture is over: nobody is sad in it.</summary>
    /// <param name="act">What those do who were sad before.</param>
    public void EndGladly(string act, params IReadOnlyList<Actor> friends)
    {
        foreach (var friend in friends)
            friend.Act(act);
        Wait(SecondsToCheerUp);
    }

    /// <summary>Goes on at this second of the film.</summary>
    public void At(float time) => _beats.Add(new Beat { Time = time });

    /// <summary>Gives this moment a name, by which the lecture finds it.</summary>
    public void Cue(string name) => _beats.Add(new Beat { Cue = name });

    /// <summary>Calls this, in the world of the film.</summary>
    public void Do(Action act) => _beats.Add(new Beat { Act = act });

    /// <summary>A line of the narrator.</summary>
    public void Say(string line) => Say(null, Speaker.Narrator, line, null, static _ => { }, static () => { });

    /// <summary>The narrator counts aloud, up to ten; who or what is counted jumps at its number.</summary>
    public void Count(params IReadOnlyList<Actor> things) => Count(things, Say);

    /// <summary>Plays the effect that fits this key.</summary>
    public void Sound(string effect, float volume = 0.7f) => _beats.Add(new Beat { Volume = volume, Sound = stock => stock.Effect(effect) });

    /// <summary>Moves the camera towards a point: at a nearness of 1 it shows the whole place, at 2 the half. It never looks past the edges.</summary>
    public void Look(Vector2 at, float nearness, float seconds) => Do(() =>
    {
        var camera = FilmSet.Current.Camera;
        var edge = (new Vector2(Backdrop.Width, Backdrop.Height) - (new Vector2(Screen.Height * camera.Aspect, Screen.Height) / nearness)) / 2;
        camera.Node.MoveTo(Vector2.Clamp(at, -edge, edge), seconds).Ease(Ease.InOutSine);
        camera.ZoomTo(Screen.Height / 2 / nearness, seconds).Ease(Ease.InOutSine);
    });

    /// <summary>Moves the camera towards somebody.</summary>
    public void Look(Actor at, float nearness = 1.8f, float seconds = 1) => Look(at.Middle, nearness, seconds);

    /// <summary>Shows the whole place again.</summary>
    public void LookBack(float seconds = 1) => Look(Vector2.Zero, 1, seconds);

    /// <summary>Lets evening or night come while the story goes on.</summary>
    public void GetLate(Daytime time, float seconds) => Do(() =>
    {
        var land = FilmSet.Current.Place!.Find<Panorama>()!.FadesInto(time);
        Tween.Between(0, 1, seconds, dusk => land.Dusk = dusk).On(land.Node);
    });

    /// <summary>Lets particles fly until the place changes: stars, snow, smoke.</summary>
    public void Effect(ParticleSettings particles, Vector2 at) => Do(() =>
        new Node("effect", FilmSet.Current.Place) { LocalPosition = new(at, 0) }.Add<ParticleSystem>(system => (system.Settings, system.SortingLayer) = (particles, SortingLayers.Foreground)));

    /// <summary>Makes a film known to a game under the name of a video. It is written when somebody wants to see it.</summary>
    public static void Add(Game game, string name, Func<Storyboard> write) => game.Assets.Add(name, () => write().Shoot(game, name));

    internal static void Count(IReadOnlyList<Actor> things, Action<string> say)
    {
        foreach (var (i, thing) in things.Index())
        {
            thing.Act("jump");
            say(s_numbers[i]);
        }
    }

    /// <summary>A line that waits until its speaker has arrived.</summary>
    internal void Say(Actor? who, Speaker speaker, string line, string? act, Action<SoundClip> begin, Action end)
    {
        _lines.Add((speaker, line, act));
        _beats.Add(new Beat { Who = who, Sound = stock => stock.Speech(line, speaker), IsLine = true, Begin = begin, End = end });
    }

    /// <summary>Somebody is on its way for some seconds, and may be heard.</summary>
    internal void Go(Actor who, float seconds, string? steps, Action act) => _beats.Add(
        new Beat { Who = who, Way = seconds, Act = act, Volume = Gaits.Volume, Sound = steps is null ? null : stock => stock.Effect(steps) });

    private Actor Add(Actor actor)
    {
        Scene.Cast.Add(actor);
        return actor;
    }

    /// <summary>Finds out when everything happens, and records what is heard.</summary>
    private async Task<Film> Shoot(Game game, string name)
    {
        var stock = game.Services.Get<SoundStock>();
        var clips = await Task.WhenAll(_beats.Select(beat => beat.Sound is { } sound ? sound(stock) : Task.FromResult<SoundClip>(null!)));
        var music = _music is { } song ? await stock.Music(song.Key) : null;
        var (time, length) = (0f, 0f);
        var plan = new List<(float Time, Action Act)>();
        var cues = new List<SoundCue>();
        var moments = new Dictionary<string, double>();
        var arrivals = new Dictionary<Actor, float>();
        foreach (var (beat, clip) in _beats.Zip(clips))
        {
            time = MathF.Max(0, beat.Time ?? (time + beat.Pause));
            if (beat is { Who: { } speaker, IsLine: true })
                time = MathF.Max(time, arrivals.GetValueOrDefault(speaker));
            else if (beat.Who is { } traveller)
                arrivals[traveller] = time + beat.Way;
            if (beat.Cue is { } cue)
                moments.Add(cue, time);
            if (beat.Act is { } act)
                plan.Add((time, act));
            if (clip is not null)
                cues.AddRange(Enumerable.Range(0, Math.Max(1, (int)(beat.Way / clip.Length)))
                    .Select(round => new SoundCue(time + (round * clip.Length), clip, beat.Volume, beat.IsLine ? SoundRole.Voice : SoundRole.Effect)));
            if (beat.IsLine)
            {
                plan.Add((time, () => beat.Begin!(clip!)));
                plan.Add((time + clip!.Length, beat.End!));
                // Longer than the line: nobody opens the mouth for a moment between two of them.
                plan.Add((time, static () => FilmSet.Current.Listen(true)));
                plan.Add((time + clip.Length + (2 * Breath), static () => FilmSet.Current.Listen(false)));
                time += clip.Length + Breath;
            }
            length = MathF.Max(length, time);
        }
        var track = new Soundtrack(length + Ending, cues, music, _music?.Volume ?? 0);
        return new Film(name, track.Length, () => Build(plan)) { Sound = await track.Record(game, name), Cues = moments };
    }

    private void Build(IEnumerable<(float Time, Action Act)> plan)
    {
        var root = new Node("film");
        FilmSet.Current.Begin(root, _first);
        var course = new Sequence(root);
        foreach (var (time, act) in plan)
            course.At(time, act);
    }

    private sealed record Beat
    {
        public float Pause { get; init; }
        public float? Time { get; init; }
        public string? Cue { get; init; }
        public Actor? Who { get; init; }

        /// <summary>The seconds until somebody has arrived.</summary>
        public float Way { get; init; }

        public Action? Act { get; init; }
        public Action<SoundClip>? Begin { get; init; }
        public Action? End { get; init; }
        public Func<SoundStock, Task<SoundClip>>? Sound { get; init; }
        public float Volume { get; init; } = 1;
        public bool IsLine { get; init; }
    }
}
