namespace Tovana.Contents.Math.MM617.Scripts;

/// <summary>Something lies on one pan; the child lays erasers on the other one until the balance is level.</summary>
public sealed class MM617_Stage : AskingStage
{
    /// <summary>By how much the balance leans at first.</summary>
    private const float MostWeight = 3;

    /// <summary>The thing is looked at first, and then it weighs the pan down.</summary>
    private const float UntilLean = 1.5f, LeanSeconds = 1.5f, UntilTurn = 0.3f, UntilNext = 0.5f;

    /// <summary>The balance comes to rest, and the friend is glad, before it is told what that means.</summary>
    private const float UntilLevel = 0.5f, UntilTold = 2.3f;

    public Balance scales = null!;

    /// <summary>What is weighed, and how many erasers are as heavy.</summary>
    public Node orange = null!;
    public int count;

    /// <summary>Just as many as are needed; they come one after the other.</summary>
    public LoosePiece[] erases = [];

    /// <summary>Where the thing lies.</summary>
    public DropPlace taken = null!;

    /// <summary>Where the erasers belong, one after the other: the child sees only the next one.</summary>
    public DropPlace[] blanks = [];

    /// <summary>Tells that both sides are level.</summary>
    public Node equal = null!;

    public SkeletonRenderer friend = null!;
    public ParticleSystem particle = null!;

    /// <summary>The keys of a first line, if there is one, and of the result.</summary>
    public string opening = "", closing = "";

    private int Laid => blanks.Count(static blank => !blank.IsFree);

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        taken.Takes = static _ => false;
        foreach (var (i, blank) in blanks.Index())
        {
            blank.Takes = _ => Laid == i;
            blank.Changed += () =>
            {
                blank.Node.Get<SpriteRenderer>()!.Enabled = false;
                if (i + 1 < count)
                    blanks[i + 1].Node.IsSwitchedOn = true;
            };
        }
        foreach (var eraser in erases)
            eraser.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MM617_SoundKey.mo523_01_smalldrop);
        erases.ComeInTurn(blanks, UntilNext);
        friend.State.PlayOnce("greeting");
        if (opening.Length > 0)
            await Say(opening);
        PopUp(orange);
        await Pause(UntilLean);
        Lean();
        PopUp(erases[0].Node, blanks[0].Node);
        BeginTask(task);
        await Pause(UntilTurn);
        await Fill([.. blanks, taken], _ => Weigh(), drop => drop.Place == taken ? MM617_SoundKey.WrongSide : drop.Place is { IsFree: false } ? MM617_SoundKey.Occupied : "", static _ => SoundLoader.PlaySfxFromKey(MM617_SoundKey.c0462_14_boing));
        await Finish();
    }

    protected override void OnCreate()
    {
        foreach (var thing in new[] { orange, equal }.Concat(erases.Select(static eraser => eraser.Node)).Concat(blanks.Select(static blank => blank.Node)))
            thing.IsSwitchedOn = false;
    }

    /// <summary>The child lays on the next one while this is still said.</summary>
    private Task Weigh()
    {
        SoundLoader.PlaySfxFromKey(MM617_SoundKey.mm617_tilt);
        Lean();
        return Pause(SpokenNumber.Say(Laid));
    }

    private async Task Finish()
    {
        await Pause(UntilLevel);
        SoundLoader.PlaySfxFromKey(MM617_SoundKey.MM413_cleaned_up_1);
        particle.PlayOnce(blanks[^1].Node.Position);
        friend.State.Set(0, "clear", loop: true);
        await Pause(UntilTold);
        SoundLoader.PlaySfxFromKey(MM617_SoundKey.mm409_09_change04);
        PopUp(equal);
        equal.Pulse(1.2f, 1, 2);
        await Explain(closing, [orange, .. erases.Select(static eraser => eraser.Node)]);
        await Pause(0.8f);
        CompleteStage();
    }

    /// <summary>The more erasers are missing, the lower hangs the thing.</summary>
    private void Lean() => scales.Weigh(MostWeight * (count - Laid) / count, 0, LeanSeconds);
}
