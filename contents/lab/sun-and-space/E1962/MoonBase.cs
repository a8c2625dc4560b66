namespace Tovana.Contents.Exp.E1962;

/// <summary>Remembers where the child has set up each dome. It lives beside the stages.</summary>
public sealed class MoonBase : Component
{
    /// <summary>The place of each module, by its number, from the left of the back row to the right of the front row.</summary>
    public IReadOnlyDictionary<int, int> Places { get; set; } = new Dictionary<int, int>();

    /// <summary>Where the middle of a dome is at one of the eight places.</summary>
    public static Vector2 At(int place) => new(-176 + (place % E1962Game2.InARow * E1962Game2.Apart), place < E1962Game2.InARow ? -195 : -370);

    /// <summary>Puts the domes up once more. Those that have no place yet stand in their order.</summary>
    public void SetUp(Node ground, IReadOnlyList<MoonModule> packed)
    {
        var taken = packed.Index().ToDictionary(one => Places.GetValueOrDefault(one.Item.Number, one.Index), static one => one.Item);
        foreach (var (place, module) in taken)
            MoonDome.Add(ground, module, At(place), E1962Game2.DomeHeight, E1962Game2.Apart, place < E1962Game2.InARow ? 10 : 20)
                .Join(place % E1962Game2.InARow > 0 && taken.ContainsKey(place - 1), place % E1962Game2.InARow < E1962Game2.InARow - 1 && taken.ContainsKey(place + 1));
    }
}
