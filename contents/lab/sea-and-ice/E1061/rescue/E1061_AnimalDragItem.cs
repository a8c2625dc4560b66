namespace Tovana.Contents.Exp.E1061;

/// <summary>What helps scratches: ointment, plasters, or clean water. There is enough of it for all.</summary>
public sealed class E1061_AnimalDragItem : LoosePiece
{
    private const float SettleSeconds = 0.25f, Way = 24, StrokeSeconds = 0.16f, HomeSeconds = 0.05f, PopSeconds = 0.4f;
    private const int Strokes = 6;

    /// <summary>The key of what is heard while it helps.</summary>
    public string sound = "";

    /// <summary>Whether it stays on the scratch; else it rubs it softly.</summary>
    public bool sticks;

    private SpriteRenderer Look => Node.Get<SpriteRenderer>()!;

    /// <summary>Ends when the scratch is treated.</summary>
    public async Task Treat(E1061_AnimalSlot scratch, CancellationToken token)
    {
        await Wait.Seconds(SettleSeconds, token);
        SoundLoader.PlaySfxFromKey(sound);
        if (sticks)
        {
            Look.Enabled = false;
            scratch.Cover();
            await Wait.Seconds(Strokes * StrokeSeconds, token);
            return;
        }
        await Node.MoveBy(new(Way, 0), StrokeSeconds).Ease(Ease.InOutSine).BackAndForth(Strokes).Finished(token);
        Look.Enabled = false;
        scratch.Cover();
    }

    /// <summary>There is more of it where it lay.</summary>
    public async Task Refill()
    {
        await GoHome(HomeSeconds);
        Look.Enabled = true;
        // It can be taken at once, so it is never too small for a finger.
        Node.PopUp(PopSeconds, from: 0.5f);
    }
}
