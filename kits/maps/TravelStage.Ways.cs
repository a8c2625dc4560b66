namespace Tovana.Modules.Maps;

/// <content>Where the arrows lead, and where the goal lies from there.</content>
public partial class TravelStage
{
    private static readonly Dictionary<string, (int Right, int Down)> s_ways = new() { ["left"] = (-1, 0), ["right"] = (1, 0), ["up"] = (0, -1), ["down"] = (0, 1) };

    /// <summary>In the row of the goal only one way leads there: down and up again would be the same mistake.</summary>
    private string WhyNotHere => (_current < _answer, map.Numbers.RowOf(_current) == map.Numbers.RowOf(_answer)) switch
    {
        (true, true) => Map_SoundKey.TooSmallInRow,
        (true, false) => Map_SoundKey.TooSmall,
        (false, true) => Map_SoundKey.TooBigInRow,
        (false, false) => Map_SoundKey.TooBig,
    };

    private void ShowWays()
    {
        foreach (var arrow in joySticks.Where(arrow => Next(arrow) is not null))
            arrow.Pulse(1.1f, 0.6f, 2);
    }

    /// <summary>The place that an arrow leads to. One goes only where both neighbours can be met.</summary>
    private int? Next(Node arrow) => Beside(arrow) is { } to && Neighbour(to, -1) is not null && Neighbour(to, 1) is not null ? to : null;

    /// <summary>The place that an arrow points to, whether one goes there or not.</summary>
    private int? Beside(Node arrow)
    {
        var (right, down) = s_ways[arrow.Name];
        return map.Numbers.Beside(_current, right, down);
    }

    private int? Neighbour(int place, int way) => meetsAcross ? map.Numbers.Beside(place, way, 0) : map.Numbers.Beside(place, 0, way);

    /// <summary>How many places the goal lies to the right of this one, and how many below it.</summary>
    private (int Right, int Down) WayFrom(int place)
    {
        var (columns, to, now) = (map.Numbers.Columns, map.Numbers.PlaceOf(_answer), map.Numbers.PlaceOf(place));
        return ((to % columns) - (now % columns), (to / columns) - (now / columns));
    }

    private int StepsFrom(int place)
    {
        var (right, down) = WayFrom(place);
        return Math.Abs(right) + Math.Abs(down);
    }
}
