namespace Tovana.Contents.Exp.E1361;

/// <summary>The child looks around at a pole. Five things tell what is special there.</summary>
public sealed class E1361_PoleInfo : FennikExpStage
{
    public TellingThings InfoGrop = null!;
    public SkeletonRenderer dodu = null!;

    /// <summary>The keys of what the child is asked to do, and of what Dodu thinks in the end.</summary>
    public string task = "", end = "";

    /// <summary>What happens then, if anything.</summary>
    public Func<Storyboard>? film;

    protected override async Task Run()
    {
        dodu.State.PlayOnce("talk");
        GiveTask(task);
        PointOutNews();
        await InfoGrop.Explore(Tell, task, Visit);
        dodu.State.PlayOnce("curious");
        await Say(end);
        if (film is not null)
        {
            await PlayVideo_1(film, isPlayBgm: true);
            SoundLoader.StopBGM();
        }
        CompleteStage();
    }

    private async Task Tell(Node thing)
    {
        var info = thing.Get<E1361_PoleInfoGrop>()!;
        info.Open();
        dodu.State.PlayOnce("talk");
        try
        {
            if (info.IsKnown)
                SoundLoader.PlayFromKey(info.line);
            else
            {
                await Say(info.line);
                await Pause(0.5f);
                info.IsKnown = true;
                InfoGrop.Count(thing);
            }
            await info.seen.Press(default, info.line);
        }
        finally
        {
            if (info.IsAlive)
                info.Close();
        }
        PointOutNews();
    }

    /// <summary>What hasn't told anything yet stirs.</summary>
    private void PointOutNews()
    {
        foreach (var info in Node.FindAll<E1361_PoleInfoGrop>().Where(static info => !info.IsKnown))
            info.Node.Pulse(times: 2);
    }
}
