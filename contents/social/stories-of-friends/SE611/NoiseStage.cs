namespace Tovana.Contents.Social.SE611.Scripts;

/// <summary>Somebody drums beside her, until he takes a book.</summary>
public sealed class NoiseStage : SE611_Stage
{
    private const float BookHeight = 110, Tremble = 14, FlashSeconds = 0.2f;
    private const int Flashes = 4;

    public SkeletonRenderer subCharacter = null!;

    public Node drum = null!;

    /// <summary>Shows how loud it is.</summary>
    public Node effect = null!;

    protected override async Task Tell()
    {
        subCharacter.State.Set(0, "drum", loop: true);
        await Pause(SoundLoader.PlaySfxFromKey(SE611_SoundKey.drumming));
        Flash().Forget();
        await base.Tell();
    }

    private async Task Flash()
    {
        drum.ShakePlace(new(0, Tremble), Flashes * FlashSeconds);
        for (var flash = 0; flash < Flashes; flash++)
        {
            effect.IsSwitchedOn = flash % 2 == 1;
            await Pause(FlashSeconds);
        }
    }

    protected override Task Act()
    {
        effect.IsSwitchedOn = false;
        subCharacter.Hold(Pictures.Get("open book"), BookHeight);
        subCharacter.State.Set(0, "hold", loop: true);
        return Task.CompletedTask;
    }
}
