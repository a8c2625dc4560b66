namespace Tovana.Contents.Logic.LR604;

/// <summary>Flies a loop around its hive before it lands at the door.</summary>
public sealed class LR604_CharacterAniGrop_Bee : LR604_CharacterAniGrop
{
    private static readonly Vector3[] s_loop = [new(260, 160, 0), new(0, 330, 0), new(-230, 130, 0)];

    protected override async Task GoHome()
    {
        var hum = SoundLoader.PlaySfxLoopFromKey(LR604_SoundKey.in604_07_bee);
        try
        {
            await Follow(Route.Smooth([.. s_loop.Select(point => HomeInPosition + point), HomeInPosition]), "fly");
        }
        finally
        {
            hum?.Destroy();
        }
    }
}
