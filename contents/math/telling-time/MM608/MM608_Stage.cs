namespace Tovana.Contents.Math.MM608;

/// <summary>Somebody needs a clock, and the child finds the right kind.</summary>
public sealed class MM608_Stage : SequenceStage<ShareData>
{
    private const float SlideSeconds = 0.5f, Below = -420;

    public SkeletonRenderer hero = null!;

    /// <summary>Whoever sleeps isn't sad about a wrong clock.</summary>
    public bool isAsleep;

    /// <summary>Brings the clocks.</summary>
    public Node shelf = null!;

    public IReadOnlyDictionary<Node, ClockKind> kinds = null!;

    /// <summary>The keys of what is asked, of what one hears from the right clock, and of what is said about it.</summary>
    public string question = "", sound = "", closing = "";

    /// <summary>What the friend does with the right clock.</summary>
    public Action<Node> celebrate = static _ => { };

    private Vector3 _place;

    protected override void OnCreate()
    {
        base.OnCreate();
        _place = shelf.LocalPosition;
        shelf.LocalPosition += new Vector3(0, Below, 0);
    }

    protected override async Task Appear()
    {
        if (!isAsleep)
            WhenTapped(hero.Node, Greet);
        SoundLoader.PlaySfxFromKey(MM608_SoundKey.mm601_clock_02);
        SoundLoader.PlaySfxFromKey(MM608_SoundKey.mn607_09_whoosh);
        choices.ForEach(static clock => clock.IsSwitchedOn = true);
        shelf.MoveLocalTo(_place, SlideSeconds).Ease(Ease.OutBack);
        await Pause(SlideSeconds);
        BeginTask(question);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(MM608_SoundKey.mm608_wrong_2);
        Act(choice, "wrong");
        if (!isAsleep)
            hero.State.PlayOnce("wrong");
        await Say(MM608_SoundKey.WhyNot(kinds[choice], asked: kinds[answers[0]]));
    }

    protected override async Task StageClear(Node choice)
    {
        Act(choice, kinds[choice] == ClockKind.Cuckoo ? "open" : "correct");
        await Say(sound);
        HideOthers(choice);
        SoundLoader.PlaySfxFromKey(MM608_SoundKey.mn607_07_marimba);
        hero.State.PlayOnce("clear");
        celebrate(choice);
        await Say(closing);
        SoundLoader.PlaySfxFromKey(MM608_SoundKey.mn401_02_stageclear);
        choice.Pulse(1.2f, 1);
        await Pause(1);
    }

    private void Greet()
    {
        hero.State.PlayOnce("greeting");
        AskAgainIfQuiet();
    }

    private static void Act(Node clock, string animation) => clock.Get<SkeletonRenderer>()!.State.Set(0, animation);
}
