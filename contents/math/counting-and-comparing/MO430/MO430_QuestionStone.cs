namespace Tovana.Contents.Math.MO430;

/// <summary>The stone that has lost its number. It sinks below whoever steps on it.</summary>
public sealed class MO430_QuestionStone : Component
{
    private const float Depth = 420, Seconds = 1;

    public Node questionIcon = null!;
    public Node answerNumber = null!;

    /// <summary>Where feet stand on a stone.</summary>
    public static Vector2 Top(Node stone) => new(stone.LocalPosition.X, stone.LocalPosition.Y + 52);

    protected override void OnCreate() => answerNumber.IsSwitchedOn = false;

    public Task Sink() => Node.MoveBy(new(0, -Depth), Seconds).Ease(Ease.InQuad).Finished(Lifetime.Token);

    public void GoBack() => Node.MoveBy(new(0, Depth), Seconds);

    public void ShowNumber()
    {
        (questionIcon.IsSwitchedOn, answerNumber.IsSwitchedOn) = (false, true);
        Node.Effect(Particles.Clear).PlayOnce(Node.Position);
        Node.Pulse(1.15f);
    }
}
