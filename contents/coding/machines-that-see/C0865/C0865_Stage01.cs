namespace Tovana.Contents.Coding.C0865.Scripts;

/// <summary>With its glasses on the puppy poses for a photo.</summary>
public sealed class C0865_Stage01 : C0865_Stage
{
    private const float FlashSeconds = 0.5f;

    public SpriteRenderer flash = null!;

    protected override async Task Help()
    {
        successParticle.PlayOnce(dog.Node.Position + new Vector3(0, 200, 0));
        dog.Put(Fit.Eyes, Pictures.Get("glasses"), 110);
        await Pause(0.5f);
        SoundLoader.PlaySfxFromKey(C0865_SoundKey.c0763_camera);
        flash.Color = Color.White;
        flash.FadeTo(0, FlashSeconds);
        await Pause(dog.State.PlayOnce("greeting").Duration);
    }
}
