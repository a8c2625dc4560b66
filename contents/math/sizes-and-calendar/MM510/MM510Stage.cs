namespace Tovana.Contents.Math.MM510;

/// <summary>What the child has found is seen as a small picture for a moment, before that flies into the graph.</summary>
public sealed class MM510Stage : GuidedPlayStage
{
    protected override float IconRestSeconds => 0.5f;

    protected override Task Run()
    {
        foreach (var bar in chart.Bars)
            WhenTapped(bar.Node, () => Answer(bar));
        return base.Run();
    }

    /// <summary>The board only shows who is meant. Where all of a kind are found, others are still missing.</summary>
    private void Answer(GraphBar bar)
    {
        if (bar.IsFull)
            AskAgainIfQuiet();
        else if (!SoundLoader.IsSaying(MM510_SoundKey.OnBoard))
            NoReactionGuide?.ShowNow(token => Remind(MM510_SoundKey.OnBoard, token));
    }
}
