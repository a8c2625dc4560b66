namespace Tovana.Contents.Logic.LR609;

/// <summary>Six dancers belong on a stage, and the last ones are missing. The child brings who fits, or only taps them.</summary>
public sealed class LR609_Stage : VaskStageBase<ShareData>
{
    /// <summary>How long those who were chosen fly to their place.</summary>
    public const float FlightSeconds = 0.7f;

    private const float PairSeconds = 0.5f, HopSeconds = 1, HopHeight = 130, Backstage = 150, BehindSeconds = 0.7f, ReadySeconds = 0.2f, DanceSeconds = 2.4f, BreathSeconds = 0.5f;
    private const float RugSeconds = 0.3f, MeetSeconds = 0.3f, Chest = 150, LaughApart = 0.1f, MusicSeconds = 0.4f;

    /// <summary>So many steps lower they are drawn behind the floor.</summary>
    private const int BehindFloor = 4;

    /// <summary>All who belong here. The last ones are the missing ones.</summary>
    public SkeletonRenderer[] dancers = [];
    public int missing;

    /// <summary>What is seen below those who are missing, and what asks for them.</summary>
    public Node[] shadows = [];
    public QuestionMark question = null!;

    public string told = "", fail = "", ending = "";

    private ParticleSystem _stars = null!, _confetti = null!;

    private SkeletonRenderer[] Present => dancers[..^missing];

    protected override string Taken => LR609_SoundKey.dragStart;

    /// <summary>There a rug reaches below the question mark.</summary>
    protected override float NearPlace => 250;

    protected override void OnCreate()
    {
        base.OnCreate();
        (_stars, _confetti) = (Node.Effect(Particles.Stars), Node.Effect(Particles.Confetti));
        foreach (var hidden in dancers.Select(static dancer => dancer.Node).Concat(shadows))
            hidden.IsSwitchedOn = false;
        foreach (var dancer in Present)
            OnlyShown.Add(dancer.Node, LR609_SoundKey.onStage);
        foreach (var choice in choices)
            choice.Get<LoosePiece>()!.Slipped += _ => Return(choice);
    }

    protected override async Task Appear()
    {
        var opening = IsFirstStage ? Say(LR609_SoundKey.intro) : Task.CompletedTask;
        foreach (var pair in Present.Chunk(2))
        {
            Enter(pair).Forget();
            await Pause(PairSeconds);
        }
        await Pause(HopSeconds - PairSeconds + ReadySeconds);
        Dance(Present, LR609_SoundKey.dance, LR609_SoundKey.laugh_0, LR609_SoundKey.laugh_1).Forget();
        await Pause(DanceSeconds);
        await opening;
        Rest();
        await Pause(BreathSeconds);
        foreach (var shadow in shadows)
            shadow.IsSwitchedOn = true;
        question.Ask();
        Blink(LR609_SoundKey.blink, question.Node).Forget();
        await Explain(told, [.. Present.Select(static dancer => dancer.Node), question.Node]);
        await ShowChoices(LR609_SoundKey.example);
    }

    protected override async Task Wrong(Node choice)
    {
        OnBeside();
        question.Shake();
        Return(choice);
        await Say(fail);
    }

    /// <summary>Whoever is let go beside the stage is no mistake, but the others are sorry all the same.</summary>
    protected override void OnBeside()
    {
        SoundLoader.PlaySfxFromKey(LR609_SoundKey.touchFail);
        SoundLoader.PlaySfxFromKey(LR609_SoundKey.heroFail_0);
        SoundLoader.PlaySfxFromKey(LR609_SoundKey.heroFail_1);
        foreach (var dancer in Present)
            dancer.State.PlayOnce("wrong");
    }

    protected override async Task StageClear(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR609_SoundKey.inthebasket);
        question.Go().Forget();
        // They leave their rug, and get as large as the others.
        choice.Children[0].ExFadeActive(false, RugSeconds);
        choice.ScaleTo(dancers[^1].Size / choice.Find<SkeletonRenderer>()!.Size, FlightSeconds);
        await Pause(FlightSeconds);
        SoundLoader.PlaySfxFromKey(LR609_SoundKey.attached);
        _stars.PlayOnce(places[0].Node.Position + new Vector3(0, Chest, 0));
        choice.IsSwitchedOn = false;
        foreach (var dancer in dancers[^missing..])
            dancer.Node.IsSwitchedOn = true;
        HideOthers(choice);
        await Pause(MeetSeconds);
        // Now somebody speaks.
        Dance(dancers, LR609_SoundKey.dance_ending, LR609_SoundKey.laugh_0_ending, LR609_SoundKey.laugh_1_ending).Forget();
        await Say(ending);
        SoundLoader.PlayBgm(LR609_SoundKey.BGM, MusicSeconds);
        SoundLoader.PlaySfxFromKey(LR609_SoundKey.clearDance);
        _confetti.PlayOnce();
        await Pause(DanceSeconds);
    }

    private async Task Enter(SkeletonRenderer[] pair)
    {
        SoundLoader.PlaySfxFromKey(LR609_SoundKey.quizAppear);
        foreach (var dancer in pair)
        {
            var (node, place) = (dancer.Node, dancer.Node.Position);
            dancer.SortingOrder -= BehindFloor;
            node.PopUp(HopSeconds, from: 0.5f);
            node.Position = place - new Vector3(0, Backstage, 0);
            node.JumpTo(place, HopHeight, HopSeconds).Ease(Ease.InOutSine);
        }
        await Pause(BehindSeconds);
        foreach (var dancer in pair)
            dancer.SortingOrder += BehindFloor;
    }

    private static void Return(Node choice)
    {
        if (!HopHome(choice))
            choice.SayNo();
        foreach (var dancer in choice.FindAll<SkeletonRenderer>())
            dancer.State.PlayOnce("wrong");
    }

    private async Task Dance(IEnumerable<SkeletonRenderer> group, string music, string laugh, string answer)
    {
        SoundLoader.PlayBgm(music, MusicSeconds);
        SoundLoader.PlaySfxFromKey(laugh);
        foreach (var dancer in group)
        {
            // Whoever has longer steps takes them faster: all dance in time, and twice.
            var dance = dancer.State.Set(0, "dance", loop: true);
            dance.TimeScale = dance.Duration * 2 / DanceSeconds;
        }
        await Pause(LaughApart);
        SoundLoader.PlaySfxFromKey(answer);
    }

    private void Rest()
    {
        SoundLoader.PlayBgm(LR609_SoundKey.BGM, MusicSeconds);
        foreach (var dancer in Present)
            dancer.State.Set(0, "idle", loop: true);
    }
}
