namespace Tovana.Contents.Exp.E0462;

/// <summary>Five cards with hens that look different. None is wrong: the robot learns from each.</summary>
public sealed class E0462_Stage02 : TeachStage, IShowsOnCard
{
    private const float GapSeconds = 0.95f, SecondsToJoy = 0.5f, SecondsToShow = 2.667f - SecondsToJoy;

    /// <summary>Where the robot celebrates.</summary>
    private static readonly Vector2 s_middle = new(-120, -620);

    public SkeletonRenderer friend = null!;

    /// <summary>A real one, who is glad when somebody knows her.</summary>
    public FarmAnimal hen = null!;

    /// <summary>Each further slot opens when the robot has learned from a card.</summary>
    public SlotBoard slots = null!;

    /// <summary>Whom the robot learns to know.</summary>
    Node? IShowsOnCard.OnCard => hen.Node;

    protected override void OnCreate()
    {
        base.OnCreate();
        slots.Open(1);
        WhenTapped(hen.Node, () => hen.Answer());
    }

    protected override Task Begin()
    {
        SoundLoader.PlayFromKey(E0462_SoundKey.kr_E0462_ppi_01);
        return table.Deal(Visit);
    }

    /// <summary>The next card comes when this one lies in its slot, while the robot still looks at it.</summary>
    protected override Task Learn(LessonCard card) => Task.WhenAll(FillGap(), base.Learn(card));

    protected override void Count(int learned) => slots.Open(learned + 1);

    protected override async Task Practise(LessonCard card)
    {
        hen.Answer();
        await Pause(SecondsToJoy);
        await base.Practise(card);
    }

    /// <summary>Where it has nothing to say about what the cards have in common, it is praised.</summary>
    protected override string RemarkAfter(int learned) => learned switch
    {
        1 => E0462_SoundKey.WellDone,
        3 => E0462_SoundKey.LooksClosely,
        _ => base.RemarkAfter(learned),
    };

    protected override async Task Finish()
    {
        // The hen and the robot are still glad about the last card.
        await Pause(SecondsToShow);
        robot.Come(s_middle, "dance");
        await Say(E0462_SoundKey.kr_E0462_pam_05);
        await Say(E0462_SoundKey.kr_E0462_pam_10);
        robot.Celebrate(s_middle, [friend, hen.Figure]);
        Node.Effect(Particles.Clear).PlayOnce();
        await Say(E0462_SoundKey.kr_E0462_ppi_03);
        SoundLoader.StopBGM(0.5f);
    }

    private async Task FillGap()
    {
        await Pause(GapSeconds);
        await table.Deal(Visit);
    }
}
