namespace Tovana.Contents.Math.MM647.Scripts;

/// <summary>Two scales that show grams or kilograms.</summary>
public sealed class MM647_Stage2ScaleController : MM647_ScaleController
{
    private const float CountSeconds = 1;

    public DigitalScale[] scales = [];

    public override DropPlace[] Scales => [.. scales.Select(static scale => scale.Plate)];

    public override Task PutOn(DropPlace place, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(MM647_SoundKey.Count);
        var weighed = Array.Find(scales, scale => scale.Plate == place)!.Weigh(WeightOn(place), CountSeconds, token);
        if (HasAllObject)
            return weighed;
        // The next thing can be taken while the number still grows.
        weighed.Forget();
        return Task.CompletedTask;
    }
}
