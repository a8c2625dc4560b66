namespace Tovana.Modules.RobotLessons;

/// <summary>A card that the child carries, and that flies when the robot files it.</summary>
internal sealed class LessonPiece : LoosePiece
{
    /// <summary>How far its flight bends to the left, as a share of the way.</summary>
    private const float Bend = 0.2f;

    private float? _flightSeconds;

    internal void FlyTo(DropPlace place, float seconds)
    {
        _flightSeconds = seconds;
        Settle(place);
    }

    protected override Tween Enter(DropPlace place, Vector3 spot)
    {
        if (_flightSeconds is not { } seconds)
            return base.Enter(place, spot);
        var (start, goal) = (Node.Position, place.Node.ToWorld(spot));
        var aside = Bend * new Vector3(start.Y - goal.Y, goal.X - start.X, 0);
        return Node.MoveAlong(Route.Smooth(((start + goal) / 2) + aside, goal), seconds).Ease(Ease.InCubic);
    }
}
