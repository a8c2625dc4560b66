namespace Tovana.Modules.OpenWorld;

/// <summary>A sky that sparkles wherever it is tapped.</summary>
public sealed class PabboOpenWorldSkyParticle : Component
{
    private static readonly ParticleSettings s_sparkles = Particles.SmallTwinkle with { Also = [Particles.Puff with { Size = (30, 55), Speed = (60, 140) }] };

    protected override void OnStart()
    {
        // On the land itself they would bring that before all that stands there.
        var sparkles = Node.FindAbove<StageBase>()!.Node.Effect(s_sparkles);
        Node.Get<PlavoOpenWorldSky>()!.OnClick += (pointer, _) =>
        {
            SoundLoader.PlaySfxFromKey(PlavoOpenWorldSoundKey.mn442_12_pop_02);
            sparkles.PlayOnce(new Vector3(pointer.WorldPosition.X, pointer.WorldPosition.Y, 0));
        };
    }
}
