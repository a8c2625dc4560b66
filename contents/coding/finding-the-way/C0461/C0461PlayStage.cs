namespace Tovana.Contents.Coding.C0461;

/// <summary>The sprout at the end of the path blooms as soon as it gets water.</summary>
public sealed class C0461PlayStage : MakePathPlayStage
{
    private const float BloomSeconds = 0.8f, Height = 130, ApartSeconds = 0.03f;

    /// <summary>What becomes of the sprout.</summary>
    public Picture flower = null!;

    /// <summary>What grows behind Vovev.</summary>
    public SproutTrail trail = null!;

    /// <summary>They come up everywhere when the last sprout blooms.</summary>
    public IReadOnlyList<Node> garden = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var plant in garden)
            plant.IsSwitchedOn = false;
    }

    protected override Task Arrive()
    {
        SoundLoader.PlaySfxFromKey(C0461_SoundKey.Bloom);
        var bloom = goal.Node.Picture(flower, new(0, 20), Height, order: 26).Node;
        bloom.ScaleTo(1, BloomSeconds).From(default).Ease(Ease.OutBack);
        return base.Arrive();
    }

    /// <summary>After the last path the guide has something to say about all of them.</summary>
    protected override async Task Praise()
    {
        await base.Praise();
        if (!IsLastRoad)
            return;
        guide!.figure.State.Set(0, guide.animOutroNarration, loop: true);
        SoundLoader.PlaySfxFromKey(C0461_SoundKey.Bloom);
        foreach (var plant in garden)
        {
            plant.PopUp();
            await Pause(ApartSeconds);
        }
        await Say(C0461_SoundKey.NarLectureClear1St);
        guide.OnLectureClear();
    }

    protected override Task Retreat()
    {
        trail.Clear();
        return base.Retreat();
    }
}
