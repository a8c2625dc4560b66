namespace Tovana.Modules.Sports;

/// <summary>An obstacle that stands somewhere, for a dog to pass.</summary>
public sealed class DogCourse : Component
{
    private const int Beside = 5;
    private const float TurnsPerSecond = 14, SwaySeconds = 0.8f;

    private readonly List<Node> _pieces = [];

    /// <summary>How far the dog leans back now.</summary>
    private float _angle;

    public DogObstacle Obstacle { get; private set; } = null!;

    /// <param name="at">The middle of the ground on which it stands.</param>
    /// <param name="dogOrder">That of the dog, which runs between its pieces.</param>
    public static DogCourse Add(Node parent, DogObstacle obstacle, Vector2 at, int dogOrder)
    {
        var node = new Node("obstacle", parent) { LocalPosition = new(at, 0) };
        return node.Add<DogCourse>(course =>
        {
            course.Obstacle = obstacle;
            foreach (var (picture, place, isBefore) in obstacle.Pieces)
            {
                // It sways from its foot.
                var foot = new Node($"{picture}", node) { LocalPosition = new(place, 0) };
                foot.Picture(picture, new(0, picture.Size.Y / 2), order: isBefore ? dogOrder + Beside : dogOrder - Beside);
                course._pieces.Add(foot);
            }
        });
    }

    /// <summary>
    /// Lets the dog pass, or go only a part of the way; what lies behind it already is left out. It goes on with what it does: most often it runs.
    /// </summary>
    public async Task Pass(SkeletonRenderer dog, float pace, CancellationToken token, Range? part = null)
    {
        var route = Route.Smooth([.. Obstacle.Way[part ?? Range.All].Select(point => Node.Position + new Vector3(point, 0)).Where(point => point.X > dog.Node.Position.X)]);
        var going = dog.Node.MoveAlong(route, route.From(dog.Node.Position).Length / pace).Ease(Ease.Linear).Finished(token);
        var last = dog.Node.Position;
        while (!going.IsCompleted)
        {
            await Wait.NextFrame(token);
            var now = dog.Node.Position;
            if (now.X > last.X)
            {
                var slope = float.RadiansToDegrees(MathF.Atan2(now.Y - last.Y, now.X - last.X));
                _angle = float.Lerp(_angle, slope * Obstacle.Lean, 1 - MathF.Exp(-TurnsPerSecond * Game.Clock.Step));
            }
            foreach (var piece in _pieces)
                if (Obstacle.Sway > 0 && last.X < piece.Position.X && now.X >= piece.Position.X)
                    piece.PunchTurn(Obstacle.Sway, SwaySeconds);
            dog.Node.LocalAngles = new(0, 0, _angle);
            last = now;
        }
        await going;
        if (part is null || part.Value.End.Equals(Index.End))
        {
            _angle = 0;
            dog.Node.TurnLocalTo(0, 0.15f);
        }
    }
}
