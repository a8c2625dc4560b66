namespace Tovana.Contents.Math.FairShares;

/// <summary>All groups go into one place, which likes it each time.</summary>
public class GatherStage : GroupsStage
{
    private const float Between = 0.06f, JumpSeconds = 0.45f;

    /// <summary>What the groups go into.</summary>
    public Node goal = null!;

    /// <summary>Where they vanish, seen from it.</summary>
    public Vector2 mouth;

    /// <summary>The key of what is heard when a group has arrived.</summary>
    public string cheer = "";

    /// <summary>The key of where the groups belong, for whoever brings one elsewhere.</summary>
    public string where = "";

    /// <summary>The key of what is said in place of a bare "one" of the first group, if anything: what is counted are groups, and not the things in them.</summary>
    public string first = "";

    /// <summary>How long nothing can be taken after a group was given.</summary>
    protected virtual float ClosedSeconds => 0.2f;

    protected override IReadOnlyList<Node> Hosts => [goal];

    protected override Task Serve(Bundle group, int count) => LetGoOn(TakeIn(group, count), IsAwaited(count), ClosedSeconds);

    protected override void Regret(string why) => base.Regret(why.Length == 0 ? where : why);

    /// <summary>Whether something else begins when this group is in.</summary>
    protected virtual bool IsAwaited(int count) => count == Groups.Count;

    /// <summary>Says how many groups are in.</summary>
    private void Tell(int count)
    {
        if (count == 1 && first.Length > 0)
            SoundLoader.PlayFromKey(first);
        else
            SpokenNumber.Say(count);
    }

    private async Task TakeIn(Bundle group, int count)
    {
        Tell(count);
        group.Untie();
        await Swallow(group);
        SoundLoader.PlaySfxFromKey(cheer);
        await Answer(count);
    }

    /// <summary>The things jump in, one after the other.</summary>
    protected virtual async Task Swallow(Bundle group)
    {
        foreach (var thing in group.Items)
        {
            thing.JumpTo(goal.ToWorld(new Vector3(mouth, 0)), 140, JumpSeconds);
            thing.ScaleTo(0.3f, JumpSeconds).OnComplete(() => thing.IsSwitchedOn = false);
            await Pause(Between);
        }
        await Pause(JumpSeconds);
    }

    /// <summary>What the place does with it.</summary>
    protected virtual async Task Answer(int count)
    {
        foreach (var friend in friends)
            friend.State.PlayOnce("correct");
        goal.Pulse(1.1f);
        await Pause(0.4f);
    }

    protected override async Task Close()
    {
        foreach (var friend in friends)
            friend.State.Set(0, "clear", loop: true);
        await Explain(ending, [served.Node, goal]);
    }
}
