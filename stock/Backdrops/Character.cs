namespace Tovana.Stock;

/// <summary>
/// What makes the same place look different from lecture to lecture, and the same within one: whoever plays three on a day shall not stand in
/// the same meadow three times. The plain one is for pictures of a place.
/// </summary>
/// <param name="Hour">Of the day, which colours the sky: noon, morning, afternoon, or after rain.</param>
/// <param name="IsMirrored">One looks at the place from its other side, where it has two: then the sun stands at the left.</param>
/// <param name="Trees">Which kinds grow there, and how green the land is.</param>
/// <param name="View">What is seen at the horizon.</param>
/// <param name="Colors">Those of walls, curtains and fences.</param>
internal readonly record struct Character(int Hour, bool IsMirrored, int Trees, View View, int Colors)
{
    /// <summary>The parts of a story, like E0161 to E0163, play in one place on one day.</summary>
    public static Character Of(string lecture)
    {
        var print = Fingerprint.Of(lecture.StartsWith('E') ? lecture[..^1] : lecture) >> 8;
        return new(Next(4), Next(2) == 1, Next(4), (View)Next(4), Next(5));

        int Next(uint choices)
        {
            (print, var choice) = Math.DivRem(print, choices);
            return (int)choice;
        }
    }
}
