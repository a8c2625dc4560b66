namespace Tovana.Contents.Social.SE404.Scripts;

/// <summary>The teacher has a cookie for everybody in the line, from the front to the back.</summary>
public sealed class SE404_Ani04 : SE404_StageAni
{
    private const float TossHeight = 120, TossSeconds = 0.6f, Outside = -1300, EatSeconds = 1.2f;
    private const int OrderInAir = 20;

    public const float CookieHeight = 90;

    public SkeletonRenderer teacher = null!, first = null!, second = null!;

    /// <summary>Who stands behind them, from the front to the back.</summary>
    public SkeletonRenderer[] behind = [];

    /// <summary>On the table, one for each child.</summary>
    public Node[] cookies = [];

    protected override string Call => SE404_SoundKey.kr_se404_na_07;

    protected override IReadOnlyList<Node> Gifts => [.. cookies.Where(static cookie => cookie.IsSwitchedOn)];

    protected override async Task OthersFirst()
    {
        await Say(SE404_SoundKey.kr_se404_na_06);
        var (front, middle) = (first.Node.Position, second.Node.Position);
        await Toss(cookies[0], first);
        Leave(first).Forget();
        await MoveUp(second, hero, front, middle);
        await Toss(cookies[1], second);
        Leave(second).Forget();
        await MoveUp(hero, behind[0], front, middle);
        teacher.State.PlayOnce("curious");
        await Say(SE404_SoundKey.kr_se404_fch_02);
    }

    protected override async Task HisTurn()
    {
        await Toss(Gifts.FirstOrDefault(static cookie => cookie.Get<LoosePiece>() is { Place: not null }, cookies[2]), hero);
        foreach (var one in new[] { hero, teacher })
            one.State.PlayOnce("clear");
        await Say(SE404_SoundKey.kr_se404_ch_07);
        hero.State.Set(0, "eat", loop: true);
        await Pause(EatSeconds);
    }

    /// <summary>These two go to the front, and all behind them follow. Only the steps of whoever leaves are heard: so many at once would be a din.</summary>
    private Task MoveUp(SkeletonRenderer next, SkeletonRenderer after, Vector3 front, Vector3 middle)
    {
        var step = middle - front;
        return Task.WhenAll(behind.Where(one => one != after).Select(one => one.Go(one.Node.Position - step, Gait.Walk, Visit, isHeard: false))
            .Append(next.Go(front, Gait.Walk, Visit, isHeard: false)).Append(after.Go(middle, Gait.Walk, Visit, isHeard: false)));
    }

    private async Task Toss(Node cookie, SkeletonRenderer child)
    {
        teacher.State.PlayOnce("give");
        cookie.Get<SpriteRenderer>()!.SortingOrder = OrderInAir;
        SoundLoader.PlaySfxFromKey(SE404_SoundKey.ls604_07_whoosh01);
        await cookie.JumpTo(child.Bone("hand").Position, TossHeight, TossSeconds).Finished(Visit);
        cookie.IsSwitchedOn = false;
        child.Hold(Pictures.Get("cookie"), CookieHeight);
        child.Feel(Mood.Glad);
    }

    /// <summary>Walks away before the table, cookie in hand.</summary>
    private async Task Leave(SkeletonRenderer child)
    {
        await child.Go(child.Node.Position with { X = Outside }, Gait.Walk, SE404_SoundKey.lm403_01_walking, Visit);
        child.Node.IsSwitchedOn = false;
    }
}
