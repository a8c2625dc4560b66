namespace Tovana.Contents.Math.MN421;

/// <summary>The digits of this play, and what is heard as they are painted: all different, and others at the next time.</summary>
public sealed class MN421_ShareData : ShareData
{
    public int[] stageNumber { get; private set; } = [];

    /// <summary>The keys of the pencils.</summary>
    public string[] pencils { get; private set; } = [];

    public override void Initialize()
    {
        base.Initialize();
        stageNumber = Game.Random.Shuffle(Enumerable.Range(0, 10));
        pencils = Game.Random.Shuffle([
            MN421_SoundKey.mn421_pencil_a, MN421_SoundKey.mn421_pencil_b, MN421_SoundKey.mn421_pencil_c,
            MN421_SoundKey.mn421_digital_a, MN421_SoundKey.mn421_digital_b, MN421_SoundKey.mn421_digital_c, MN421_SoundKey.mn421_digital_d,
        ]);
    }
}
