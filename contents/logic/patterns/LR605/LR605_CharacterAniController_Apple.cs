namespace Tovana.Contents.Logic.LR605;

/// <summary>A tree whose apples tremble; then one of them falls into the grass.</summary>
public sealed class LR605_CharacterAniController_Apple : LR605_AnimationGrop
{
    private const float ShakeSeconds = 0.6f, FallSeconds = 0.5f;
    private const int Shakes = 3;

    public Node[] apples = [];

    /// <summary>How far the ripe one falls.</summary>
    public Vector2 MovePos;

    public override async Task StageStartAnimation()
    {
        for (var i = 0; i < Shakes; i++)
        {
            // One sees it before one hears it.
            if (i > 0)
                SoundLoader.PlaySfxFromKey(LR605_SoundKey.ld406_01_grass_03);
            await Shake(apples);
        }
        apples[0].MoveTo(MovePos, FallSeconds).Ease(Ease.OutBounce);
        await Pause(FallSeconds / 3);
        SoundLoader.PlaySfxFromKey(LR605_SoundKey.lr605_07_drop);
        await Pause(FallSeconds * 2 / 3);
        // It still rocks in the grass.
        await Shake(apples[0]);
    }

    private Task Shake(params Node[] some)
    {
        foreach (var apple in some)
            apple.PunchTurn(14, ShakeSeconds);
        return Pause(ShakeSeconds);
    }
}
