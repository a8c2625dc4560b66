/*
 * Gives the circuit's parts their pictures. Of picks the bare picture of a kind, Tile puts it on a
 * coloured tile, and Slot marks the place where it belongs in the same colour. PowerBoard draws
 * its places with Slot and gives the switch a new Tile whenever it is toggled.
 */
namespace Tovana.Contents.Exp.E1363;

/// <summary>What the parts of the circuit look like.</summary>
internal static class PartPictures
{
    /// <summary>What turns in the house.</summary>
    public static Picture Blades { get; } = Picture.Draw("blades of a fan", 120, 120, static p =>
    {
        // Four blades at 0, 90, 180 and 270 degrees. The hub comes after them, so that it covers
        // their roots.
        for (var i = 0; i < 4; i++)
            p.At(Craft.Turned(0, 0, i * 90), static p => p.Solid(Shape.Draw(static o => o.Move(-6, 6).Curve(-30, 34, -8, 57).Curve(22, 54, 8, 6).Close()), Color.Rgb(0x3F8FD2), 5));
        p.Fill(Shape.Circle(13), Color.Rgb(0xFFC233));
    });

    /// <summary>Feels how warm it is.</summary>
    private static readonly Picture s_sensor = Picture.Draw("sensor for warmth", 120, 120, static p =>
    {
        p.Solid(Craft.Box(0, 0, 84, 112, 22), Color.White, 8);
        p.Fill(Craft.Box(0, 14, 18, 56, 9), Color.Rgb(0xD5DEEA));
        // The red column ends at 2 + 20 = 22, below the tube's top at 14 + 28 = 42, and reaches
        // down into the bulb.
        p.Fill(Craft.Box(0, 2, 10, 40, 5), Color.Rgb(0xE8402F));
        p.Fill(Shape.Circle(new(0, -26), 17), Color.Rgb(0xE8402F));
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(side * 24, -10).Curve(side * 32, 4, side * 24, 18)), Color.Rgb(0xFFB52E), 6);
    });

    /// <param name="isOn">Whether the switch is on.</param>
    public static Picture Of(PartKind kind, PowerSource source, bool isOn = false) => kind switch
    {
        PartKind.Power => source.Plant.ToPicture("work", 0.3f),
        PartKind.Switch => Things.Lever(isOn, isOn ? Colors.Green : Colors.Red),
        PartKind.Sensor => s_sensor,
        _ => Blades,
    };

    /// <summary>
    /// Only the switch looks at isOn, so the other kinds give the same tile for both values.
    /// </summary>
    public static Picture Tile(PartKind kind, PowerSource source, bool isOn = false) =>
        PartTile.Of(Of(kind, source, isOn), ColorOf(kind));

    /// <summary>Where it belongs.</summary>
    public static Picture Slot(PartKind kind, PowerSource source) => PartTile.PlaceFor(Of(kind, source), ColorOf(kind));

    private static Color ColorOf(PartKind kind) => kind switch
    {
        PartKind.Power => Colors.Green,
        PartKind.Switch => Colors.Orange,
        PartKind.Sensor => Colors.Red,
        _ => Colors.Blue,
    };
}
