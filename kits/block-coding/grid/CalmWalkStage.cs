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

    protected override bool TellsMeanwhile => true;

    protected override string WhyNot => this.FrameMistake(Fault) ?? base.WhyNot;

    protected override async Task ShowPanel()
    {
        if (goalComesLast)
            await Pause(GoalSeconds);
        await base.ShowPanel();
    }
}
