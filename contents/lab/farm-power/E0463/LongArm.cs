namespace Tovana.Contents.Exp.E0463;

/// <summary>The robot's arm. It grows as long as it has to, takes an animal by its back, and lifts it over the fence.</summary>
public sealed class LongArm : Component
{
    private const float Length = 400, Thickness = 30, ReachSeconds = 0.35f, LiftSeconds = 1.1f, LiftHeight = 260, Grip = 0.72f;

    private static readonly Picture s_arm = Picture.Draw("long arm", Length, Thickness + 10, static p =>
    {
        p.Solid(Craft.Box(0, 0, Length, Thickness, Thickness / 2), Color.Rgb(0xB9BFD0), 9);
        for (var x = (-Length / 2) + 30; x < Length / 2; x += 34)
            p.Fill(Craft.Box(x, 0, 7, Thickness, 3), Color.Rgb(0x8990A6));
    });

    private static readonly Picture s_hand = Picture.Draw("hand of a long arm", 130, 130, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(0, 20).Curve(54 * side, 12, 50 * side, -46)), Color.Rgb(0x6E7690), 20);
        p.Solid(Shape.Circle(new(0, 20), 30), Colors.Red, 8);
    });

    private int _order;
    private SkeletonRenderer _robot = null!;
    private Node _arm = null!, _hand = null!;

    /// <param name="order">What is carried has this one, arm and hand the next two.</param>
    public static LongArm Add(Node parent, SkeletonRenderer robot, int order)
    {
        var node = new Node("long arm", parent, false);
        return node.Add<LongArm>(arm => (arm._order, arm._robot, arm._arm, arm._hand) =
            (order, robot, node.Picture(s_arm, default, order: order + 1).Node, node.Picture(s_hand, default, order: order + 2).Node));
    }

    /// <summary>Ends when the animal is at home, and the arm is short again.</summary>
    public async Task Lift(FarmAnimal animal, Pen pen, CancellationToken token)
    {
        _robot.State.Set(0, "idle", loop: true);
        animal.Figure.SortingOrder = _order;
        Node.IsSwitchedOn = true;
        SoundLoader.PlaySfxFromKey(E0463_SoundKey.c0362_06_servoout01_02);
        await Tween.Between(0, 1, ReachSeconds, part => Reach(animal, part)).On(Node).Finished(token);
        animal.Node.ScaleTo(Pen.Inside, LiftSeconds);
        animal.Node.JumpTo(pen.NextSpot, LiftHeight, LiftSeconds);
        await Tween.Between(0, 1, LiftSeconds, _ => Reach(animal, 1)).On(Node).Finished(token);
        pen.Settle(animal);
        await Tween.Between(1, 0, ReachSeconds, part => Reach(animal, part)).On(Node).Finished(token);
        Node.IsSwitchedOn = false;
    }

    /// <param name="part">How far it has got on its way to the animal's back.</param>
    private void Reach(FarmAnimal animal, float part)
    {
        var back = animal.Node.Position + new Vector3(0, animal.Kind.Height * Grip * animal.Node.Scale.Y, 0);
        var shoulder = _robot.Bone("hand").Position;
        var way = (back - shoulder) * part;
        _hand.Position = shoulder + way;
        _arm.Position = shoulder + (way / 2);
        _arm.LocalScale = new(way.Length() / Length, 1, 1);
        _arm.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(way.Y, way.X));
    }
}
