namespace Tovana.Contents.Math.FairShares;

/// <summary>Friends stand in a queue. Each gets a group, leaves with it, and the next one is there.</summary>
public class QueueStage : GroupsStage
{
    private const float LeaveSeconds = 1, StepSeconds = 0.5f, HeadSize = 1.15f, HeldSeconds = 0.35f, NearSize = 1.25f;

    /// <summary>Where those who are served go.</summary>
    public Vector2 exit;

    /// <summary>How they go, and what is heard of it.</summary>
    public string walk = "walk", leaves = "";

    /// <summary>Where a friend holds what it has got, and how much smaller that is then.</summary>
    public Vector2 hands;

    public float held = 0.6f;

    /// <summary>Where all stand at the end.</summary>
    public Vector2[] tableau = [];

    /// <summary>The keys of what is said of each served friend.</summary>
    public string[] counts = [];

    private Vector3[] _places = [];

    protected override IReadOnlyList<Node> Hosts => [.. friends.Select(static friend => friend.Node)];

    protected override void OnCreate()
    {
        base.OnCreate();
        _places = [.. friends.Select(static friend => friend.Node.LocalPosition)];
        friends[0].Node.LocalScale = new(HeadSize);
    }

    protected override async Task Serve(Bundle group, int count)
    {
        var friend = friends[count - 1];
        group.Node.SetParent(friend.Node);
        group.Node.MoveLocalTo(hands, HeldSeconds);
        group.Node.ScaleTo(held, HeldSeconds);
        friend.State.PlayOnce("correct");
        await Say(counts[count - 1]);
        await Leave(friend);
        friend.Node.IsSwitchedOn = false;
        if (count == friends.Length)
            return;
        foreach (var (i, next) in friends[count..].Index())
            next.Node.MoveLocalTo(_places[i], StepSeconds);
        friends[count].Node.ScaleTo(HeadSize, StepSeconds);
        await Pause(StepSeconds);
    }

    /// <summary>A friend goes away with what it has got.</summary>
    protected virtual async Task Leave(SkeletonRenderer friend)
    {
        SoundLoader.PlaySfxFromKey(leaves);
        friend.State.Set(0, walk, loop: true);
        friend.Node.ScaleTo(0.8f, LeaveSeconds);
        await friend.Node.MoveLocalTo(exit, LeaveSeconds).Finished(Visit).OrThrow();
    }

    protected override async Task Close()
    {
        foreach (var (i, friend) in friends.Index())
        {
            friend.Node.LocalScale = new(NearSize);
            friend.Node.LocalPosition = new(tableau[i], 0);
            friend.Node.ExFadeActive(true, StepSeconds);
            friend.State.Set(0, "clear", loop: true);
        }
        await Pause(StepSeconds);
        await Explain(ending, [.. friends.Select(static friend => friend.Node)]);
    }
}
