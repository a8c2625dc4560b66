namespace Tovana.Contents.Exp.E1762;

/// <summary>Eight pictures of whale sharks. None is wrong: the robot learns from each.</summary>
public sealed class E1762_AIStudyStage : TeachStage, IShowsOnCard
{
    private const float LiesSeconds = 0.95f, NextSeconds = 0.5f;

    /// <summary>Where the robot celebrates.</summary>
    private static readonly Vector2 s_middle = new(-130, -505);

    /// <summary>What is said about whole whale sharks after the first picture. All others have a line of their own.</summary>
    private readonly Queue<string> _remarks = new([E1762_SoundKey.kr_E1762_pong_11, E1762_SoundKey.kr_E1762_ppi_22]);

    /// <summary>They look on, and are glad.</summary>
    public IReadOnlyList<SkeletonRenderer> friends = [];
    public SlotBoard slots = null!;

    /// <summary>What the robot learns from.</summary>
    Node? IShowsOnCard.OnCard => table.Lying.FirstOrDefault()?.Node;

    /// <summary>The robot has looked already when a picture lies still.</summary>
    public E1762_AIStudyStage() => looks = 0;

    protected override void OnCreate()
    {
        base.OnCreate();
        slots.Open(0);
    }

    protected override async Task Begin()
    {
        BeginTask(E1762_SoundKey.kr_E1762_ppi_43);
        await table.Deal(Visit);
        slots.Open(1);
    }

    /// <summary>A picture first lies in its slot. When the robot knows it, the next slot opens, and a new picture comes.</summary>
    protected override async Task Learn(LessonCard card)
    {
        card.Node.Pulse();
        robot.figure.LookAt(card.Node);
        await Pause(LiesSeconds);
        if (Learned == 1)
            card.says = E1762_SoundKey.kr_E1762_pong_01;
        else if (card.kind is Sighting.WhaleShark && _remarks.TryDequeue(out var remark))
            card.says = remark;
        await base.Learn(card);
        await Pause(NextSeconds);
        slots.Open(Learned + 1);
    }

    /// <summary>The robot comes to the middle, before all that it has seen.</summary>
    protected override async Task Finish()
    {
        await Pause(NextSeconds);
        robot.Come(s_middle);
        await Pause(robot.comeSeconds);
        robot.Celebrate(s_middle, friends);
        Node.Effect(Particles.Clear, order: 100).PlayOnce();
        await Pause(1);
        await Say(E1762_SoundKey.kr_E1762_ppi_03);
        await Pause(1);
    }
}
