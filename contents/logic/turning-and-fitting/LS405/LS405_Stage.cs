namespace Tovana.Contents.Logic.LS405;

/// <summary>A key has come apart. The child finds the door that it opens, and its owner runs through with a crown.</summary>
public sealed class LS405_Stage : JoiningStage
{
    private const float CrownSize = 130, CrownSeconds = 0.8f, HeadHeight = 150, NearSize = 1.15f, BackSeconds = 3, CurtainSeconds = 1, ShownSeconds = 2, OpenAfter = 0.5f, GladSeconds = 1, ClearSeconds = 2;

    public SkeletonRenderer hero = null!;
    public StageCurtain curtain = null!;

    /// <summary>The doors, each with the plate on it in which a key fits.</summary>
    public Dictionary<Node, (Doorway Door, Node Slot)> doors = [];

    /// <summary>On what the key lies.</summary>
    public Node cushion = null!;

    protected override JoiningSounds Sounds { get; } = new("", LS405_SoundKey.ls403_02_inthebasket_03, LS405_SoundKey.c0162_03_whoosh_01, LS405_SoundKey.ld401_03_fail, LS405_SoundKey.c0263_12_success, LS405_SoundKey.c0162_03_whoosh_01);

    /// <summary>Whoever pushes the key together looks for its door next.</summary>
    protected override string WhereTo => LS405_SoundKey.to_doors;

    protected override float ShowSeconds => 1;

    /// <summary>Whoever waits looks at the keyholes.</summary>
    protected override IEnumerable<Node> Choices => doors.Values.Select(static door => door.Slot);

    protected override void OnCreate()
    {
        base.OnCreate();
        // Whoever touches two doors at once has chosen none.
        foreach (var door in doors.Keys)
            door.Get<ClickableObject>()!.ClickPredicate += (_, _) => Game.Input.Touches.Count < 2;
    }

    protected override async Task Come()
    {
        // At first one sees the stage from near.
        await (IsFirstStage ? Node.ScaleTo(1, BackSeconds).From(new(NearSize)).Finished(Visit) : Pause(CurtainSeconds));
        hero.State.PlayOnce("greeting");
        // The doors are there before one sees them.
        await Task.WhenAll(ShowChoices(""), Say(hi));
        SoundLoader.PlaySfxFromKey(LS405_SoundKey.lr606_01_curtain);
        await curtain.Open();
    }

    /// <summary>They are there as soon as the curtain is open.</summary>
    protected override Task ShowAnswers() => Task.CompletedTask;

    protected override async Task Demonstrate()
    {
        await Task.WhenAll(base.Demonstrate(), Say(LS405_SoundKey.show_0));
        await Pause(ShownSeconds);
    }

    protected override void Ask()
    {
        base.Ask();
        hero.State.PlayOnce("curious");
        Sigh(() => hero.State.PlayOnce("curious")).Forget();
    }

    protected override (Vector3 Place, float Size) FitOf(Node choice) => (doors[choice].Slot.Position, Keys.InDoor);

    protected override Task Regret(string reason)
    {
        hero.State.PlayOnce("wrong");
        return base.Regret(reason);
    }

    protected override async Task Celebrate(Node choice)
    {
        var (door, slot) = doors[choice];
        parts.Node.IsSwitchedOn = slot.IsSwitchedOn = false;
        cushion.ExFadeActive(false, 0.5f);
        hero.State.PlayOnce("smile");
        await Pause(OpenAfter);
        SoundLoader.PlaySfxFromKey(LS405_SoundKey.mo405_02_dooropen);
        await door.Open();
        SoundLoader.PlaySfxFromKey(LS405_SoundKey.dancesuccess02);
        hero.State.PlayOnce("correct");
        await Pause(GladSeconds);
        await Crown(slot.Position);
        hero.State.PlayOnce("happy");
        await Say(smile);
        await hero.Go(door.Node.Position - new Vector3(0, 50, 0), Gait.Run, Visit);
        await door.Enter(hero);
        hero.State.PlayOnce("clear");
        await Pause(ClearSeconds);
    }

    /// <summary>A crown flies out of the door onto the hero's head.</summary>
    private async Task Crown(Vector3 from)
    {
        var look = Pictures.Get("crown");
        var crown = Node.Picture(look, default, CrownSize, order: 990).Node;
        crown.Position = from;
        crown.ScaleTo(1, CrownSeconds).From(new(0.2f));
        await crown.JumpTo(hero.Bone("head").Position + new Vector3(0, HeadHeight, 0), 180, CrownSeconds).Finished(Visit);
        Sparkle(crown.Position);
        await crown.PunchScale(-0.2f).Finished(Visit);
        crown.IsSwitchedOn = false;
        hero.Wear(look);
    }
}
