namespace Tovana.Contents.Math.MM407;

/// <summary>The sprinkler: each tap turns the water on or off.</summary>
public sealed class MM407_SpringCooler : PlavoOpenWorldReactionObject
{
    public ParticleSystem water = null!;

    private bool _isOn;

    public override void PlayReaction()
    {
        _isOn = !_isOn;
        Node.Pulse(1.15f);
        SoundLoader.PlaySfxFromKey(_isOn ? MM407_SoundKey.mm407_06_water : MM407_SoundKey.mm407_05_wobble);
        if (_isOn)
            water.PlayOnce();
        else
            water.Stop();
    }
}
