namespace Tovana.Contents.Exp.E1361;

/// <summary>The child looks around at a pole. Five things tell what is special there.</summary>
public sealed class E1361_PoleInfo : FennikExpStage
{
    /// <summary>So long one looks at a picture before one hears about it.</summary>
    private const float LookSeconds = 1;

    private const float BreathSeconds = 0.5f;

    public TellingThings InfoGrop = null!;
    public SkeletonRenderer dodu = null!;

    /// <summary>The key of what the child is asked to do.</summary>
    public string task = "";

    /// <summary>What happens then, if anything.</summary>
    public Func<Storyboard>? film;

    /// <summary>Something has its star already.</summary>
    protected override bool IsBegun => Node.FindAll<E1361_PoleInfoGrop>().Any(static info => info.IsKnown);

    protected override async Task Run()
    {
        await Pause(BreathSeconds);
        dodu.State.PlayOnce("talk");
        GiveTask(task);
        PointOutNews();
        await InfoGrop.Explore(Tell, task, Visit);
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
        try
        {
            if (info.IsKnown)
                TellAgain(info).Forget();
            else
            {
                await Pause(LookSeconds);
                dodu.State.PlayOnce("talk");
                await Say(info.line);
                await Pause(BreathSeconds);
            }
            await info.seen.Press(default, E1361_SoundKey.CloseIt);
            if (!info.IsKnown)
                info.Know();
            InfoGrop.Count(thing);
        }
        finally
        {
            if (info.IsAlive)
                info.Close();
        }
        PointOutNews();
    }

    /// <summary>Unless it is closed before.</summary>
    private async Task TellAgain(E1361_PoleInfoGrop info)
    {
        await Pause(LookSeconds);
        if (!info.IsOpen)
            return;
        dodu.State.PlayOnce("talk");
        SoundLoader.PlayFromKey(info.line);
    }

    /// <summary>What hasn't told anything yet stirs.</summary>
    private void PointOutNews()
    {
        foreach (var info in Node.FindAll<E1361_PoleInfoGrop>().Where(static info => !info.IsKnown))
            info.Node.Pulse(times: 2);
    }
}
