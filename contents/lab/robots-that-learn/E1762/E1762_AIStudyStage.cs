namespace Tovana.Contents.Exp.E1762;

/// <summary>Eight pictures of whale sharks. None is wrong: the robot learns from each.</summary>
public sealed class E1762_AIStudyStage : TeachStage, IShowsOnCard
{
    /// <summary>Where the robot celebrates.</summary>
    private static readonly Vector2 s_middle = new(-130, -505);

    /// <summary>They look on, and are glad.</summary>
    public IReadOnlyList<SkeletonRenderer> friends = [];
    public SlotBoard slots = null!;

    /// <summary>What the robot learns from.</summary>
    Node? IShowsOnCard.OnCard => table.Lying.FirstOrDefault(table.leadsOn)?.Node;

    protected override void OnCreate()
    {
        base.OnCreate();
        slots.Open(1);
    }

    protected override Task Begin()
    {
        BeginTask(E1762_SoundKey.kr_E1762_ppi_43);
        return table.Deal(Visit);
    }

    protected override void Count(int learned) => slots.Open(learned + 1);

    /// <summary>The first picture is praised at once.</summary>
    protected override string RemarkAfter(int learned) => base.RemarkAfter(learned + 1);

    /// <summary>The robot comes to the middle, before all that it has seen.</summary>
    protected override async Task Finish()
    {
        robot.Celebrate(s_middle, friends);
        Node.Effect(Particles.Clear, order: 100).PlayOnce();
        await Say(E1762_SoundKey.kr_E1762_ppi_03);
        await Pause(0.8f);
    }
}
