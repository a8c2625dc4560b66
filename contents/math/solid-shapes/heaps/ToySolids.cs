namespace Tovana.Contents.Math.SolidShapes;

/// <summary>The three solids that small children know by name.</summary>
public enum ToyKind
{
    Ball,
    Box,
    Can,
}

/// <summary>Balls, boxes and cans to play with.</summary>
public static class ToySolids
{
    private static readonly Quaternion s_fromItsEnd = Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2);
    private static readonly Quaternion s_aslant = Quaternion.CreateFromAxisAngle(Vector3.UnitY, -0.5f);

    public static SolidPose Ball(Color color, float radius = 56) => new(Solids.Ball(color, radius));

    public static SolidPose Can(Color color) => new(Solids.Cylinder(color, radius: 48, height: 128));

    /// <summary>A can that lies so that one sees its end: it rolls.</summary>
    public static SolidPose LyingCan(Color color) => new(Solids.Cylinder(color, radius: 52, height: 128), s_fromItsEnd);

    public static SolidPose Box(Color color, float width = 110, float height = 110) => new(Solids.Prism(4, color, radius: width / MathF.Sqrt(2), height: height));

    /// <summary>The solid as it is shown on cards and in bubbles.</summary>
    public static Picture Picture(ToyKind kind) => kind switch
    {
        ToyKind.Ball => Solids.Ball(Colors.Red, 82).ToPicture(Quaternion.Identity),
        ToyKind.Box => Solids.Prism(4, Colors.Green, radius: 92, height: 120).ToPicture(s_aslant),
        _ => Solids.Cylinder(Colors.Blue, radius: 64, height: 136).ToPicture(Quaternion.Identity),
    };
}
