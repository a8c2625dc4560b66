namespace Tovana.Modules.Fishbowls;

/// <summary>The child tips two bags of fish into a bowl, and sees how many they are together.</summary>
public abstract class FishbowlStage : AskingStage
{
    private const string Lifted = "mo404_01_pickup", Splash = "mn407_03_waterdrop", Knocked = "mn407_01_bubble", Back = "mo523_02_back_02_01";
    private const string Applause = "mo403_01_clap_02", Solved = "mn607_07_marimba", Cleared = "mn401_02_stageclear", Appeared = "mn607_08_pop", Oops = "kr_m_pp_04";

    /// <summary>So long the fish take no notice of another knock.</summary>
    private const double KnocksApart = 1;

    private const float CountSeconds = 0.6f;

    /// <summary>What is said of a bag with one, two or three fish that come to others.</summary>
    private static readonly string[] s_more = ["OneMore", "TwoMore", "ThreeMore"];

    private double _knocked = double.MinValue;

    public MO403_DragUnit[] dragUnits = [];
    public MO403_Vessel vessel = null!;

    /// <summary>Who looks on.</summary>
    public SkeletonRenderer friend = null!;

    /// <summary>How many fish are in the bowl.</summary>
    public Node conversation = null!;

    public TextRenderer numberTotal = null!;

    /// <summary>The kind of the fish in each bag.</summary>
    public string[] kinds = [];

    /// <summary>"3 + 1 = 4".</summary>
    public string sum = "";

    /// <summary>Whether there is applause for each bag, and not only for both.</summary>
    protected virtual bool ClapsForEach => true;

    protected override bool CountsSlips => true;

    protected override bool RingsAtEnd => true;

    protected override float SecondsUntilBack => 0.5f;

    protected override Task Run()
    {
        GiveTask(task);
        var sighs = 0;
        Sigh(() => friend.State.PlayOnce(sighs++ % 2 == 0 ? "curious" : "smile")).Forget();
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        conversation.IsSwitchedOn = false;
        // Whoever has touched a bag before brings that to it.
        vessel.ClickPredicate += (_, _) => Interact is { CanInteractAndNotInteracting: true, Stirring: null };
        vessel.OnClick += (_, _) => Knock();
        foreach (var bag in dragUnits)
        {
            bag.WatchedBy(friend);
            bag.OnBeginDragEvent += static (_, _) => SoundLoader.PlayFromKey(Lifted);
            bag.Dropped += drop => Judge(drop.IsRight);
            bag.Settled += () => Tip(bag).Forget();
        }
    }

    /// <summary>The fish dart about. Whoever wants to bring the bowl to the bags hears what to do instead.</summary>
    private void Knock()
    {
        if (Game.Clock.Time < _knocked + KnocksApart)
            return;
        _knocked = Game.Clock.Time;
        Interact!.ClickInteraction();
        SoundLoader.PlayFromKey(Knocked);
        AskAgainIfQuiet();
        if (vessel.Fish.Count == 0)
            return;
        vessel.Dart();
        friend.State.PlayOnce("smile");
    }

    private void Judge(bool isRight)
    {
        if (!isRight)
        {
            MissAndHelp(Back, friend, Oops);
            SwellForHelp(dragUnits.Where(static unit => unit.Place is null).Select(static unit => unit.Node));
            return;
        }
        CloseTurn();
        Hit();
    }

    private async Task Tip(MO403_DragUnit bag)
    {
        // They fall in whatever the child does meanwhile.
        var poured = Pour(bag);
        if (dragUnits.Any(static unit => unit.Place is null))
        {
            await GoOn(() => Count(bag, poured));
            return;
        }
        await Count(bag, poured);
        await Finish();
    }

    private async Task Pour(MO403_DragUnit bag)
    {
        bag.Node.TurnLocalTo(bag.orderIndex == 0 ? -150 : 150, 0.3f);
        await Wait.Seconds(0.3f, Visit);
        SoundLoader.PlayFromKey(Splash);
        friend.State.PlayOnce("correct");
        bag.Node.ExFadeActive(false, 0.4f);
        bag.puddle.ExFadeActive(false, 0.4f);
        await vessel.Pour(kinds[bag.orderIndex], bag.countIndex);
        numberTotal.Text = $"{vessel.Fish.Count}";
        conversation.IsSwitchedOn = true;
        conversation.Pulse(1.15f);
        if (ClapsForEach)
            SoundLoader.PlayFromKey(Applause);
        else if (dragUnits.Any(static unit => unit.Place is null))
            SoundLoader.PlayFromKey(Appeared);
    }

    private async Task Count(MO403_DragUnit bag, Task poured)
    {
        await poured;
        // Whoever has gone on meanwhile doesn't hear how many came.
        await Pause(0.1f);
        // The bubble shows all that are in the bowl, so the second bag is heard as what it adds.
        var isMore = vessel.Fish.Count > bag.countIndex;
        await Pause(isMore ? SoundLoader.PlayFromKey(s_more[bag.countIndex - 1]) : SpokenNumber.Say(bag.countIndex));
    }

    private async Task Finish()
    {
        SoundLoader.PlayFromKey(Solved);
        await Pause(1.5f);
        await ExplainGroups(sum, [.. kinds.Select(vessel.Of), [conversation]]);
        await Pause(0.3f);
        await CountAloud(vessel.Fish.Select(static fish => fish.Node), apart: CountSeconds);
        await Pause(0.7f);
        SoundLoader.PlayFromKey(Applause);
        foreach (var all in vessel.Fish.Select(static fish => fish.Node).Append(conversation))
            all.Pulse(1.5f, 1);
        friend.State.PlayOnce("correct");
        await Pause(2);
        SoundLoader.PlayFromKey(Knocked);
        vessel.Dart();
        friend.State.PlayOnce("clear");
        await Pause(2.4f);
        await CompleteStage(Cleared);
    }
}
