namespace Tovana.Modules.RobotLessons;

/// <summary>A card that the child carries, and that flies when the robot files it.</summary>
internal sealed class LessonPiece : LoosePiece
{
    private float? _flightSeconds;

    internal void FlyTo(DropPlace place, float seconds)
    {
        _flightSeconds = seconds;
        Settle(place);
    }

    protected override Tween Enter(DropPlace place, Vector3 spot) =>
        _flightSeconds is { } seconds ? Node.MoveTo(place.Node.ToWorld(spot), seconds).Ease(Ease.InOutSine) : base.Enter(place, spot);
}
