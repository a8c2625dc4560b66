namespace Tovana.Contents.Math.MO577.Scripts;

/// <summary>A group is in the sleigh already. The child finds the two others that are missing to the whole, and one stays behind.</summary>
public sealed class MO577_TotalStage : MO577_Stage
{
    private const float LookSeconds = 0.6f;

    /// <summary>Where the two missing groups go.</summary>
    public DropPlace place = null!;

    /// <summary>The key of what is said when the groups make another number.</summary>
    public string again = "";

    /// <summary>Whoever has found one group is asked for the other.</summary>
    protected override bool IsBegun => place.Pieces.Count == 1 && Array.Exists(loads, load => load.IsLoose && Fits(load));

    protected override void OnCreate()
    {
        base.OnCreate();
        // Where none fits any more, the second one shows that.
        place.Wants = load => Fits(load) || (place.Pieces.Count == 1 && !Array.Exists(loads, other => other.IsLoose && Fits(other)));
    }

    protected override void Load(LoosePiece load)
    {
        if (!place.IsFree)
        {
            Count().Forget();
            return;
        }
        // After the first group nobody can tell yet. But whoever has brought it knows what to do, and needn't hear that out.
        CloseTurn();
        ReopenTurn();
    }

    /// <summary>Whether the whole can still be made with this group.</summary>
    private bool Fits(LoosePiece load)
    {
        var missing = whole - numbers.Sum() - place.Pieces.Sum(CountOf) - CountOf(load);
        return missing == 0 || (place.Pieces.Count == 0 && Array.Exists(loads, other => other != load && CountOf(other) == missing));
    }

    private static int CountOf(LoosePiece load) => load.Node.Get<Bundle>()!.Items.Count;

    private async Task Count()
    {
        int[] groups = [.. numbers, .. place.Pieces.Select(CountOf)];
        if (groups.Sum() == whole)
        {
            Hit();
            await Finish(groups);
            return;
        }
        CloseTurn();
        // Nothing was wrong with either of them alone, so the record keeps no mistake.
        shareData!.MindSet!.Fail();
        var needsHelp = MindSet.NeedsHelp(shareData.MindSet.FailCnt);
        sleigh.Driver.State.PlayOnce("wrong");
        await Pause(LookSeconds);
        await Tell(groups);
        SoundLoader.PlayFromKey(Joining_SoundKey.mo523_02_back_02_01);
        foreach (var tag in tags.Skip(numbers.Length))
            tag.Node.IsSwitchedOn = false;
        foreach (var load in place.Pieces.ToArray())
        {
            ReindeerSleigh.Unload(load.Node, Node);
            load.GoHome().Forget();
        }
        GoOn(() => Say(again)).Forget();
        if (needsHelp)
            await ShowNextMove(Visit);
    }
}
