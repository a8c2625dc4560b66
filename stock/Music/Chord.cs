namespace Tovana.Stock;

/// <summary>Notes that sound together, named as in a song book: "C", "Am7", "F/A".</summary>
internal sealed class Chord
{
    private static readonly Dictionary<string, int[]> s_kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9],
        ["sus4"] = [0, 5, 7],
    };

    private readonly int _root;
    private readonly int _bass;
    private readonly int[] _steps;

    public Chord(string name)
    {
        var parts = name.Split('/');
        var (root, length) = Pitch.ParseClass(parts[0]);
        _steps = s_kinds.GetValueOrDefault(parts[0][length..]) ?? throw new FormatException($"\"{name}\" is not a chord.");
        _root = root;
        _bass = parts.Length > 1 ? Pitch.ParseClass(parts[1]).Note : root;
    }

    /// <summary>
    /// Its notes from this one upwards, in the closest order, so that one chord leads gently to the next.
    /// A root that would rub against its major seventh is left to the bass.
    /// </summary>
    public int[] From(int lowest) =>
        [.. _steps.Where(step => step != 0 || !_steps.Contains(11)).Select(step => Above(lowest, _root + step)).Order()];

    /// <summary>A note for the bass: 1 is the lowest, 3 and 5 are the chord's third and fifth, 8 is the octave.</summary>
    public int Bass(int step, int lowest) => step switch
    {
        3 => Above(lowest, _root + _steps[1]),
        5 => Above(lowest, _root + _steps[2]),
        8 => Above(lowest, _bass) + 12,
        _ => Above(lowest, _bass),
    };

    private static int Above(int lowest, int note) => lowest + ((((note - lowest) % 12) + 12) % 12);
}
