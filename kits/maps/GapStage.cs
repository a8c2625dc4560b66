namespace Tovana.Modules.Maps;

/// <summary>Three places in a row of which one or two are missing: the child finds their numbers, and they are there again.</summary>
public sealed class GapStage : CustomShareDataStage<Destinations>
{
    /// <summary>So high above the middle the row is that the tray covers no house of the next one.</summary>
    private const float Raise = 185;

    /// <summary>In units a second.</summary>
    private const float FlySpeed = 1300;

    private static readonly int[] s_row = [-1, 0, 1];

    public NumberMap map = null!;
    public GapLines lines = null!;

    /// <summary>Numbers to choose from for each missing place.</summary>
    public NumberTray tray = null!;
    public int[] missing = [], middles = [];

    /// <summary>What may be offered beside the right number; where there is none, whatever lies between the middles and isn't missing.</summary>
    public int[] others = [];

    public bool beginsAbove;

    private int _middle, _found;
    private float _way;

    private MapPlace Asked => map[_middle + missing[_found]];

    /// <summary>What helps whoever was wrong again: to count on from the number beside it, or back; where that is missing, too, from the one behind it.</summary>
    private string HowToCount => IsSeen(missing[_found] - 1) ? Map_SoundKey.CountOn : IsSeen(missing[_found] + 1) ? Map_SoundKey.CountBack : Map_SoundKey.CountBackTwo;

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        if (_way > 0)
        {
            SoundLoader.PlaySfxFromKey(Map_SoundKey.mn622_map);
            await Pause(beginsAbove ? 1 : 0.3f);
            await Game.Screen.MainCamera!.GoTo(map.Near(_middle, Raise) with { Seconds = MathF.Max(1, _way / FlySpeed) }).Finished(Visit);
        }
        await Ask(lines.Task);
        while (++_found < missing.Length)
            await Ask(lines.Next);
        SoundLoader.PlaySfxFromKey(Map_SoundKey.firework);
        Node.Effect(Particles.Firework, order: 50).PlayOnce(map[_middle].Node.Position);
        await Pause(1);
        await Say(lines.Order);
        foreach (var place in s_row)
        {
            map[_middle + place].Node.Pulse(1.2f);
            await Pause(SpokenNumber.Say(_middle + place) + 0.2f);
        }
        await Say(IsLastStage ? lines.End : lines.Praise);
        await Pause(1);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        // The view flies on from where the last house was missing.
        var last = customShareData.Last;
        _middle = customShareData.Choose(middles);
        foreach (var place in map.Places)
            place.HidePlate();
        foreach (var place in s_row)
            if (!missing.Contains(place))
                map[_middle + place].Show(isKnown: true);
            else
            {
                map[_middle + place].Build(isBuilt: false);
                map[_middle + place].HidePlate();
            }
        var goal = map.Near(_middle, Raise);
        var start = beginsAbove ? map.Above : last is { } before && map.Numbers.All.Contains(before) ? map.Near(before, Raise) : goal;
        _way = Vector2.Distance(start.Place, goal.Place);
        map.Look(start);
    }

    /// <summary>Offers the right number between two others, which may be seen beside it, and builds the place when it is found.</summary>
    private async Task Ask(string line)
    {
        var right = Asked.Number;
        var wrong = Game.Random.Shuffle(others.Length > 0
            ? others.Where(number => number != right)
            : Enumerable.Range(middles[0], middles[^1] - middles[0] + 1).Where(number => !missing.Contains(number - _middle)));
        // Only the place that is asked for has a question mark.
        Asked.Show(isKnown: false);
        Asked.Node.Area(new(300, 290));
        tray.Offer(right, wrong.Take(2), Asked.Node);
        SoundLoader.PlaySfxFromKey(Map_SoundKey.mn622_number);
        Asked.Node.Pulse(1.15f, 0.5f, 2);
        BeginTask(line);
        var later = missing.Skip(_found + 1).Select(place => map[_middle + place].Node);
        tray.Take(await Find(tray.Cards, tray.IsRight, tray.Reasons(later, Map_SoundKey.QuestionMarkFirst, HowToCount), static _ => SoundLoader.PlaySfxFromKey(Map_SoundKey.mn622_wrong), line));
        await Pause(MathF.Max(0.5f, SpokenNumber.Say(right)));
        tray.Node.IsSwitchedOn = false;
        Asked.Build(isBuilt: true);
        Asked.Node.Pulse(1.2f);
        SoundLoader.PlaySfxFromKey(Map_SoundKey.mn622_answer);
        Node.Effect(Particles.Stars, order: 50).PlayOnce(Asked.Node.Position);
        await Pause(1);
    }

    private bool IsSeen(int place) => s_row.Except(missing.Skip(_found)).Contains(place);
}
