namespace Tovana.Contents.Coding.C0865.Scripts;

/// <summary>Water and soap wash the mud out of the puppy's fur.</summary>
public sealed class C0865_Stage04 : C0865_Stage
{
    private const float WashSeconds = 0.9f;

    public Node showerHead = null!;
    public Node[] mud = [];
    public ParticleSystem water = null!, bubble = null!;

    protected override async Task Help()
    {
        Bring(showerHead);
        await Pause(0.5f);
        var rushing = SoundLoader.PlaySfxLoopFromKey(C0865_SoundKey.mm603_water2);
        water.Play();
        dog.State.Set(0, "smile", loop: true);
        try
        {
            foreach (var spot in mud)
            {
                bubble.PlayOnce(spot.Position);
                SoundLoader.PlaySfxFromKey(C0865_SoundKey.Soap);
                spot.ExFadeActive(false, WashSeconds);
                await Pause(WashSeconds);
            }
        }
        finally
        {
            water.Stop();
            rushing?.Destroy();
        }
        SoundLoader.PlaySfxFromKey(C0865_SoundKey.Shine);
        dog.State.Set(0, "greeting", loop: true);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        showerHead.IsSwitchedOn = false;
        water.Stop();
    }
}
