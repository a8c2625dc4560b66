namespace Tovana.Contents.Social.SE424;

/// <summary>The child reads in the faces who needs a hand, and Dodu lends one.</summary>
public sealed class SE424_Stage : CareStage
{
    private const float Beside = 200, GiveSeconds = 0.5f;

    public SkeletonRenderer hero = null!;

    protected override (string Wrong, string Right) Sounds { get; } = (SE424_SoundKey.ld401_03_fail, SE424_SoundKey.found);

    protected override string Declines => "refusal";

    /// <summary>He asks first.</summary>
    protected override Task Offer() => Say(SE424_SoundKey.ask);

    protected override async Task Help(SkeletonRenderer friend, string line, Action getWell)
    {
        var side = hero.Node.Position.X < friend.Node.Position.X ? -1 : 1;
        await hero.Go(hero.Node.Position with { X = friend.Node.Position.X + (side * Beside) }, Gait.Run, Visit);
        hero.Skeleton.ScaleX = -side;
        await Offer();
        await Say(line);
        hero.State.PlayOnce("give");
        await Pause(GiveSeconds);
        getWell();
    }
}
