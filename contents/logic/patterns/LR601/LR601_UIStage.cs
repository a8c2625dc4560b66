namespace Tovana.Contents.Logic.LR601;

/// <summary>A scarf with a pattern lacks a patch or two. The child brings them, and whoever was cold puts it on.</summary>
public sealed class LR601_UIStage : RowStage<LR601_Main>
{
    private const float PopSeconds = 0.22f, WearSeconds = 0.7f, EndHeight = 200, Higher = 95;
    private static readonly Vector2 s_end = new(-30, 42);

    /// <summary>The scarf with all that is sewn on it.</summary>
    public Node scarf = null!;

    /// <summary>Who is cold, and how the same friend looks with the scarf.</summary>
    public SkeletonRenderer friend = null!;
    public SkeletonData dressed = null!;

    /// <summary>What hangs down from its neck then: one sees whose pattern it is.</summary>
    public Picture end = null!;

    /// <summary>How the pattern goes; why something doesn't fit; what is said when nothing is missing any more, and by whoever gets the scarf.</summary>
    public string told = "", fail = "", stageclear = "", thanks = "";

    protected override string InRow => LR601_SoundKey.sewnOn;

    protected override string Taken => LR601_SoundKey.dragtouch;

    /// <summary>There a patch covers a part of the gap.</summary>
    protected override float NearPlace => Knitted.Patch;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var patch in row.Things)
            patch.IsSwitchedOn = false;
        foreach (var patch in choices.Select(static choice => choice.Get<RowPiece>()!))
        {
            patch.JumpsHomeWhenWrong(600);
            patch.JumpsIn(100);
            patch.IsLargerOutside();
        }
        friend.State.Set(0, "shiver", loop: true);
    }

    protected override async Task Appear()
    {
        var opening = IsFirstStage ? Say(LR601_SoundKey.hero_greeting) : Task.CompletedTask;
        if (IsFirstStage)
            _share.hero.State.PlayOnce("greeting");
        else
            _share.hero.State.Set(0, "idle", loop: true);
        foreach (var patch in row.Things.Except(row.Marks))
        {
            SoundLoader.PlaySfxFromKey(LR601_SoundKey.pop);
            patch.IsSwitchedOn = true;
            patch.Pulse();
            await Pause(PopSeconds);
        }
        await Blink(LR601_SoundKey.ticktack, [.. row.Marks]);
        await opening;
        await Explain(told, row.Things);
        await ShowChoices(LR601_SoundKey.tray_appear);
        Sigh(() => _share.hero.State.PlayOnce("curious")).Forget();
    }

    protected override Task Wrong(Node choice)
    {
        OnBeside();
        return Explain(fail, row.Things);
    }

    /// <summary>A patch beside the scarf is no mistake, but she shakes her head all the same.</summary>
    protected override void OnBeside()
    {
        SoundLoader.PlaySfxFromKey(LR601_SoundKey.fail);
        _share.hero.State.PlayOnce("wrong");
    }

    protected override async Task Correct(Node choice)
    {
        await Sew(choice);
        _share.hero.State.PlayOnce("correct");
        await Say(LR601_SoundKey.hero_correct);
    }

    protected override async Task StageClear(Node choice)
    {
        await Sew(choice);
        HideOthers(choice);
        SoundLoader.PlaySfxFromKey(LR601_SoundKey.stageclear);
        _share.hero.State.PlayOnce("clear", then: "correct");
        _share.fxNote.PlayOnce();
        await Explain(stageclear, row.Things);
        await PutOn();
        await Say(thanks);
    }

    /// <summary>It is in its gap first.</summary>
    private async Task Sew(Node choice)
    {
        await Pause(RowPiece.JumpSeconds);
        SoundLoader.PlaySfxFromKey(LR601_SoundKey.pororong);
        _share.fxCorrect.PlayOnce(PlaceOf(choice));
    }

    private async Task PutOn()
    {
        scarf.MoveTo(friend.Bone("head").Position, WearSeconds);
        scarf.ScaleTo(0.12f, WearSeconds);
        await Pause(WearSeconds);
        scarf.IsSwitchedOn = false;
        friend.Data = dressed;
        friend.Put(Fit.Waist, end, EndHeight, s_end);
        // It stands up, so that one sees the scarf over the table.
        friend.Node.MoveBy(new(0, Higher), WearSeconds / 2);
        friend.State.Set(0, "smile", loop: true);
    }
}
