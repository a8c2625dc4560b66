using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Tovana.SchoolDebug.Looks;

/// <summary>Writes down what is heard in a lecture, and what the child does meanwhile.</summary>
public sealed partial class PlayScript
{
    /// <summary>So much of a sound may be missing at its end: nobody hears it.</summary>
    private const double Unheard = 0.15;

    /// <summary>A shorter one is a breath.</summary>
    private const double LeastSilence = 1;

    private readonly PlayWatcher _play;
    private readonly List<Line> _lines = [];

    public PlayScript(PlayWatcher play)
    {
        _play = play;
        play.Heard += Hear;
        play.Touching += touch => Add(null, touch.Thing is { } thing ? $"(the child {(thing.Kind == PointerTargetKind.Drag ? "drags" : "taps")} \"{thing.Node.Name}\")" : "(the child does as shown)");
        play.Entered += () => Add(null, null);
        play.Happened += moment =>
        {
            if (Describe(moment) is { } what)
                Add(null, what, moment == Moment.Turn ? play.OpenSince : null);
        };
    }

    /// <summary>What is said in a stage from one second to another: the first line that begins then, else the last one before.</summary>
    public string? Said(int stage, double from, double to)
    {
        var spoken = _lines.Where(line => line.Stage == stage && line.Time <= to && line.Sound?.IsSpeech == true).OrderBy(static line => line.Time).ToArray();
        return (Array.Find(spoken, line => line.Time >= from) ?? spoken.LastOrDefault())?.Sound!.Name;
    }

    /// <summary>Line after line of all stages, or of one: when, who, what, and how long.</summary>
    public string ToText(int? stage = null) => string.Join('\n', _lines.Where(line => stage is null ? line.Stage > 0 : line.Stage == stage).OrderBy(static line => line.Time).Select(Write));

    /// <summary>
    /// The same for comparing two plays. There is no time in it but the silence before a sound: where something takes longer, nothing that
    /// comes after it differs.
    /// </summary>
    public string ToCourse()
    {
        var (text, last) = (new StringBuilder(), 0d);
        foreach (var line in _lines.Where(static line => line.Stage > 0).OrderBy(static line => line.Time))
        {
            var isSpeech = line.Sound?.IsSpeech == true;
            var silence = Math.Round((line.Time - last) * 2) / 2;
            text.Append(line.Sound is null ? line.What ?? $"\nStage {line.Stage}" : Invariant($"{(silence >= LeastSilence ? $"{silence:0.0} s later, " : "")}{Who(line)}: {What(line)}"));
            text.Append(isSpeech && CutOff(line).Length > 0 ? ", cut off\n" : "\n");
            last = Math.Max(last, isSpeech ? line.Time + line.Sound!.Length : line.Time);
        }
        return text.ToString();
    }

    private void Hear(Playback playback)
    {
        Add(playback, null);
        foreach (var (time, part) in playback.Clip.Parts)
            _lines.Add(new Line(_play.Stage, _play.Now + time, playback, part, null) { Start = _play.Now });
    }

    private void Add(Playback? playback, string? what, double? time = null) => _lines.Add(new Line(_play.Stage, time ?? _play.Now, playback, playback?.Clip, what));

    private static string? Describe(Moment moment) => moment switch
    {
        Moment.Turn => "(the child's turn)",
        Moment.Help => "(the hand shows what to do)",
        Moment.Right => "(right)",
        Moment.Wrong => "(wrong)",
        _ => null,
    };

    private static string Write(Line line)
    {
        if (line.Sound is not { } sound)
            return line.What is { } what ? Invariant($"{line.Time,7:0.0}  {what}") : $"\nStage {line.Stage}";
        return Invariant($"{line.Time,7:0.0}  {Who(line),-9} {What(line)}  {sound.Length:0.0} s{CutOff(line)}");
    }

    private static string Who(Line line) =>
        (line.Sound!.Voice ?? (line.Playback!.Role == SoundRole.Music ? "music" : line.Sound.Parts.Count > 0 ? "film" : "effect")).ToLowerInvariant();

    private static string What(Line line) => line.Sound!.IsSpeech ? $"\"{line.Sound.Name}\"" : Number().Replace(line.Sound.Name, "");

    private static string CutOff(Line line)
    {
        // A part of a film ends where the film does.
        var heard = (line.Playback!.Position / line.Playback.Clip.Rate) - (line.Time - line.Start);
        return line.Playback.HasEnded && line.Sound!.Length - heard > Unheard ? Invariant($", cut off after {Math.Max(0, heard):0.0} s") : "";
    }

    private static string Invariant(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);

    /// <summary>Effects of one name come in several heights.</summary>
    [GeneratedRegex(@" \d+")]
    private static partial Regex Number();

    /// <summary>Something heard, or something that happens, or a new stage.</summary>
    private sealed record Line(int Stage, double Time, Playback? Playback, SoundClip? Sound, string? What)
    {
        /// <summary>When the film began of which it is a part.</summary>
        public double Start { get; init; } = Time;
    }
}
