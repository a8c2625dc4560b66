namespace Tovana.Stock;

/// <summary>Things that also stand in backdrops, for those who want to move or touch them.</summary>
public static partial class Things
{
    private const float Underside = 8;

    public static Picture Lamp() => Furniture(180, 270, static s => s.FloorLamp(0, 0, 150));

    public static Picture Sofa(Color? color = null) => Furniture(540, 270, s => s.Sofa(0, 0, color ?? Palette.Teal), $"{color}");

    /// <summary>A fridge; open, it is as wide as with its door on both sides, so that it stands where it stood.</summary>
    public static Picture Fridge(Color? color = null, bool isOpen = false) => Furniture(isOpen ? 510 : 270, 550, s => s.Fridge(0, 0, color ?? Palette.Rose, isOpen), $"{color} {isOpen}");

    public static Picture WashingMachine() => Furniture(260, 290, static s => s.WashingMachine(0, 0));

    public static Picture Till() => Furniture(190, 170, static s => s.Till(0, 0));

    public static Picture Table(Color? color = null) => Furniture(520, 230, s => s.RoundTable(0, 170, 500, 170, color ?? Palette.Cream), $"{color}");

    /// <summary>Two wide steps that stand firmly, to reach what is higher up.</summary>
    public static Picture StepStool(Color? color = null) => Make(250, 200, p =>
    {
        var wood = color ?? Colors.Wood;
        // From its side, or one would take it for a table with benches.
        var side = Shape.Polygon(new(-108, -96), new(-108, -14), new(-38, -14), new(-38, 74), new(108, 74), new(108, -96));
        p.Solid(side.Cut(Shape.Rounded(30, new(-66, -130), new(-66, -60), new(66, -60), new(66, -130))), wood.Darker(0.14f), 6);
        p.Solid(Craft.Box(-76, -10, 92, 26, 10), wood.Lighter(0.12f), 7);
        p.Solid(Craft.Box(34, 80, 172, 26, 10), wood.Lighter(0.12f), 7);
    }, $"{color}");

    public static Picture Bush() => Furniture(280, 180, static s => s.Bush(0, 14));

    public static Picture WateringCan(Color? color = null) => Furniture(220, 120, s => s.WateringCan(0, 0, color), $"{color}");

    public static Picture Scarecrow() => Furniture(300, 330, static s => s.Scarecrow(0, 0));

    /// <summary>A rubber that wipes away what was drawn.</summary>
    public static Picture Eraser() => Furniture(150, 100, static s => s.Eraser(0, 42, 12));

    private static Picture Furniture(float width, float height, Action<Scenery> draw, string details = "", [System.Runtime.CompilerServices.CallerMemberName] string name = "") =>
        Make(width, height, p => p.At(0, Underside - (height / 2), p => draw(new Scenery(p, new Light(Season.Summer, Daytime.Day)) { HasShadows = false })), details, name);
}
