/*
 * Slides the ship in from beside the view while the view stands still, in place of the farewell,
 * as nobody has been helped yet; E1061_ShipSearch does the rest.
 */
namespace Tovana.Contents.Exp.E1061;

/// <summary>The way to the turtle.</summary>
public sealed class E1061_ShipMovePart1 : E1061_ShipSearch
{
    private const float OutOfSight = -560, Start = 420, ComeSeconds = 3;

    public E1061_ShipMovePart1() => (task, onTheWay, spotted, seen, goThere, calls) = (E1061_SoundKey.SailToTurtle, E1061_SoundKey.SoMuchRubbish, E1061_SoundKey.SpotTurtle, E1061_SoundKey.SeeTurtle, E1061_SoundKey.GoToTurtle, [E1061_SoundKey.TurtleCalls, E1061_SoundKey.TurtleAsks, E1061_SoundKey.TurtlePleads]);

    /// <summary>At first there is only the sea.</summary>
    public override void ActivateStage()
    {
        drive.car.Node.ExSetPositionX(OutOfSight);
        // If the lead was a, it is now a + 980, and with the ship at -560 the view lies at a +
        // 420; once the ship reaches 420, the lead is a again.
        drive.ahead += Start - OutOfSight;
        base.ActivateStage();
    }

    /// <summary>The ship comes sailing, and the view stays.</summary>
    protected override async Task Begin()
    {
        await Pause(BreathSeconds);
        var (car, view) = (drive.car, drive.car.X + drive.ahead);
        await Tween.Between(car.X, Start, ComeSeconds, x =>
        {
            car.StopAt(x);
            drive.ahead = view - car.X;
        }).Finished(Visit);
    }
}
