namespace Tovana.Contents.Social.SE606.Scripts;

/// <summary>Something white moves in the dark. When there is light, it is washing on a line.</summary>
public sealed class GhostStage : SE606_Stage
{
    private const float LightSeconds = 0.8f, Dim = 0.35f;

    public Panorama garden = null!;

    /// <summary>What hangs on the line beside the white sheet, and can't be seen in the dark.</summary>
    public List<SpriteRenderer> washing = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        garden.Dusk = 1;
        washing.ForEach(static thing => thing.Color = Color.Rgb(0x232A50));
    }

    protected override async Task Happen()
    {
        SoundLoader.PlaySfxFromKey(SE606_SoundKey.ghostAppear);
        await Pause(0.5f);
        hero.State.Set(0, "shiver", loop: true);
        await LookAtFace(SE606_SoundKey.boy_narr_2, SlowSeconds);
    }

    protected override async Task GoOn()
    {
        Tween.Between(1, Dim, LightSeconds, share => garden.Dusk = share).On(garden.Node);
        washing.ForEach(static thing => thing.ColorTo(Color.White, LightSeconds));
        await Pause(LightSeconds);
        await base.GoOn();
    }
}
