namespace Tovana.Contents.Logic.LS403;

/// <summary>A pig on its way to a picnic, with a basket that fills.</summary>
public sealed class LS403Canvas : RoadTrip
{
    protected override RoadSounds Sounds { get; } = new(
        LS403_SoundKey.ls403_01_squeak_02, LS403_SoundKey.ls403_01_smalldrop, LS403_SoundKey.ls403_03_success, LS403_SoundKey.ls403_02_success,
        LS403_SoundKey.ls403_kr_l_char_05_01, LS403_SoundKey.ls403_11_blockfail);

    protected override float Greets => 1;

    protected override float Looks => 0.7f;

    public override Task ArrivedStageEndPos()
    {
        mainCharacter.State.Set(0, "clap", loop: true);
        return Say(LS403_SoundKey.ls403_kr_l_char_10_02);
    }

    /// <summary>The last basket is the friend's own.</summary>
    protected override Task Find(Node reward, string found)
    {
        if (found != "")
            Collect(reward, found, LS403_SoundKey.ls403_02_inthebasket_03);
        return Task.CompletedTask;
    }
}
