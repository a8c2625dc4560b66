namespace Tovana.Modules.Charts;

/// <summary>Whoever asks for things comes up from below, and then the chart comes from the side. At the end both go again, unless it was the last time.</summary>
public class GuidedPlayStage : VisualPlayStage
{
    private const float ChartSeconds = 0.8f, ChartLeavesSeconds = 0.5f, BesideScreen = 1100, BeforeThanks = 1;

    protected VisualGuideObject Guide => guides[0];

    protected override void OnCreate()
    {
        foreach (var guide in guides)
            guide.Hide();
        chart.Node.LocalPosition += new Vector3(BesideScreen, 0, 0);
    }

    protected override async Task Appear()
    {
        await Task.WhenAll(guides.Select(guide => guide.Enter(Visit)));
        foreach (var guide in guides)
            guide.figure.State.PlayOnce("greeting");
        await Introduce();
        // It is there before anything can fly into it.
        chart.Node.MoveBy(new(-BesideScreen, 0), ChartSeconds);
    }

    /// <summary>What happens between the friend and the chart.</summary>
    protected virtual Task Introduce() => base.Appear();

    /// <summary>What is said and done for the child before the friend goes.</summary>
    protected virtual async Task Thank()
    {
        if (IsLastStage && praise.Length > 0)
            await Pause(BeforeThanks);
        await base.Leave();
    }

    protected override async Task Leave()
    {
        if (!IsLastStage)
            chart.Node.MoveBy(new(BesideScreen, 0), ChartLeavesSeconds);
        await Thank();
        if (IsLastStage)
            return;
        foreach (var guide in guides)
            guide.figure.State.Set(0, "idle", loop: true);
        await Task.WhenAll(guides.Select(guide => guide.Exit(Visit)));
    }
}
