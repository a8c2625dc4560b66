namespace Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;

/// <summary>A way to which a whole lecture belongs takes its time: one can count its tiles, and sees what went wrong before it is gone.</summary>
public abstract class CalmWalkStage : TileWalkStage
{
    private const float GoalSeconds = 0.65f, HaltSeconds = 1.7f, SorrySeconds = 2.4f;

    protected CalmWalkStage() => secondsApart = 0.3f;

    protected override float PanelSlideSeconds => 1;

    protected override float GoneSeconds => 1;

    /// <summary>Whoever has a face also shows that it is sorry.</summary>
    protected override float SecondsToSee => Figure is null ? HaltSeconds : SorrySeconds;

    /// <summary>What a frame does may be misunderstood: that each arrow which comes twice needs one of its own, or that one frame does first the one arrow so often, and then the other.</summary>
    protected override string WhyNot => Fault switch
    {
        WalkFault.MissedTurn when answer is [{ Inside.Count: > 1 }] && Frames.Any(static frame => frame.Blocks.Count == 1) => Coding_SoundKey.PartInFrame,
        WalkFault.TurnedTooEarly when answer.Count > 1 && answer.Any(static step => step.Inside.Count == 1) && Frames.Any(static frame => frame.Blocks.DistinctBy(static block => block.Command).Count() > 1) => Coding_SoundKey.ArrowsTakeTurns,
        _ => base.WhyNot,
    };

    private IEnumerable<PlavoCommandBlockContainer> Frames => codingController.RootBlock.Blocks.OfType<PlavoCommandBlockContainer>();

    protected override async Task ShowPanel()
    {
        if (goalComesLast)
            await Pause(GoalSeconds);
        await base.ShowPanel();
    }
}
