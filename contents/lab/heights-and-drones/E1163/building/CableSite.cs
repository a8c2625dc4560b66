namespace Tovana.Contents.Exp.E1163;

/// <summary>The place below the mountain where the cableway is built.</summary>
internal static class CableSite
{
    /// <summary>The middle of the site, and the ground before it.</summary>
    public const float Y = 35, Front = -440;

    /// <summary>Puts both stations there, with as much as is built already.</summary>
    public static SkeletonRenderer Add(Node stage, bool hasWheels = false, bool hasCable = false)
    {
        Backdrops.Mountainside.AddTo(stage);
        var site = stage.Figure(Rigs.Prop(CableParts.Site, CableParts.SiteHeight), new(0, Y - (CableParts.SiteHeight / 2)), order: 5);
        // Rock and towers don't breathe.
        site.State.Clear(0);
        if (hasWheels)
            stage.Picture(CableParts.ElectricMotor, At(CableParts.Motor), CableParts.MotorHeight, order: 8);
        if (hasCable)
            stage.Picture(CableParts.Cable, At((CableParts.Upper + CableParts.Lower) / 2), order: 9);
        return site;
    }

    /// <summary>Two wheels that can turn.</summary>
    public static Node[] AddWheels(Node stage) =>
        [.. new[] { CableParts.Upper, CableParts.Lower }.Select(axle => stage.Picture(CableParts.Wheel, At(axle), CableParts.WheelSize, order: 10).Node)];

    public static Vector2 At(Vector2 onSite) => onSite + new Vector2(0, Y);
}
