namespace Tovana.Contents.Math.MO577.Scripts;

/// <summary>A group is in the sleigh already. The child finds the two others that are missing to the whole, and one stays behind.</summary>
public sealed class MO577_TotalStage : MO577_Stage
{
    private const float LookSeconds = 0.6f;

    /// <summary>Where the two missing groups go.</summary>
    public DropPlace place = null!;

    /// <summary>The key of what is said when the groups make another number.</summary>
    public string again = "";

    protected override void Load(LoosePiece load)
    {
        // After the first group nobody can tell yet.
        if (!place.IsFree)
            Count().Forget();
    }

    private async Task Count()
    {
        int[] groups = [.. numbers, .. place.Pieces.Select(static load => load.Node.Get<Bundle>()!.Items.Count)];
        if (groups.Sum() == whole)
        {
            Hit();
            await Finish(groups);
            return;
        }
        CloseTurn();
        sleigh.Driver.State.PlayOnce("wrong");
        await Pause(LookSeconds);
        await Tell(groups);
        await Say(again);
        SoundLoader.PlayFromKey(Joining_SoundKey.mo523_02_back_02_01);
        foreach (var tag in tags.Skip(numbers.Length))
            tag.Node.IsSwitchedOn = false;
        foreach (var load in place.Pieces.ToArray())
        {
            ReindeerSleigh.Unload(load.Node, Node);
            load.GoHome().Forget();
        }
        MissAndHelp();
        OpenTurn();
    }
}
