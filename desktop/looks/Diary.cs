using System.Globalization;
using System.Text;
using Tovana.Common.Script.Common;
using Tovana.SchoolDebug.Looks;

namespace Tovana.Desktop;

/// <summary>Writes down what one sees and hears in a play, with the seconds of each stage: what is said, who does what, what comes, goes and moves, and what can be touched.</summary>
internal sealed class Diary
{
    private const int FramesBetweenLooks = 6, LooksOfRest = 2;
    private const float Seen = 0.05f, Still = 1.5f, Way = 40;

    /// <summary>A sound that ends so much sooner or later than it is long was cut off, or went on.</summary>
    private const double Inexact = 0.3;

    private readonly PlayWatcher _play;
    private readonly StringBuilder _text = new();
    private readonly List<(Playback Sound, double Begun)> _sounds = [];
    private readonly Dictionary<SkeletonRenderer, string> _acts = [];
    private readonly Dictionary<Node, (Vector3 From, Vector3 At, int Looks)> _things = [];
    private HashSet<string> _touchable = [];
    private double _begun;
    private int _frames;

    public Diary(PlayWatcher play)
    {
        _play = play;
        play.Entered += () =>
        {
            _begun = play.Now;
            _text.AppendLine().AppendLine(CultureInfo.InvariantCulture, $"Stage {play.Stage}");
        };
        play.Heard += sound =>
        {
            _sounds.Add((sound, play.Now));
            Write($"{sound.Clip.Voice ?? $"{sound.Role}"}: \"{sound.Clip.Name}\"");
        };
        play.Touching += touch => Write(touch.Thing is { } thing ? $"THE CHILD {(thing.Kind == PointerTargetKind.Drag ? "drags" : "taps")} {Describe(thing.Node)}" : "THE CHILD makes a gesture");
        play.Happened += moment => Write($"({moment})");
        play.Frame += Look;
    }

    public override string ToString() => $"{_text}";

    private static string Describe(Node thing) => $"{thing.Name} at {Describe(thing.Position)}";

    private static string Describe(Vector3 place) => string.Create(CultureInfo.InvariantCulture, $"{place.X:0}, {place.Y:0}");

    private static bool IsOfTheApp(Node thing) => thing.FindAbove<BaseMonoSingleton>() is not null;

    private void Write(string what) => _text.AppendLine(CultureInfo.InvariantCulture, $"{_play.Now - _begun,7:0.0}  {what}");

    private void Look()
    {
        if (_frames++ % FramesBetweenLooks != 0)
            return;
        FollowSounds();
        FollowFigures();
        FollowThings();
        FollowTouches();
    }

    private void FollowSounds()
    {
        foreach (var (sound, begun) in _sounds.Where(static entry => entry.Sound.HasEnded).ToArray())
        {
            _sounds.Remove((sound, begun));
            if (Math.Abs(_play.Now - begun - sound.Clip.Length) > Inexact)
                Write($"  after {(_play.Now - begun).ToString("0.0", CultureInfo.InvariantCulture)} s ends \"{sound.Clip.Name}\"");
        }
    }

    private void FollowFigures()
    {
        foreach (var figure in _play.Game.Scenes.FindAll<SkeletonRenderer>())
        {
            var act = figure.State.Current()?.Name ?? "";
            if (_acts.GetValueOrDefault(figure, "idle") != act)
                Write($"  {figure.Node.Name}: {act}");
            _acts[figure] = act;
        }
    }

    private void FollowThings()
    {
        // What figures consist of moves all the time.
        var seen = _play.Game.Scenes.FindAll<Renderer>()
            .Where(static part => part.Color.A > Seen && part.Node.Parent?.FindAbove<SkeletonRenderer>() is null && !IsOfTheApp(part.Node))
            .Select(static part => part.Node).ToHashSet();
        foreach (var gone in _things.Keys.Where(thing => !seen.Contains(thing)).ToArray())
        {
            Write($"  - {gone.Name}");
            _things.Remove(gone);
        }
        foreach (var thing in seen)
        {
            var now = thing.Position;
            if (!_things.TryGetValue(thing, out var last))
            {
                Write($"  + {Describe(thing)}");
                last = (now, now, LooksOfRest);
            }
            else if (Vector3.Distance(last.At, now) > Still)
                last = (last.Looks > LooksOfRest ? last.At : last.From, now, 0);
            else if (last.Looks == LooksOfRest && Vector3.Distance(last.From, now) > Way)
                Write($"  {thing.Name} has come from {Describe(last.From)} to {Describe(now)}");
            _things[thing] = (last.From, now, last.Looks + 1);
        }
    }

    private void FollowTouches()
    {
        var now = _play.Game.Input.FindTargets()
            .Where(static target => target.IsReachable && target.Kind != PointerTargetKind.Drop && !IsOfTheApp(target.Node))
            .Select(static target => target.Node.Name).ToHashSet();
        if (now.SetEquals(_touchable))
            return;
        Write($"  can be touched: {string.Join(", ", now)}");
        _touchable = now;
    }
}
