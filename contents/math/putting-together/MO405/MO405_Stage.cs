namespace Tovana.Contents.Math.MO405;

/// <summary>A board says who lives in a pen, and how many they are. The child brings both groups of them home.</summary>
public sealed class MO405_Stage : AskingStage
{
    private const float AnimalsApart = 192, GroupsApart = 36, MoveSeconds = 0.3f, ShowSeconds = 1, HandRests = 0.3f, SecondsToCall = 1.2f, CallSeconds = 0.7f, SecondsToRead = 0.8f;

    /// <summary>Who lives here.</summary>
    public AnimalType type = null!;

    public MO405_Animal[] animals = [];
    public SkeletonRenderer bimo = null!;
    public DropPlace cage = null!;
    public Node numberBoard = null!;
    public ParticleSystem clear = null!, dust = null!;

    /// <summary>The keys of what is said of both groups, and of their sum.</summary>
    public string groups = "", sum = "";

    /// <summary>Whether the hand brings the first group.</summary>
    public bool showsHow;

    /// <summary>Those who live here, in the order of the sum.</summary>
    private MO405_Animal[] Residents => [.. animals.Where(group => group.type == type)];

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        bimo.Rest(Visit).Forget();
        if (showsHow)
        {
            await Explain(task, numberBoard);
            await Pause(0.3f);
        }
        PopUp(animals.Select(static group => group.Node));
        Call();
        CallAgain().Forget();
        if (!showsHow)
        {
            GiveTask(task, numberBoard);
            return;
        }
        await Pause(SecondsToCall);
        await Demonstrate(animals[0]);
        task = MO405_SoundKey.OtherCow;
        GiveTask(task, animals[1].Node);
    }

    protected override void OnCreate()
    {
        cage.Takes = piece => piece is MO405_Animal group && group.type == type;
        foreach (var group in animals)
        {
            group.Node.IsSwitchedOn = false;
            // It may be taken while it still shakes its heads.
            group.KeepHome();
            group.SpeaksWhenTapped(() =>
            {
                Greet(group);
                AskAgainIfQuiet();
            });
            group.OnBeginDragEvent += (_, _) =>
            {
                SoundLoader.PlaySfxFromKey(MO405_SoundKey.dragStart);
                SoundLoader.PlaySfxFromKey(group.type.Sound);
                group.Act("surprise", loop: true);
            };
            group.CameHome += () => group.Act("idle", loop: true);
            group.Dropped += drop => Judge(group, drop);
        }
    }

    private void Call()
    {
        SoundLoader.PlaySfxFromKey(MO405_SoundKey.numberBoard);
        numberBoard.Pulse(1.3f, CallSeconds);
    }

    /// <summary>The board is heard and seen a second time, unless the child has read it already.</summary>
    private async Task CallAgain()
    {
        await Pause(SecondsToCall);
        if (StageResult!.tryCount.Value == 0)
            Call();
    }

    private async Task Demonstrate(MO405_Animal group)
    {
        SoundLoader.PlayFromKey(MO405_SoundKey.LikeThis);
        var to = cage.Node.Position;
        HandGuideUtils.Drag(shareData?.HandGuide, group.Node.Position, to, ShowSeconds);
        await Pause(1.1f);
        SoundLoader.PlaySfxFromKey(MO405_SoundKey.dragStart);
        SoundLoader.PlaySfxFromKey(group.type.Sound);
        await group.Node.MoveTo(to, ShowSeconds).Finished(Visit);
        group.Settle(cage);
        await MoveIn(group);
        await Pause(HandRests);
    }

    private static void Greet(MO405_Animal group)
    {
        SoundLoader.PlaySfxFromKey(group.type.Sound);
        group.Act("surprise");
    }

    private void Judge(MO405_Animal group, Drop drop)
    {
        if (drop.IsRight)
        {
            CloseTurn();
            Hit();
            Welcome(group).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MO405_SoundKey.dropFail);
        group.Act("wrong");
        bimo.State.PlayOnce("wrong");
        MissAndHelp();
        numberBoard.Pulse(1.15f);
        // Whoever encourages the child may finish.
        SoundLoader.PlayFromKeyIfNonePlaying(group.type == type ? MO405_SoundKey.IntoThePen : MO405_SoundKey.NotHere);
    }

    private async Task Welcome(MO405_Animal group)
    {
        if (cage.IsFree)
        {
            await GoOn(() => MoveIn(group));
            return;
        }
        // Who lives elsewhere is glad, too.
        foreach (var other in animals.Where(other => other.type != type))
            other.Act("correct");
        await MoveIn(group);
        await Finish();
    }

    /// <summary>The first group of the sum stands on the left, whichever comes first.</summary>
    private async Task MoveIn(MO405_Animal group)
    {
        SoundLoader.PlaySfxFromKey(MO405_SoundKey.dropCorrect);
        var (left, right, apart) = (Residents[0].spines.Length, Residents[1].spines.Length, AnimalsApart * type.Size);
        // Together they stand around the middle.
        var x = group == Residents[0] ? -((right * apart) + GroupsApart) / 2 : ((left * apart) + GroupsApart) / 2;
        group.Act("correct");
        group.LineUp(apart);
        await group.Node.MoveTo(cage.Node.ToWorld(new Vector3(x, -12, 0)), MoveSeconds).Finished(Visit);
        group.Act("idle", loop: true);
        dust.PlayOnce(group.Node.Position);
        SoundLoader.PlaySfxFromKey(MO405_SoundKey.correct);
        bimo.State.PlayOnce("correct");
        await Pause(SpokenNumber.Say(group.spines.Length));
    }

    private async Task Finish()
    {
        await Pause(0.5f);
        Node[] both = [.. Residents.Select(static group => group.Node)];
        await Explain(groups, both);
        await Pause(0.2f);
        await Explain(sum, [.. both, numberBoard]);
        await Pause(SecondsToRead);
        foreach (var group in Residents)
            group.Act("clear", loop: true);
        // After the last pen everybody celebrates anyway.
        if (!IsLastStage)
        {
            bimo.State.Set(0, "clear", loop: true);
            clear.PlayOnce();
            await RingOut(MO405_SoundKey.stageClear);
        }
        CompleteStage();
    }
}
