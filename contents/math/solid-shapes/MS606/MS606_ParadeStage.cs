namespace Tovana.Contents.Math.MS606;

/// <summary>Solids lie side by side. One after the other opens, or closes again at the end.</summary>
public sealed class MS606_ParadeStage : StageBase
{
    private const float OpenSeconds = 1, Interval = 1.5f;

    public SolidRenderer[] models = [];

    /// <summary>The keys of what is said with the first and with the third solid.</summary>
    public (string First, string Second) lines;

    public bool closes;

    protected override async Task Run()
    {
        await Pause(0.5f);
        await Task.WhenAll(Speak(), Fold());
        if (closes)
            await Pause(SoundLoader.PlaySfxFromKey(MS606_SoundKey.mn401_02_stageclear));
        CompleteStage();
    }

    protected override void OnCreate()
    {
        foreach (var model in models)
            model.Open = closes ? 1 : 0;
    }

    private async Task Speak()
    {
        await Say(lines.First);
        await Say(lines.Second);
    }

    private async Task Fold()
    {
        foreach (var model in closes ? models.Reverse() : models)
        {
            SoundLoader.PlaySfxFromKey(MS606_SoundKey.mn619_cementcrack_4);
            Tween.Between(model.Open, closes ? 0 : 1, OpenSeconds, open => model.Open = open).Ease(Ease.InOutSine).On(model.Node);
            await Pause(Interval);
        }
    }
}
