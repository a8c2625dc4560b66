namespace Tovana.Contents.Exp.E2061;

/// <summary>The coffee machine. Touched, it fills a cup, which waits there until somebody brings it to a guest.</summary>
public sealed class E2061_Cafe : Component
{
    private const float FillSeconds = 0.8f;

    public LoosePiece drinkCol = null!;
    public ParticleSystem steam = null!;

    /// <summary>Makes a cup; false when one waits already.</summary>
    public async Task<bool> Fill(CancellationToken token)
    {
        if (drinkCol.Node.IsSwitchedOn)
        {
            drinkCol.Node.Pulse();
            return false;
        }
        SoundLoader.PlaySfxFromKey(E2061_SoundKey.e2061_coffee);
        Node.Pulse(1.04f, 0.2f, times: 3);
        await Wait.Seconds(FillSeconds, token);
        drinkCol.Node.IsSwitchedOn = true;
        drinkCol.Node.PopUp();
        steam.PlayOnce();
        return true;
    }

    protected override void OnCreate()
    {
        drinkCol.Node.IsSwitchedOn = false;
        drinkCol.Tapped += static _ => SoundLoader.PlayFromKey(E2061_SoundKey.ForAGuest);
    }
}
