namespace Tovana.Contents.Coding.C1265;

/// <summary>The look back. Whoever has had enough of it comes to the friends who say goodbye, and then to the end.</summary>
public sealed class C1265_OutroStage2 : VideoStage
{
    /// <summary>A second push so soon belongs to the first one.</summary>
    private const double BurstSeconds = 0.5;

    private double _skippedAt = double.NegativeInfinity;

    public C1265_OutroStage2() => videoInfo = new(LookingBack.Name);

    public override void Skip()
    {
        if (Game.Clock.RealTime < _skippedAt + BurstSeconds)
            return;
        _skippedAt = Game.Clock.RealTime;
        if (mediaPlayerData?.MediaPlayer is { } film && film.Cues.TryGetValue(LookingBack.Goodbye, out var goodbye) && film.Time < goodbye)
            film.Seek(goodbye);
        else
            base.Skip();
    }
}
