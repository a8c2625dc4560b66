namespace Tovana.Contents.Exp.E1061;

/// <summary>The way to the turtle.</summary>
public sealed class E1061_ShipMovePart1 : E1061_ShipSearch
{
    private const float ComeBy = 420, ComeSeconds = 3;

    private Task _coming = Task.CompletedTask;

    public E1061_ShipMovePart1() => (task, onTheWay, spotted, seen, goThere, call) = (E1061_SoundKey.SailToTurtle, E1061_SoundKey.SoMuchRubbish, E1061_SoundKey.SpotTurtle, E1061_SoundKey.SeeTurtle, E1061_SoundKey.GoToTurtle, E1061_SoundKey.TurtleCalls);

    /// <summary>The ship comes sailing while the sea appears.</summary>
    public override void ActivateStage()
    {
        base.ActivateStage();
        var from = drive.car.X;
        _coming = Tween.Between(from, from + ComeBy, ComeSeconds, drive.car.StopAt).Finished(Visit);
    }

    protected override Task Begin() => _coming;
}
