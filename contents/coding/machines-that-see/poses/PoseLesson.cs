namespace Tovana.Contents.Coding.Poses;

/// <summary>The child brings the robot card after card. It looks at each, and takes the pose.</summary>
public sealed class PoseLesson : TeachStage
{
    private const float HoldSeconds = 1.2f, HideSeconds = 0.4f;

    /// <summary>Where the robot sees the cards. It isn't needed any more when the robot knows them all.</summary>
    public Node board = null!;

    /// <summary>What the robot does when it knows a card, one after the other.</summary>
    public IReadOnlyDictionary<LessonCard, IReadOnlyList<string>> moves = new Dictionary<LessonCard, IReadOnlyList<string>>();

    /// <summary>The keys of the lines that ask for the cards, that the robot says when it knows all, and that praise the child.</summary>
    public string task = "", happy = "", praise = "";

    protected override Task Begin()
    {
        BeginTask(task);
        return table.Deal(Visit);
    }

    protected override async Task Practise(LessonCard card)
    {
        foreach (var move in moves[card])
        {
            SoundLoader.PlaySfxFromKey(Poses_SoundKey.pose);
            robot.figure.State.Set(0, move, loop: true);
            await Pause(HoldSeconds);
        }
        robot.Rest();
    }

    protected override async Task Finish()
    {
        board.ExFadeActive(false, HideSeconds);
        table.Node.ExFadeActive(false, HideSeconds);
        robot.figure.State.Set(0, "clear", loop: true);
        await Say(happy);
        await Say(praise);
    }
}
