namespace Tovana.Contents.Exp.E1061;

/// <summary>What helps scratches: ointment, plasters, or clean water. There is enough of it for all.</summary>
public sealed class E1061_AnimalDragItem : LoosePiece
{
    private const float SettleSeconds = 0.25f, Way = 24, StrokeSeconds = 0.16f;
    private const int Strokes = 6;

    /// <summary>The key of what is heard while it helps.</summary>
    public string sound = "";

    /// <summary>Rubs a scratch softly, and comes back.</summary>
    public async Task Treat(E1061_AnimalSlot scratch, CancellationToken token)
    {
        await Wait.Seconds(SettleSeconds, token);
        SoundLoader.PlaySfxFromKey(sound);
        await Node.MoveBy(new(Way, 0), StrokeSeconds).Ease(Ease.InOutSine).BackAndForth(Strokes).Finished(token);
        scratch.Cover();
        await GoHome();
    }
}
