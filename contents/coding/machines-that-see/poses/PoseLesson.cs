using Tovana.Common.Utils.Lecture;

namespace Tovana.Contents.Coding.Poses;

/// <summary>The cards fly to the robot, one after the other. It takes each pose, and may dance. Whoever has seen enough pushes the tick.</summary>
public sealed class PoseLesson : StageBase
{
    private const float LookSeconds = 1, FlySeconds = 1.5f, SizeAtRobot = 1.2f, TakeSeconds = 1, HoldSeconds = 1.2f, RestSeconds = 0.5f, HideSeconds = 1;
    private const int RemarkAfter = 4;

    public LearningRobot robot = null!;

    /// <summary>Each card with the key of what the robot says when it has it, and what it does then: it takes the pose, and may dance, one move after the other.</summary>
    public IReadOnlyList<(Node Card, string Says, IReadOnlyList<string> Moves)> lessons = [];

    /// <summary>Where the cards lie.</summary>
    public Node row = null!;
    public ParticleSystem particle = null!;

    /// <summary>The keys of what is said first, after the fourth card, by the robot when it knows all, and in the end.</summary>
    public string opening = "", remark = "", happy = "", praise = "";

    /// <summary>There is nothing to do but to look.</summary>
    public PoseLesson() => useNoReactionGuide = false;

    protected override async Task Run()
    {
        var entry = Node.FindAbove<TickEntry>()!;
        using var enough = CancellationTokenSource.CreateLinkedTokenSource(Visit);
        entry.OfferEnd(enough.Cancel);
        try
        {
            await PlayUntil(Teach, enough.Token);
        }
        catch (OperationCanceledException) when (!Visit.IsCancellationRequested)
        {
            SoundLoader.StopNarration();
        }
        entry.TakeBack();
        CompleteStage();
    }

    private async Task Teach()
    {
        await Pause(LookSeconds);
        await Say(opening);
        foreach (var (i, (card, says, moves)) in lessons.Index())
        {
            SoundLoader.PlaySfxFromKey(Poses_SoundKey.fly);
            card.ScaleTo(SizeAtRobot, FlySeconds).Ease(Ease.InCubic);
            CodingTweenUtils.CatmullromMove(card, robot.figure.Node.Position + new Vector3(0, robot.figure.Bounds.Height / 2, 0), centerRatio: 0.5f, centerHeightRatio: 0.2f);
            await Pause(FlySeconds);
            particle.PlayOnce(card.Position);
            SoundLoader.PlaySfxFromKey(Poses_SoundKey.placed);
            card.ExFadeActive(false, TakeSeconds);
            Move(moves[0]);
            await Task.WhenAll(Say(says), Pause(HoldSeconds));
            foreach (var dance in moves.Skip(1))
                await Pause(Move(dance) + RestSeconds);
            robot.Rest();
            if (i == RemarkAfter - 1)
                await Say(remark);
        }
        row.ExFadeActive(false, HideSeconds);
        await Pause(HideSeconds);
        robot.figure.State.Set(0, "clear", loop: true);
        await Say(happy);
        await Say(praise);
    }

    /// <summary>Tells how long it takes once.</summary>
    private float Move(string move)
    {
        SoundLoader.PlaySfxFromKey(Poses_SoundKey.pose);
        return robot.figure.State.Set(0, move, loop: true).Duration;
    }
}
