namespace Tovana.Contents.Logic.LR604;

/// <summary>Is on its leaf in three hops.</summary>
public sealed class LR604_CharacterAniGrop_Frog : LR604_CharacterAniGrop
{
    private const int Hops = 3;
    private const float HopHeight = 90, HopSeconds = 0.6f;

    protected override async Task GoHome()
    {
        CharacterAni.Skeleton.ScaleX = HomeInPosition.X < Node.Position.X ? -1 : 1;
        var step = (HomeInPosition - Node.Position) / Hops;
        for (var i = 0; i < Hops; i++)
        {
            CharacterAni.State.PlayOnce("surprise");
            SoundLoader.PlaySfxFromKey(LR604_SoundKey.mn509_05_linestep);
            await Node.JumpTo(Node.Position + step, HopHeight, HopSeconds).Finished(Lifetime.Token);
        }

        SoundLoader.PlaySfxFromKey(LR604_SoundKey.mn401_02_stageclear);
    }
}
