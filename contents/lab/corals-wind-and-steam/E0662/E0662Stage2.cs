namespace Tovana.Contents.Exp.E0662;

/// <summary>The child gathers the broken corals in a basket.</summary>
public sealed class E0662Stage2 : SortStage<FennikExpShareData>
{
    private const float EndSeconds = 0.5f;

    protected override void OnCreate()
    {
        base.OnCreate();
        // The storm has left them there.
        foreach (var coral in choices)
            coral.IsSwitchedOn = true;
    }

    /// <summary>What falls beside only goes back.</summary>
    protected override void OnBeside() => SoundLoader.PlaySfxFromKey(Sounds.Wrong);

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
