namespace Tovana.Contents.Math.MO627;

/// <summary>A flight over the wood, from Vezo to Bimo.</summary>
public sealed class MO627_Intro : GardenFlight
{
    public SkeletonRenderer mini = null!, bimo = null!;

    protected override async Task Travel(Camera camera)
    {
        mini.State.Set(0, "curious", loop: true);
        bimo.State.Set(0, "greeting", loop: true);
        await Meet(camera, MO627_SoundKey.kr_mo627_mn_01_1);
        await camera.Tour([new(End + Middle, Near)], Visit);
        Node.Effect(Particles.Twinkle, order: 70).PlayOnce(bimo.Node.Position + new Vector3(0, 200, 0));
        await Task.WhenAll(Say(MO627_SoundKey.kr_mo627_na2_01), Pause(3));
        await camera.Tour([new(default, Above)], Visit);
        await Pause(1);
    }
}
