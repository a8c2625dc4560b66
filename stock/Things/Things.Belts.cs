namespace Tovana.Stock;

public static partial class Things
{
    /// <summary>Where a belt's wheels turn and where its upper edge runs, above the middle of its picture.</summary>
    public const float BeltMiddle = 44, BeltUpperEdge = 84, BeltWheelStep = 84, BeltWheelRadius = 20;

    /// <summary>A conveyor on which things ride, seen from the side; they stand on its upper edge.</summary>
    public static Picture Conveyor(float width = 900, Color? color = null) => Make(width, 190, p =>
    {
        BeltFrame(width, color ?? Colors.Blue).Draw(p);
        var wheels = (int)(width / BeltWheelStep);
        for (var i = 0; i < wheels; i++)
            p.At((i - ((wheels - 1) / 2f)) * BeltWheelStep, BeltMiddle, BeltWheel(color ?? Colors.Blue).Draw);
    }, $"{color}");

    /// <summary>A conveyor without its wheels.</summary>
    public static Picture BeltFrame(float width, Color metal) => Make(width, 190, p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            p.Solid(Craft.Box(side * ((width / 2) - 110), -46, 34, 90, 8), Colors.Steel.Darker(0.2f), 8);
            p.Solid(Craft.Box(side * ((width / 2) - 110), -84, 84, 18, 8), Colors.Steel.Darker(0.3f), 6);
        }
        p.Solid(Craft.Box(0, BeltMiddle, width - 8, 92, 46), Color.Rgb(0x4B4F66), 10);
        p.Fill(Craft.Box(0, BeltMiddle, width - 44, 58, 29), metal.Darker(0.1f));
        p.Fill(Craft.Box(0, BeltMiddle + 4, width - 44, 50, 25), metal);
    }, $"{metal}");

    /// <summary>A wheel of a conveyor.</summary>
    public static Picture BeltWheel(Color metal) => Make(44, 44, p =>
    {
        p.Fill(Shape.Circle(19), metal.Darker(0.28f));
        p.Fill(Shape.Circle(17), Colors.Steel.Lighter(0.35f));
        foreach (var turn in new[] { 0, 60, 120 })
            p.At(Craft.Turned(0, 0, turn), static p => p.Fill(Craft.Box(0, 0, 5, 28, 2), Colors.Steel.Darker(0.12f)));
        p.Fill(Shape.Circle(6), metal.Darker(0.2f));
    }, $"{metal}");
}
