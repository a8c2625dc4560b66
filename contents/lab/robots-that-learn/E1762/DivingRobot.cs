namespace Tovana.Contents.Exp.E1762;

/// <summary>The robot with what it needs under water: a mask, and a motor on its back.</summary>
internal static class DivingRobot
{
    /// <summary>How large it is for the child to carry.</summary>
    public const float CarriedSize = 112;

    public static SkeletonData Figure => Guests.Get("robot");

    private static readonly Picture s_motor = Picture.Draw("motor of a diving robot", 300, 190, static p =>
    {
        foreach (var side in new[] { -1, 1 })
        {
            p.Solid(Craft.Box(side * 108, 0, 66, 170, 33), Colors.Yellow, 9);
            p.Fill(Craft.Box(side * 108, 34, 66, 22), Colors.Orange);
        }
    });

    private static Picture Look => field ??= Figure.ToPicture(dress: Dress);

    public static void Dress(Skeleton robot)
    {
        robot.Put(Fit.Behind, s_motor, 130, new(0, 120));
        robot.Put(Fit.Eyes, Pictures.Get("diving mask"), 100);
    }

    public static LearningRobot Learn(Node parent, Vector2 feet, float height, int order)
    {
        var robot = LearningRobot.Add(parent, Figure, feet, height, order);
        Dress(robot.figure.Skeleton);
        return robot;
    }

    /// <summary>A small one for the child to carry.</summary>
    public static LoosePiece Carried(Node parent, Vector2 at)
    {
        var robot = parent.Picture(Look, at, CarriedSize, order: 40).Node;
        robot.Area(new(CarriedSize));
        return robot.Add<LoosePiece>();
    }
}
