namespace Tovana.Contents.Logic.LR612;

/// <summary>Two rows go in the same way, one above the other. The child finds what is missing in the lower one.</summary>
public sealed class LR612_Stage : RowStage<LR612_Share>
{
    private const float AppearSeconds = 0.5f, FadeSeconds = 0.8f, ComeSeconds = 0.5f, GoSeconds = 1;

    /// <summary>The row that shows how it goes.</summary>
    public PatternRow upper = null!;

    /// <summary>How both rows go, what is asked where that isn't enough, why something doesn't fit, and what is said at the end.</summary>
    public string told = "", task = "", fail = "", clear = "";

    /// <summary>What one hears of a kind that has come to its place, while others are still missing.</summary>
    public Dictionary<char, string> calls = [];

    protected override string InRow => LR612_SoundKey.inPlace;

    protected override IEnumerable<Node> Shown => base.Shown.Concat(upper.Things);

    protected override string Taken => LR612_SoundKey.touch;

    /// <summary>They all come together.</summary>
    protected override float ChoicesApart => 0;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var thing in upper.Things.Concat(row.Things))
            thing.IsSwitchedOn = false;
        foreach (var choice in choices)
            if (choice.Find<SkeletonRenderer>() is { } animal)
                CarryWithoutShadow(choice.Get<LoosePiece>()!, animal.Skeleton);
    }

    protected override async Task Appear()
    {
        var opening = IsFirstStage ? Say(LR612_SoundKey.narr1) : Task.CompletedTask;
        foreach (var thing in upper.Things.Concat(row.Things).Except(row.Marks))
        {
            SoundLoader.PlaySfxFromKey(LR612_SoundKey.appear);
            // Animals jump up, and trees come slowly.
            if (thing.Find<SkeletonRenderer>() is null)
            {
                thing.ExFadeActive(true, FadeSeconds);
            }
            else
            {
                thing.IsSwitchedOn = true;
                thing.Act("appear");
            }
            await Pause(AppearSeconds);
        }
        await opening;
        Blink(LR612_SoundKey.blink, [.. row.Marks]).Forget();
        await Explain(told, task.Length > 0 ? upper.Things : [.. upper.Things, .. row.Things]);
        SoundLoader.PlaySfxFromKey(LR612_SoundKey.createButton);
        await ShowChoices("");
        BeginTask(task);
        Sigh(LookAround).Forget();
    }

    protected override void Enter(Node choice) => choice.ExFadeActive(true, ComeSeconds);

    /// <summary>One of the animals in the rows stirs. The others would seem to ask for being chosen.</summary>
    private void LookAround()
    {
        Node[] animals = [.. upper.Things.Concat(row.Things).Where(static thing => thing.Find<SkeletonRenderer>() is not null)];
        if (animals.Length > 0)
            animals.ExPick().Act("curious");
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR612_SoundKey.fail);
        choice.Act("wrong");
        await Explain(fail, upper.Things);
    }

    protected override Task Correct(Node choice)
    {
        Settle(choice);
        SoundLoader.PlaySfxFromKey(LR612_SoundKey.correct);
        SoundLoader.PlaySfxFromKey(calls[choice.Get<RowPiece>()!.Kind]);
        return Task.CompletedTask;
    }

    /// <summary>Each thing of the lower row swells with what stands above it.</summary>
    protected override async Task StageClear(Node choice)
    {
        Settle(choice);
        HideOthers(choice);
        SoundLoader.PlaySfxFromKey(LR612_SoundKey.succ);
        if (!IsLastStage)
            _share.fx_stage_clear.PlayOnce();
        var seconds = SoundLoader.PlayFromKey(clear);
        foreach (var (above, below) in upper.Things.Zip(row.Things))
        {
            above.Pulse(1.2f);
            below.Pulse(1.2f);
            below.Act("clear");
            await Pause(seconds / row.Things.Length);
        }
        if (IsLastStage)
            return;
        foreach (var thing in upper.Things.Concat(row.Things))
            thing.ExFadeActive(false, GoSeconds);
        await Pause(GoSeconds);
    }

    /// <summary>Its shadow is on the ground, where it stands.</summary>
    private static void CarryWithoutShadow(LoosePiece piece, Skeleton animal)
    {
        const string Shadow = "shadow";
        piece.OnBeginDragEvent += (_, _) => animal.SetAttachment(Shadow, null);
        piece.OnEndDragEvent += (_, _) => animal.SetAttachment(Shadow, Shadow);
    }

    private void Settle(Node choice)
    {
        _share.fx_correct.PlayOnce(PlaceOf(choice));
        choice.Act("correct");
    }
}
