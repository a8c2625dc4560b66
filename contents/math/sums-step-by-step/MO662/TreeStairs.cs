namespace Tovana.Contents.Math.MO662;

/// <summary>What makes a tree safe to climb: wide steps between two handrails, and a platform with a railing.</summary>
internal static class TreeStairs
{
    private const float StepsApart = 62, StepWidth = 156, RailX = 104, RailHeight = 74;

    private static readonly Color s_wood = Color.Rgb(0xE3B77A), s_rail = s_wood.Darker(0.14f);

    /// <summary>Stairs in the middle of the trunk.</summary>
    public static void Stairs(this Painter p, float bottom, float top)
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * RailX, (bottom + top) / 2, 18, top - bottom + 40, 9), s_rail, 5);
        for (var y = bottom; y < top; y += StepsApart)
        {
            foreach (var side in new[] { -1, 1 })
                p.Fill(Craft.Box(side * (RailX - 14), y + 24, 30, 10, 5), s_rail);
            p.Solid(Craft.Box(0, y, StepWidth, 24, 8), s_wood, 8);
        }
    }

    /// <summary>A platform around the trunk. One comes up in its middle, where the railing is open.</summary>
    public static void Platform(this Painter p, float y, float width, float opening)
    {
        var (inner, outer) = (opening / 2, (width / 2) - 10);
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var x in new[] { inner, (inner + outer) / 2, outer })
                p.Fill(Craft.Box(side * x, y + (RailHeight / 2), 11, RailHeight, 5), s_rail);
            p.Solid(Craft.Box(side * (inner + outer) / 2, y + RailHeight, outer - inner + 22, 15, 7), s_wood, 5);
        }
        p.Solid(Craft.Box(0, y, width, 26, 10), s_wood.Darker(0.08f), 8);
    }
}
