using System.Collections.Concurrent;

namespace Tovana.Stock;

/// <summary>
/// The parts of one face in all moods, under the names by which animations ask for eyes and mouths, so that it blinks and talks as before.
/// Each is drawn when it is first wanted, and shared by all games.
/// </summary>
internal sealed class MoodParts(Face face)
{
    private static readonly string[] s_open = ["open", "happy", "wide", "sad"], s_closed = ["closed", "wink"];

    private readonly ConcurrentDictionary<Mood, Attachment[]> _eyes = new(), _mouths = new();
    private readonly ConcurrentDictionary<Mood, Attachment> _frames = new();
    private readonly Lazy<Attachment> _smiling = new(() => MoodEyes.Smiling(face));
    private readonly Lazy<(Attachment White, Attachment Pupils)> _gazing = new(() => (MoodEyes.White(face), MoodEyes.Pupils(face)));

    /// <summary>The open eyes of somebody who stays glad.</summary>
    public Attachment Smiling => _smiling.Value;

    public Attachment[] Eyes(Mood mood) => _eyes.GetOrAdd(mood, mood =>
        [.. Named(MoodEyes.Open(face, mood), s_open), .. Named(MoodEyes.Closed(face, mood), s_closed)]);

    public Attachment[] Mouths(Mood mood) => _mouths.GetOrAdd(mood, mood =>
    [
        .. Named(MoodMouths.Rest(face, mood), "smile", "frown"),
        .. Named(MoodMouths.Talk(face, mood, 30, 18), "talk"),
        .. Named(MoodMouths.Talk(face, mood, 38, 25), "laugh"),
        .. Named(MoodMouths.Talk(face, mood, 20, 20), "round"),
        .. Named(MoodMouths.Talk(face, mood, 24, 8), "chew"),
    ]);

    /// <summary>White eyes with the brows of a mood, and with pupils this far from their middle.</summary>
    public IEnumerable<Attachment> Gazing(Mood mood, Vector2 way) => Named(_gazing.Value.White with
    {
        Over = _gazing.Value.Pupils with { Place = new(way.X, way.Y), Over = _frames.GetOrAdd(mood, mood => MoodEyes.Frame(face, mood)) },
    }, s_open);

    private static IEnumerable<Attachment> Named(Attachment look, params string[] names) => names.Select(name => look with { Name = name });
}
