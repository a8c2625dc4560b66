namespace Tovana.Contents.Coding.C1064;

/// <summary>Rails lead the dwarf's train to jewels.</summary>
public sealed class C1064_Stage : MineWalkStage
{
    /// <summary>The key of what he says of them, and what he does meanwhile.</summary>
    public string clear = "", joy = "";

    public C1064_Stage()
    {
        (moving, stumble, falseStep) = (C1064_SoundKey.c1062_traingo, C1064_SoundKey.C1062_jump, 0);
        (blow, done) = (C1064_SoundKey.c1062_smith2, C1064_SoundKey.dancesuccess02);
    }

    protected override bool AsksEachTime => true;

    protected override Task Praise()
    {
        worker.State.Set(0, joy, loop: true);
        return Praise(clear);
    }
}
