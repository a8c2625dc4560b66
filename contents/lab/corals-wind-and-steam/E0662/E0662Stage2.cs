namespace Tovana.Contents.Exp.E0662;

/// <summary>The child gathers the broken corals in a basket.</summary>
public sealed class E0662Stage2 : SortStage<FennikExpShareData>
{
    private const float EndSeconds = 0.5f;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var coral in choices)
        {
            // The storm has left them there.
            coral.IsSwitchedOn = true;
            coral.Get<LoosePiece>()!.Slipped += static _ => SoundLoader.PlaySfxFromKey(E0662_SoundKey.Reset);
        }
    }

    protected override Task Offer() => Task.CompletedTask;

    /// <summary>The film that follows tells the rest.</summary>
    protected override string LastRemark(Node choice) => "";

    protected override Task Enjoy()
    {
        Act("clear");
        SoundLoader.PlayFromKey(smile);
        return Pause(EndSeconds);
    }

    protected override SortSounds Sounds { get; } = new("", E0662_SoundKey.SelectTouch, E0662_SoundKey.GameTouch, E0662_SoundKey.Reset, E0662_SoundKey.GameClear);
}
