using Tovana.Contents.Math.MN481;

namespace Tovana.Contents.Math.MN483;

/// <summary>In steps of six, round a vehicle that takes the friend along.</summary>
public sealed class MN483_Stage : MN481_DrawingStage
{
    private const float DriveSeconds = 4, Way = 2300, ShareSeen = 0.6f, LowView = 40;

    /// <summary>The key of the vehicle's sound.</summary>
    public string departure = "";

    protected override float OrthoSizeTarget => IsLastStage ? 385 : 400;

    protected override string Tune => departure;

    /// <summary>Whoever waits at the station stands low, and is seen, too.</summary>
    protected override Vector2 ViewOf(PathDot current) => IsLastStage ? base.ViewOf(current) with { Y = LowView } : base.ViewOf(current);

    protected override async Task Finish()
    {
        await Appear();
        fx_stageClear.PlayOnce();
        // The last one waits for all who want to come along.
        if (IsLastStage)
        {
            drawing.State.Set(0, "dance", loop: true);
            await Pause(character.Call(Cry.Joy));
        }
        drawing.State.Set(0, "move", loop: true);
        SoundLoader.PlaySfxFromKey(departure);
        character.Call(Cry.Bye);
        drawing.Node.MoveXTo(drawing.Node.Position.X + Way, DriveSeconds).Ease(Ease.InQuad);
        await Pause(DriveSeconds * ShareSeen);
    }

    /// <summary>It is seen at the window now.</summary>
    protected override void MakeRoom() => character.FadeTo(0, AppearSeconds / 2);
}
