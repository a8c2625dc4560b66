namespace Tovana.Contents.Coding.C0263;

/// <summary>The baker. As long as nobody comes he does one thing after the other, each some times.</summary>
public sealed class C0263GoalObjectController : MakePathBaseGoalObject
{
    private static readonly RandomPlayCount[] s_randomPlayInfo = [new("dance", 1, 3), new("greeting"), new("curious", 1, 2)];

    public override Task Appear(CancellationToken token)
    {
        var appears = base.Appear(token);
        new RepeatAnimPlayer(SpineAnimationPlayer.CreatePlayer(Node), s_randomPlayInfo).StartPlay();
        return appears;
    }
}
