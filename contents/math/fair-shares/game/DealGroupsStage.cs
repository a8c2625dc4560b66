namespace Tovana.Contents.Math.FairShares;

/// <summary>The things lie in groups, one for each friend: wherever the child brings a group, everybody takes one.</summary>
public class DealGroupsStage : DealStage
{
    private const float Between = 0.08f, FlySeconds = 0.5f, ClosedSeconds = 0.35f;

    public Pile pile = null!;

    /// <summary>Before all friends.</summary>
    public DropPlace all = null!;

    private int _dealt;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var group in pile.Groups)
        {
            Carry(group.Node.Add<LoosePiece>());
            group.Node.IsSwitchedOn = false;
        }
    }

    /// <summary>The hand only shows the way: the child deals out every group.</summary>
    protected override void Begin()
    {
        foreach (var group in pile.Groups)
            group.Node.PopUp();
        total.Node.PopUp();
        GiveTask(task, pile.Shown);
        ShowStep();
    }

    protected override async Task<bool> Receive(LoosePiece piece, DropPlace place)
    {
        var (group, count) = (piece.Node.Get<Bundle>()!, ++_dealt);
        group.Untie();
        // What is left of it mustn't lie over another group.
        group.Node.Get<Collider>()!.Enabled = false;
        var isDone = count == pile.Groups.Length;
        await LetGoOn(DealOut(group, count), isDone, ClosedSeconds);
        return isDone;
    }

    private async Task DealOut(Bundle group, int count)
    {
        SpokenNumber.Say(count);
        foreach (var (i, thing) in group.Items.Index())
        {
            plates[i].Take(thing);
            Thank(plates[i]);
            await Pause(Between);
        }
        await Pause(FlySeconds);
    }
}
