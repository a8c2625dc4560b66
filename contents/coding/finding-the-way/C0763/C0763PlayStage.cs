namespace Tovana.Contents.Coding.C0763;

/// <summary>The child lays a catwalk for a model.</summary>
public sealed class C0763PlayStage : ShowPlayStage
{
    private static readonly string[] s_praises = [C0763_SoundKey.ZeroDaviStageClear1, C0763_SoundKey.ZeroDaviStageClear2, C0763_SoundKey.ZeroDaviStageClear3];

    protected override Task Praise()
    {
        clear = s_praises.ExPick();
        return base.Praise();
    }
}
