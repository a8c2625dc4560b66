namespace Tovana.Contents.Exp.E1061;

/// <summary>The way to the turtle.</summary>
public sealed class E1061_ShipMovePart1 : E1061_ShipSearch
{
    private const float ComeBy = 420;

    public E1061_ShipMovePart1() => (task, onTheWay, spotted, seen) = (E1061_SoundKey.SailToTurtle, E1061_SoundKey.SoMuchRubbish, E1061_SoundKey.SpotTurtle, E1061_SoundKey.SeeTurtle);

    /// <summary>The ship comes sailing while the sea appears.</summary>
    public override void ActivateStage()
    {
        base.ActivateStage();
        drive.car.StopAt(drive.car.X + ComeBy);
    }
}
