namespace Tovana.Contents.Social.SE404.Scripts;

/// <summary>She cuts out her star, and he draws his. Then the scissors go over to him.</summary>
public sealed class SE404_Ani06 : SE404_StageAni
{
    private const float HandOverHeight = 100, HandOverSeconds = 0.7f, ShowSeconds = 0.6f, StarHeight = 170, LookSeconds = 1;

    public SkeletonRenderer girl = null!;
    public SE404_PaperStar girlsStar = null!, boysStar = null!;
    public Node scissors = null!, pencil = null!;

    protected override string Call => SE404_SoundKey.kr_se404_na_10;

    protected override IReadOnlyList<Node> Gifts => [scissors];

    protected override Node[] Before(SkeletonRenderer friend) => [friend == girl ? girlsStar.Node : boysStar.Node];

    protected override void OnCreate()
    {
        base.OnCreate();
        boysStar.Empty();
    }

    protected override async Task OthersFirst()
    {
        boysStar.Paint(pencil, Visit).Forget();
        await Task.WhenAll(Say(SE404_SoundKey.kr_se404_na_09_edit), girlsStar.CutOut(scissors, Visit));
        await Show(girl, girlsStar);
        await Say(SE404_SoundKey.kr_se404_fch_04);
    }

    protected override async Task HisTurn()
    {
        girl.State.PlayOnce("give");
        SoundLoader.PlaySfxFromKey(SE404_SoundKey.ls604_07_whoosh01);
        var place = boysStar.Node.Position;
        await scissors.JumpTo(place, HandOverHeight, HandOverSeconds).Finished(Visit);
        await boysStar.CutOut(scissors, Visit);
        // There they don't lie on the pencil.
        scissors.MoveTo(place, ShowSeconds);
        await Show(hero, boysStar);
        girl.State.Set(0, "smile", loop: true);
        await Say(SE404_SoundKey.kr_se404_ch_10);
        await Pause(LookSeconds);
    }

    /// <summary>Takes the star into the hand, for all to see.</summary>
    private async Task Show(SkeletonRenderer child, SE404_PaperStar star)
    {
        child.Feel(Mood.Glad);
        child.State.PlayOnce("give");
        await star.Node.MoveTo(child.Bone("hand").Position, ShowSeconds).Finished(Visit);
        star.Node.IsSwitchedOn = false;
        child.Hold(star.Look, StarHeight);
        child.State.PlayOnce("clear");
    }
}
