namespace Tovana.Contents.Coding.C1265;

/// <summary>The look back. Whoever has had enough of it comes to the friends who say goodbye, and then to the end.</summary>
public sealed class C1265_OutroStage2 : VideoStage
{
    /// <summary>Pushes that follow each other faster are one.</summary>
    private const float BurstSeconds = 0.5f;

    private int _pushes;

    public C1265_OutroStage2() => videoInfo = new(LookingBack.Name);

    public override void Skip() => SkipAfterLastPush().Forget();

    private async Task SkipAfterLastPush()
    {
        var push = ++_pushes;
        await Pause(BurstSeconds);
        if (push != _pushes)
            return;
        if (mediaPlayerData?.MediaPlayer is { } film && film.Cues.TryGetValue(LookingBack.Goodbye, out var goodbye) && film.Time < goodbye)
            film.Seek(goodbye);
        else
            base.Skip();
    }
}
