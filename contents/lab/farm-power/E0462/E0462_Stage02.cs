namespace Tovana.Contents.Exp.E0462;

/// <summary>Five cards with hens that look different. None is wrong: the robot learns from each.</summary>
public sealed class E0462_Stage02 : TeachStage, IShowsOnCard
{
    private const float LiesSeconds = 0.95f, SecondsToJoy = 0.5f, SecondsOfJoy = 2.667f, ComeSeconds = 0.5f, BreathSeconds = 1, PartySeconds = 5;

    /// <summary>Where the robot celebrates.</summary>
    private static readonly Vector2 s_middle = new(-120, -620);

    private static readonly string[] s_joys = ["smile", "dance"], s_praise = [E0462_SoundKey.WellDone, E0462_SoundKey.LooksClosely];

    public SkeletonRenderer friend = null!;

    /// <summary>A real one, who is glad when somebody knows her.</summary>
    public FarmAnimal hen = null!;

    /// <summary>Each further slot opens when the robot has learned from a card.</summary>
    public SlotBoard slots = null!;

    /// <summary>Whom the robot learns to know.</summary>
    Node? IShowsOnCard.OnCard => hen.Node;

    /// <summary>The robot has looked already when the next card is there.</summary>
    public E0462_Stage02() => looks = 0;

    protected override void OnCreate()
    {
        base.OnCreate();
        slots.Open(1);
        WhenTapped(hen.Node, () => hen.Answer());
        // She is no card: whoever brings her to the robot hears what it learns from.
        StaysHere(hen.Node, () =>
        {
            hen.Answer();
            AskAgainIfQuiet();
        });
    }

    protected override Task Begin()
    {
        SoundLoader.PlayFromKey(E0462_SoundKey.kr_E0462_ppi_01);
        return table.Deal(Visit);
    }

    /// <summary>Any card will do, so the hand takes another one each time.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        var card = Game.Random.Pick([.. table.Lying]).Node;
        if (HandGuideUtils.Show(shareData?.HandGuide, new Move.Drag(card, () => slots.Node.ToWorld(new Vector3(slots.Spot(Learned), 0)))) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    /// <summary>A card first lies in its slot, and the next one comes. Then the robot looks at it.</summary>
    protected override async Task Learn(LessonCard card)
    {
        card.Node.Pulse();
        robot.figure.LookAt(card.Node);
        await Pause(LiesSeconds);
        await table.Deal(Visit);
        await base.Learn(card);
    }

    protected override async Task Practise(LessonCard card)
    {
        hen.Answer();
        await Pause(SecondsToJoy);
        robot.figure.State.PlayOnce(Game.Random.Pick(s_joys));
        slots.Open(Learned + 1);
    }

    /// <summary>Where it has nothing to say about what the cards have in common, it is praised.</summary>
    protected override string RemarkAfter(int learned) => learned % 2 == 0 ? base.RemarkAfter(learned) : Game.Random.Pick(s_praise);

    protected override async Task Finish()
    {
        // The hen and the robot are still glad about the last card.
        await Pause(SecondsOfJoy);
        SoundLoader.PlaySfxFromKey(E0462_SoundKey.c0362_06_servoout01_02);
        robot.Come(s_middle, "dance");
        await Pause(ComeSeconds);
        SoundLoader.PlaySfxFromKey(E0462_SoundKey.e0462_robot_2);
        await Pause(BreathSeconds);
        await Say(E0462_SoundKey.kr_E0462_pam_05);
        await Pause(BreathSeconds);
        await Say(E0462_SoundKey.kr_E0462_pam_10);
        robot.Celebrate(s_middle, [friend, hen.Figure]);
        Node.Effect(Particles.Clear).PlayOnce();
        var party = Pause(PartySeconds);
        await Say(E0462_SoundKey.kr_E0462_ppi_03);
        SoundLoader.PlaySfxFromKey(E0462_SoundKey.e0462_robot_2);
        await party;
        SoundLoader.StopBGM(0.5f);
    }
}
