using Tovana.Contents.Exp.E1762.Scripts;
using Tovana.Modules.RobotLessons;

namespace Tovana.Contents.Exp.E1762;

/// <summary>Eight pictures of whale sharks. None is wrong: the robot learns from each.</summary>
public sealed class E1762_AIStudyStage : TeachStage, IShowsOnCard
{
    private const float ComeSeconds = 0.5f;
    private const int BeforeBoard = 60;

    /// <summary>Where the robot celebrates.</summary>
    private static readonly Vector3 s_middle = new(-130, -505, 0);

    /// <summary>They look on, and are glad.</summary>
    public IReadOnlyList<SkeletonRenderer> friends = [];

    /// <summary>What the robot learns from.</summary>
    Node? IShowsOnCard.OnCard => table.Lying.FirstOrDefault(table.leadsOn)?.Node;

    protected override Task Begin() => Task.WhenAll(table.Deal(Visit), Say(E1762_SoundKey.kr_E1762_ppi_43));

    /// <summary>The robot comes to the middle, before all that it has seen.</summary>
    protected override async Task Finish()
    {
        robot.figure.SortingOrder = BeforeBoard;
        robot.figure.Node.MoveTo(s_middle, ComeSeconds);
        SoundLoader.PlaySfxFromKey(E1762_SoundKey.mn509_01_clear);
        foreach (var one in friends.Append(robot.figure))
            one.State.Set(0, "dance", loop: true);
        await Say(E1762_SoundKey.kr_E1762_ppi_03);
        await Pause(0.8f);
    }
}
