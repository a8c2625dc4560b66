namespace Tovana.Contents.Exp.E0362;

/// <summary>A room behind the bakery, with all that a baker keeps on his shelf. There the machine is built.</summary>
internal static class Workshop
{
    public const float Floor = -330;

    private const float BeltX = -270, BeltY = -110, BeltWidth = 1460;

    private static readonly string[] s_supplies = ["flour", "jar", "flour", "honey pot", "basket", "flour", "jar", "teapot"];

    public static Backdrop Place { get; } = Backdrops.EmptyRoom.With(static place =>
    {
        foreach (var (i, thing) in s_supplies.Index())
            place.Picture(Pictures.Get(thing), new(-640 + (i * 182), 300), 130, order: -1);
    });

    /// <summary>The same with the machine that the child has built.</summary>
    public static Backdrop WithBelt { get; } = Place.With(static place => AddBelt(place, BeltX, BeltWidth));

    /// <summary>Where the mixer stands, at the end of the belt.</summary>
    public static Vector2 Mixer { get; } = new(600, Floor - 30);

    /// <summary>The belt on its legs, and a gear at each of its ends.</summary>
    public static (Belt Belt, Node[] Gears) AddBelt(Node stage, float x = BeltX, float width = BeltWidth)
    {
        foreach (var leg in new[] { -0.36f, 0.36f })
            stage.Picture(MachineParts.Leg, new(x + (leg * width), BeltY - 105), 230, order: 18);
        var belt = stage.Belt(new(x, BeltY), width, MachineParts.Rubber, order: 20);
        return (belt, [.. new[] { -1, 1 }.Select(end => stage.Picture(MachineParts.Gear(Colors.Orange), new(x + (end * ((width / 2) - 50)), BeltY + Things.BeltMiddle), order: 24).Node)]);
    }
}
