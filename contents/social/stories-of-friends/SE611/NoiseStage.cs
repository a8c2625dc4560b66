namespace Tovana.Contents.Social.SE611.Scripts;

/// <summary>Somebody drums beside her, until he takes a book.</summary>
public sealed class NoiseStage : SE611_Stage
{
    private const float BookHeight = 110, Tremble = 14;

    public SkeletonRenderer subCharacter = null!;

    public Node drum = null!;

    protected override async Task Tell()
    {
        subCharacter.State.Set(0, "drum", loop: true);
        drum.ShakePlace(new(0, Tremble));
        await Pause(SoundLoader.PlaySfxFromKey(SE611_SoundKey.drumming));
        await base.Tell();
    }

    protected override Task Act()
    {
        subCharacter.Hold(Pictures.Get("open book"), BookHeight);
        subCharacter.State.Set(0, "hold", loop: true);
        return Task.CompletedTask;
    }
}
