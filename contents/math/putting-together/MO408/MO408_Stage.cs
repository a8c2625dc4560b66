namespace Tovana.Contents.Math.MO408;

/// <summary>Some acorns roll into one basket, and the child puts the last ones into the other.</summary>
public sealed class MO408_Stage : SharingStage
{
    private const float RollSeconds = 0.9f, FadeSeconds = 0.5f, ComeSeconds = 1.4f, LookSeconds = 0.8f, OpenSeconds = 0.4f, TakeSeconds = 0.5f, AsideSeconds = 0.5f, SecondsToRead = 2.5f;

    /// <summary>The cloth while it is tied up.</summary>
    private static readonly Vector3 s_tied = new(0.34f, 1, 1);

    /// <summary>From the edge of the meadow onto the stump.</summary>
    private static readonly Vector3 s_way = new(1300, 130, 0);

    /// <summary>From the stump onto the grass beside it.</summary>
    private static readonly Vector3 s_aside = new(235, -130, 0);

    /// <summary>From her feet to where she holds an acorn.</summary>
    private static readonly Vector3 s_paws = new(105, 100, 0);

    /// <summary>The squirrel.</summary>
    public SkeletonRenderer hero = null!;

    /// <summary>The basket for the last acorns.</summary>
    public Share correctSlot = null!;

    /// <summary>Shines behind it until it is full.</summary>
    public Node highlight = null!;

    /// <summary>The cloth with all acorns.</summary>
    public Node bundle = null!;

    /// <summary>The acorns that roll away.</summary>
    public LoosePiece[] dropped = [];

    protected override (string Taken, string Back, string Lies) Sounds => (MO408_SoundKey.mo523_01_smalldrop, MO408_SoundKey.lc401_01_fail, MO408_SoundKey.mo615_03_pop);

    private IEnumerable<Node> Acorns => pieces.Concat(dropped).Select(static acorn => acorn.Node);

    protected override bool MayTake(Share share) => share == correctSlot;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var hidden in shares.Select(static share => share.Sign).Append(total).Append(highlight))
            hidden.IsSwitchedOn = false;
        bundle.LocalScale = s_tied;
        foreach (var acorn in Acorns)
            acorn.IsSwitchedOn = false;
        foreach (var piece in pieces)
            piece.OnBeginDragEvent += (_, _) => piece.Node.PunchScale(-0.2f, 0.5f, swings: 1);
        if (IsFirstStage)
            hero.Node.LocalPosition -= s_way;
    }

    protected override async Task Run()
    {
        if (IsFirstStage)
            await Come();
        await LoseSome();
        SoundLoader.PlaySfxFromKey(MO408_SoundKey.mo401_08_blinkloop_02);
        task = pieces.Length == 1 ? MO408_SoundKey.OneAcorn : MO408_SoundKey.kr_m_fema_47_01;
        highlight.ExFadeActive(true, FadeSeconds);
        if (IsFirstStage)
            TellAndAsk(MO408_SoundKey.kr_m_na_241_04, task, correctSlot.Node);
        else
            GiveTask(task, correctSlot.Node);
    }

    protected override void Welcome(LoosePiece piece, Share share)
    {
        base.Welcome(piece, share);
        hero.State.PlayOnce("correct");
    }

    protected override Task Approve() => Say(MO408_SoundKey.kr_m_fema_33_01);

    protected override void Refuse(Drop drop)
    {
        hero.State.PlayOnce("wrong");
        SoundLoader.PlayFromKey(IsForHer(drop) ? MO408_SoundKey.ForWinter : drop.Place is null ? "" : correctSlot.place.Pieces.Count == 0 ? MO408_SoundKey.NotEmpty : MO408_SoundKey.Together);
    }

    /// <summary>She stands so near to the full basket that her paws are above it.</summary>
    private bool IsForHer(Drop drop) => hero.Bounds.Contains(drop.Piece.Node.ExGetSeenMiddle().AsVector2());

    protected override async Task Finish()
    {
        highlight.ExFadeActive(false, FadeSeconds);
        await Approve();
        await Say(pieces.Length + dropped.Length == 2 ? MO408_SoundKey.kr_m_na_317_1 : MO408_SoundKey.kr_m_na_318);
        await CountAloud(shares.SelectMany(static share => share.place.Pieces).Select(static acorn => acorn.Node), apart: 1);
        Node[] signs = [.. shares.Select(static share => share.Sign), total];
        await BringIn(sum, signs);
        await Pause(SecondsToRead);
        foreach (var sign in signs)
            sign.ExFadeActive(false, FadeSeconds);
        Node.Effect(Particles.Leaves, order: 70).PlayOnce();
        if (IsLastStage)
            hero.State.Set(0, "clear", loop: true);
        else
            Node.Effect(Particles.Twinkle, order: 71).PlayOnce();
        await Say(IsLastStage ? MO408_SoundKey.ThankYou : MO408_SoundKey.mn401_02_stageclear);
    }

    /// <summary>She opens her cloth, and some acorns roll away.</summary>
    private async Task LoseSome()
    {
        bundle.ScaleTo(1, OpenSeconds).Ease(Ease.OutBack);
        PopUp(Acorns);
        await Task.WhenAll(Say(IsFirstStage ? MO408_SoundKey.kr_m_fema_46 : ""), Pause(OpenSeconds));
        var full = shares.First(share => share != correctSlot);
        foreach (var acorn in dropped)
            await Roll(acorn, full);
        // She makes room, and looks on.
        hero.State.PlayOnce("jump");
        hero.Node.JumpTo(hero.Node.LocalPosition + (s_aside with { X = full == shares[0] ? -s_aside.X : s_aside.X }), 60, AsideSeconds);
        await Pause(AsideSeconds);
    }

    /// <summary>The squirrel hops onto its stump, looks around, and tells what time it is.</summary>
    private async Task Come()
    {
        hero.State.Set(0, "walk", loop: true);
        hero.Node.JumpTo(hero.Node.LocalPosition + s_way, 90, ComeSeconds, hops: 4);
        await Pause(ComeSeconds);
        hero.State.PlayOnce("look_around");
        await Task.WhenAll(Say(MO408_SoundKey.kr_m_fema_45), Pause(LookSeconds));
    }

    /// <summary>She takes an acorn into her paws, and drops it.</summary>
    private async Task Roll(LoosePiece acorn, Share basket)
    {
        acorn.Node.MoveTo(hero.Node.Position + s_paws, TakeSeconds).Ease(Ease.InOutQuad);
        await Pause(TakeSeconds);
        hero.State.PlayOnce("jump");
        SoundLoader.PlaySfxFromKey(MO408_SoundKey.MO408_character_jump_2);
        await Pause(0.1f);
        SoundLoader.PlaySfxFromKey(MO408_SoundKey.mo615_03_pop);
        SoundLoader.PlaySfxFromKey(MO408_SoundKey.MO408_rollingdown_4);
        var place = basket.place;
        acorn.Node.SpinBy(basket == shares[0] ? 360 : -360, RollSeconds);
        acorn.Node.JumpTo(place.Node.ToWorld(new Vector3(place.Spot!(place.Pieces.Count), 0)), 190, RollSeconds);
        await Pause(RollSeconds);
        acorn.Settle(place);
    }
}
