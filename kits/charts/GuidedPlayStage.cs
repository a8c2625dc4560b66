namespace Tovana.Modules.Charts;

/// <summary>One friend comes up from below and asks for all kinds, and the chart comes from the side. At the end both go again, unless it was the last time.</summary>
public class GuidedPlayStage : VisualPlayStage
{
    private const float ChartSeconds = 0.8f, BesideScreen = 1100;

    protected VisualGuideObject Guide => guides[0];

    protected override void OnCreate()
    {
        Guide.Hide();
        chart.Node.LocalPosition += new Vector3(BesideScreen, 0, 0);
    }

    protected override async Task Appear()
    {
        await Guide.Enter(Visit);
        Guide.figure.State.PlayOnce("greeting");
        await base.Appear();
        await chart.Node.MoveBy(new(-BesideScreen, 0), ChartSeconds).Finished(Visit);
    }

    protected override async Task Leave()
    {
        await base.Leave();
        if (IsLastStage)
            return;
        Guide.figure.State.Set(0, "idle", loop: true);
        await Task.WhenAll(Guide.Exit(Visit), chart.Node.MoveBy(new(BesideScreen, 0), ChartSeconds).Finished(Visit));
    }
}
