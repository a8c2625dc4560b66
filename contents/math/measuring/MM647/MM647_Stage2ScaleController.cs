namespace Tovana.Contents.Math.MM647.Scripts;

/// <summary>Two scales that show grams or kilograms.</summary>
public sealed class MM647_Stage2ScaleController : MM647_ScaleController
{
    private const float CountSeconds = 1;

    public DigitalScale[] scales = [];

    private Task _told = Task.CompletedTask;

    public override DropPlace[] Scales => [.. scales.Select(static scale => scale.Plate)];

    public override IEnumerable<(Node Display, DropPlace Place)> Displays => scales.Select(static scale => (scale.Node, scale.Plate));

    public override Task PutOn(DropPlace place, CancellationToken token)
    {
        _told = Tell(_told, WeightOn(place), token);
        return Task.WhenAll(Array.Find(scales, scale => scale.Plate == place)!.Weigh(WeightOn(place), CountSeconds, token), _told);
    }

    /// <summary>One after the other, however quick the child is.</summary>
    private static async Task Tell(Task before, int weight, CancellationToken token)
    {
        await before;
        await SoundLoader.Quiet(token);
        await Wait.Seconds(SoundLoader.PlayFromKey(MM647_SoundKey.Weighs.Of(weight)), token);
    }
}
